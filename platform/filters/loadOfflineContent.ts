import { snakeCase } from 'es-toolkit';
import { Bundle } from '@/platform/api/generated/schema';
import { FilterItems } from '@/platform/constants/filters';
import { isVirtualEventBundle } from '@/platform/content/bundles';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import type { FacetItem } from './facets';
import type { ListItem, PageVariables } from './listings';

const virtualEventsKey = 'common.topFilters.virtualEvents';

/** What people call the kinds of content that can be kept */
export const libraryKindKeys: Partial<Record<string, string>> = {
  [Bundle.Product]: 'common.topFilters.products',
  [Bundle.Lesson]: 'common.topFilters.lessons',
  [Bundle.Video]: 'common.topFilters.videos',
  [Bundle.Article]: 'common.topFilters.articles',
  [Bundle.Resource]: 'common.topFilters.resources',
  [Bundle.Rsm]: 'common.topFilters.rsm',
  [Bundle.LiveEvent]: 'common.topFilters.inPersonEvents',
  [Bundle.Dizirove23]: virtualEventsKey,
  [Bundle.Webinar]: virtualEventsKey,
  [Bundle.ZoomWebinar]: virtualEventsKey,
  [Bundle.Course]: 'common.topFilters.courses',
  [Bundle.LearningPath]: 'common.topFilters.learningPaths',
};

const VIRTUAL_EVENT = 'webinar_event';
const virtualEvents = ['zoom_meeting', 'zoom_webinar'];

/** A kind as the backend's facet calls it, so that a choice holds when the connection comes or goes */
const toKind = (bundle: string) => (isVirtualEventBundle(bundle) || virtualEvents.includes(bundle) ? VIRTUAL_EVENT : snakeCase(bundle));

/** The library as this device keeps it. Each page brings those before it as well. */
export async function loadOfflineContent({ facets, page: { offset, limit } }: PageVariables) {
  const records = await offlineContent.getAll();
  const chosen = facets?.[FilterItems.Type]?.map(toKind) ?? [];
  const kinds = new Map<string, FacetItem>();
  for (const { bundle } of records) {
    const id = toKind(bundle);
    const count = (kinds.get(id)?.count ?? 0) + 1;
    kinds.set(id, {
      id,
      uuid: null,
      name: id,
      sourceName: id,
      translationKey: libraryKindKeys[bundle] ?? null,
      count,
      active: chosen.includes(id),
      children: null,
    });
  }
  const matching = records.filter(({ bundle }) => chosen.length === 0 || chosen.includes(toKind(bundle)));
  return {
    items: matching.slice(0, offset + limit) as ListItem[],
    meta: { offset, limit, total: matching.length },
    facets: [{ field: FilterItems.Type, label: 'facets.type.label', items: [...kinds.values()] }],
  };
}
