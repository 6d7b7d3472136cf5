import { Bundle } from '@/platform/api/generated/schema';

const virtualEvents: ReadonlySet<string> = new Set([Bundle.Webinar, Bundle.ZoomWebinar, Bundle.Dizirove23]);

export const isVirtualEventBundle = (bundle?: string | null): boolean => virtualEvents.has(bundle ?? '');
export const isEventBundle = (bundle?: string | null): boolean => bundle === Bundle.LiveEvent || isVirtualEventBundle(bundle);

/** The kinds of virtual event are one kind to the user. */
export const mapBundle = <Value extends string>(bundle: Value): Value | typeof Bundle.Webinar =>
  isVirtualEventBundle(bundle) ? Bundle.Webinar : bundle;

export const formatBundle = (bundle?: string | null): string => bundle?.replace('_', ' ') ?? '';
