import { isEventBundle, mapBundle } from '@/platform/api/bundles';
import { Bundle } from '@/platform/api/generated/schema';
import { FilterItems, type SelectedFacets } from '@/platform/constants/filters';
import type { OfflineContentRecord } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { getEventBundleKey } from '@/platform/translations/eventBundles';
import type { Facet, FacetItem } from './facets';

const virtualEvents = 'common.topFilters.virtualEvents';

/** What people call the kinds of content that can be kept */
export const libraryKindKeys: Partial<Record<string, string>> = {
  [Bundle.Product]: 'common.topFilters.products',
  [Bundle.Lesson]: 'common.topFilters.lessons',
  [Bundle.Video]: 'common.topFilters.videos',
  [Bundle.Article]: 'common.topFilters.articles',
  [Bundle.Resource]: 'common.topFilters.resources',
  [Bundle.Rsm]: 'common.topFilters.rsm',
  [Bundle.LiveEvent]: 'common.topFilters.inPersonEvents',
  [Bundle.Dizirove23]: virtualEvents,
  [Bundle.Webinar]: virtualEvents,
  [Bundle.ZoomWebinar]: virtualEvents,
  [Bundle.Course]: 'common.topFilters.courses',
  [Bundle.LearningPath]: 'common.topFilters.learningPaths',
};

const kindOf = ({ bundle }: OfflineContentRecord): string => mapBundle(bundle);

/** The kinds of content among the records, with how many there are of each */
export function extractBundles(records: readonly OfflineContentRecord[], selected: readonly string[]): FacetItem[] {
  const kinds = new Map<string, FacetItem>();
  for (const record of records) {
    const id = kindOf(record);
    const name = isEventBundle(id) ? getEventBundleKey(id as Bundle) : id;
    const known = kinds.get(id);
    if (known) kinds.set(id, { ...known, count: (known.count ?? 0) + 1 });
    else {
      const active = selected.includes(id);
      kinds.set(id, {
        id,
        uuid: null,
        name,
        sourceName: name,
        count: 1,
        active,
        translationKey: libraryKindKeys[id] ?? null,
        children: null,
      });
    }
  }
  return [...kinds.values()];
}

/** What the user keeps on the device, as a list would give it: everything up to the end of the page */
export async function loadOfflineContent({
  facets,
  page: { offset, limit },
}: {
  facets?: SelectedFacets;
  page: { offset: number; limit: number };
}) {
  const records = await offlineContent.getAll();
  const selected = (facets?.[FilterItems.Type] ?? []).map((id) => mapBundle(id));
  const matching = selected.length > 0 ? records.filter((record) => selected.includes(kindOf(record))) : records;
  const kinds = { __typename: 'Facet', field: FilterItems.Type, label: 'facets.type.label', items: extractBundles(records, selected) };
  return { items: matching.slice(0, offset + limit), meta: { offset, limit, total: matching.length }, facets: [kinds as Facet] };
}
