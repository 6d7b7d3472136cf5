import { getVisibleFacets } from './facets';
import { useFiltersContext } from './FiltersContext';
import { listings } from './listings';

type Options = { alwaysShow?: boolean; showSort?: boolean; showPeriod?: boolean; showFilters?: boolean };

/** Which controls the head of a list shows */
export function useShowFiltersCondition({ alwaysShow = false, showSort = false, showPeriod = false, showFilters = true }: Options) {
  const { filterId, facets, facetsData, filterTags, items, facetsLoading } = useFiltersContext();
  // Without a query that counts, the filter page could not work.
  const canFilter =
    Boolean(listings[filterId].facets) &&
    // Where nothing fits, only the filter page leads on.
    (facets.length > 0 || filterTags.length > 0) &&
    getVisibleFacets(facetsData, filterId).some((facet) => facet.items?.length);
  return {
    showSection: canFilter || items.length > 0 || (alwaysShow && !facetsLoading),
    showFilterButton: canFilter && showFilters,
    /** Whether an empty place keeps the other buttons at their end of the row */
    showFilterPlaceholder: !canFilter && (showSort || showPeriod),
  };
}
