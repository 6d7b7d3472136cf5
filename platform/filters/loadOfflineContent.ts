import { FilterItems } from '@/platform/constants/filters';
import { getItemKind } from '@/platform/content/bundles';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import type { FacetItem } from './facets';
import { toKindFacet } from './kindFacets';
import type { ListItem, PageVariables } from './listings';

/** The library as this device keeps it */
export async function loadOfflineContent({ facets }: PageVariables) {
  const records = await offlineContent.getAll();
  const chosen = facets?.[FilterItems.Type]?.map(toKindFacet) ?? [];
  const kinds = new Map<string, FacetItem>();
  for (const { bundle } of records) {
    const id = toKindFacet(bundle);
    const count = (kinds.get(id)?.count ?? 0) + 1;
    kinds.set(id, {
      id,
      uuid: null,
      name: id,
      sourceName: id,
      translationKey: getItemKind(bundle)?.groupTitle ?? null,
      count,
      active: chosen.includes(id),
      children: null,
    });
  }
  const matching = records.filter(({ bundle }) => chosen.length === 0 || chosen.includes(toKindFacet(bundle)));
  return {
    copies: matching as ListItem[],
    facets: [{ field: FilterItems.Type, label: 'facets.type.label', items: [...kinds.values()] }],
  };
}
