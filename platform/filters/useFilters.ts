import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { SortingInput } from '@/platform/api/generated/schema';
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { BFF_FACET, COLLECTIONS_FACET, FilterId, FilterItems, type SelectedFacets } from '@/platform/constants/filters';
import { useTranslations } from '@/platform/translations/useTranslations';
import { isAllTimePeriod, type Period } from '@/platform/utils/dates/periods';
import { getCountedFacets, getSelectedFacets, withoutCollections } from './facets';
import { type FilterData, useFilterDataStore, withFixedFacets } from './filterDataStore';
import { type ListItem, listings } from './listings';
import { without } from './toggleItem';
import { usePager } from './usePager';

/** The chip that stands for no category */
export const AllId = 'all';

type Options = {
  filterId: FilterId;
  /** Id of the only brand that the list shows */
  brandId?: string;
  itemsPerPage?: number;
  /** Filters that hold whatever is chosen; hand in the same object as long as they are the same */
  initialFilters?: object;
};

function getFixedFacets(filterId: FilterId, brandId?: string): SelectedFacets {
  const { applicationType, monobrand } = platformConfigStore;
  const ownBrand = applicationType.isMonobrand && !applicationType.isZaqBrand ? monobrand?.id : undefined;
  const brand = brandId ?? ownBrand;
  return { ...(brand && { [FilterItems.Brand]: [brand] }), ...listings[filterId].fixedFacets };
}

/** A list that can be filtered: its items, and what its controls can do. Nothing loads before `init`. */
export function useFilters<Item extends ListItem = ExtendedEntityFragment>({
  filterId,
  brandId,
  itemsPerPage = 0,
  initialFilters,
}: Options) {
  const { lang } = useTranslations();
  const { categoryField, sorting: startSorting, fixedFilters } = listings[filterId];
  const { tag, store } = useFilterDataStore();
  const chosen = useReactiveVar(store);
  const { page, isLoading, error, debouncedLoadData, refetchData, refetchShown, retry } = usePager<Item>(filterId);
  const begun = useRef<{ filters: object; facets?: SelectedFacets }>(undefined);

  const loadPage = (offset: number) => {
    const { filters, sorting, facets } = chosen;
    debouncedLoadData({ variables: { filters, sorting, facets, page: { offset, limit: itemsPerPage } } });
  };
  const loadFirst = useEffectEvent(({ filters, sorting, facets }: FilterData) => {
    if (filters || sorting || facets) loadPage(0);
  });
  useEffect(() => loadFirst(chosen), [chosen]);

  const write = (change: FilterData) => {
    const next = { ...store(), ...change };
    const fixedFacets = getFixedFacets(filterId, brandId);
    store({
      ...next,
      filters: { ...next.filters, ...fixedFilters, ...initialFilters },
      facets: withFixedFacets(next.facets ?? {}, fixedFacets),
      fixedFacets,
    });
  };
  const init = (filters: object, facets?: SelectedFacets) => {
    begun.current = { filters, facets };
    write({ filters, sorting: startSorting, facets });
  };

  const beginAgain = useEffectEvent(() => {
    if (begun.current) init(begun.current.filters, begun.current.facets);
  });
  useEffect(() => beginAgain(), [lang, filterId, brandId, initialFilters]);

  const idsOf = (field: string) => getSelectedFacets(page.facets)[field];
  const select = (field: string | undefined, ids: string[]) =>
    write({ facets: { ...getSelectedFacets(page.facets), ...(field !== undefined && { [field]: ids }) } });
  const clearFacets = () =>
    write({
      facets: {
        ...(categoryField && { [categoryField]: store().facets?.[categoryField] }),
        [COLLECTIONS_FACET]: begun.current?.facets?.[COLLECTIONS_FACET],
      },
    });

  // The last bookmark of a filtered library is gone: show others of its kind, or else of every kind.
  const isEmptied = filterId === FilterId.Bookmarks && !isLoading && !error && page.items.length === 0;
  const showOthers = useEffectEvent(() => {
    const { facets = {}, fixedFacets } = store();
    const fields = Object.keys(facets).filter((field) => !fixedFacets?.[field]);
    if (fields.length === 0) return;
    console.debug('Clear the facets and refetch. Applyed facets', fields);
    const isKindOnly = fields.every((field) => field === categoryField);
    write({ facets: isKindOnly || !categoryField ? {} : { [categoryField]: facets[categoryField] } });
  });
  useEffect(() => {
    if (isEmptied) showOthers();
  }, [isEmptied]);

  const visibleTags = withoutCollections(page.tags);
  const { dateMin, dateMax } = (chosen.filters ?? {}) as Partial<Period>;
  const hasCategory = categoryField !== undefined && categoryField !== BFF_FACET && Boolean(chosen.facets?.[categoryField]);

  return {
    filterId,
    tag,
    categoryField,
    items: page.items,
    end: page.end,
    // Copies that stand in for the backend's list are all there.
    hasNextPage: page.end > 0 && page.end < page.total,
    facetsData: page.facets,
    facets: getCountedFacets(page.facets, filterId),
    filterTags: page.tags,
    visibleTags,
    /** Whether people see a choice that leaves out some of the list */
    isFiltered: visibleTags.length > 0 || hasCategory || !isAllTimePeriod(dateMin, dateMax),
    selectedFacets: chosen.facets,
    filters: chosen.filters,
    sorting: chosen.sorting,
    dataLoading: isLoading,
    facetsLoading: isLoading,
    error,
    init,
    refetchData,
    refetchShown,
    retry,
    debouncedLoadData,
    loadNextPage: () => loadPage(page.end),
    toggleFacet(field: string, itemId: string) {
      const ids = idsOf(field) ?? [];
      select(field, ids.includes(itemId) ? without(ids, itemId) : [...ids, itemId]);
    },
    /** Takes one value away; those below it stay chosen. */
    deselectFacet(field: string, itemId: string) {
      const ids = idsOf(field);
      if (ids) select(field, without(ids, itemId));
    },
    updateCategory: (id: string) => select(categoryField, id && id.toLowerCase() !== AllId ? [id] : []),
    clearFacets,
    updateSorting: (sorting: SortingInput) => write({ sorting }),
  };
}

export type Filters = ReturnType<typeof useFilters<ListItem>>;
