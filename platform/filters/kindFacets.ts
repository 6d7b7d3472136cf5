import { snakeCase } from 'es-toolkit/string';
import { getItemKind, isVirtualEventBundle, itemKinds } from '@/platform/content/bundles';

const VIRTUAL_EVENT = 'webinar_event';
const olderVirtualEvents = ['zoom_meeting', 'zoom_webinar'];

/** Name of a kind of item in the backend's facet of kinds, so that a choice holds when the connection comes or goes */
export const toKindFacet = (bundle: string): string =>
  isVirtualEventBundle(bundle) || olderVirtualEvents.includes(bundle) ? VIRTUAL_EVENT : snakeCase(bundle);

const bundles = new Map(Object.keys(itemKinds).map((bundle) => [toKindFacet(bundle), bundle]));

/** The kind of item that a value of that facet stands for */
export const getKindOfFacet = (facet: string) => getItemKind(bundles.get(toKindFacet(facet)));
