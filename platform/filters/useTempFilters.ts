import { isEqual } from 'es-toolkit/predicate';
import { useEffect, useEffectEvent, useState } from 'react';
import type { FilterId, SelectedFacets } from '@/platform/constants/filters';
import { type Facet, getCountedFacets, getFilterTags, getSelectedFacets, getVisibleFacets } from './facets';
import { getFilterDataStore, withFixedFacets } from './filterDataStore';
import { listings } from './listings';
import { toggleItem, without } from './toggleItem';
import { useDebouncedRequestFacets } from './useDebouncedRequestFacets';

/** A working copy of a list's filters. The list learns of it with `saveGlobalFacets`. */
export function useTempFilters(filterId: FilterId, initialFilters: object, initialFacets: readonly Facet[], tag: string) {
  const [store] = useState(() => getFilterDataStore(tag));
  const { facetsData, facetsLoading, facetsError, debouncedLoadFacets, countAgain } = useDebouncedRequestFacets(filterId, initialFacets);
  const [filters, setFilters] = useState(initialFilters);
  const groups = facetsData.nextPage.facets;
  const selected = getSelectedFacets(groups);
  const counted = getCountedFacets(groups, filterId);

  const count = (facets: SelectedFacets, changedFilters = filters) =>
    debouncedLoadFacets({ filters: changedFilters, facets: withFixedFacets(facets, store().fixedFacets) });
  const countFirst = useEffectEvent(() => count(selected));
  useEffect(() => countFirst(), []);

  const chosen = withFixedFacets(selected, store().fixedFacets);
  const toggleCheckbox = ({ facetId, ...press }: { facetId: string; itemId: string; parentId?: string }) => {
    console.debug('Toggle a filter', facetId, press);
    const group = groups.find(({ field }) => field === facetId);
    change(facetId, toggleItem(selected[facetId] ?? [], group, press));
  };
  const change = (field: string, ids: string[]) => count({ ...selected, [field]: ids });
  return {
    facets: getVisibleFacets(groups, filterId),
    filterTags: getFilterTags(groups, filterId),
    facetsData,
    facetsLoading,
    facetsError,
    hasChanges: !isEqual(selected, getSelectedFacets(initialFacets)) || !isEqual(filters, initialFilters),
    itemsCount: counted[0]?.items?.reduce((sum, item) => sum + (item.count ?? 0), 0) ?? 0,
    filters,
    selected: chosen,
    toggleCheckbox,
    toggleRadio: (field: string, id: string) => change(field, selected[field]?.includes(id) ? [] : [id]),
    /** Takes one value away; those below it stay chosen. */
    deselectFacet: (field: string, itemId: string) => change(field, without(selected[field] ?? [], itemId)),
    countAgain,
    togglePeriod(period: object) {
      const changed = { ...filters, ...period };
      setFilters(changed);
      count(selected, changed);
    },
    /** Keeps the category, and what the caller names. */
    clearFacets(...kept: string[]) {
      const fields = [listings[filterId].categoryField, ...kept];
      count(Object.fromEntries(Object.entries(selected).filter(([field]) => fields.includes(field))));
    },
    saveGlobalFacets: () => store({ ...store(), filters, facets: chosen }),
  };
}
