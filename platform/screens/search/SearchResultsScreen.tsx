/*
 * Shows what was found for the query in the route, as a grid with filters, a floating header and a
 * footer. New params record the query as recently searched and start the filters with it; the
 * state of the filters then feeds the list and is shared through a context. When nothing was found
 * and no filter is on, a message with a way to search again takes the place of the list.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { ListingFooter } from '@/platform/components/listing/ListingFooter';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { FilterId } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { searchRoutes } from '@/platform/constants/routes';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { useFilters } from '@/platform/filters/useFilters';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';
import { FoundCard, keyOfFound } from './FoundCard';
import { SearchAgain } from './Header';
import { HeaderFilter } from './HeaderFilter';
import { NoSearchResults } from './NoSearchResults';
import { useRecentlySearched } from './recentlySearched';

const HEADER_THRESHOLD = 170;

/**
 * Used for the plain and the floating status bar alike, so the bar stays the same when the header
 * starts to float.
 */
const statusBarParams = {
  type: platformConfigStore.platformConstants.search['search-results']['status-bar-type'],
  background: colors.primaryWhite,
};

/** All that a search has found */
function SearchResults() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof searchRoutes.SEARCH_RESULTS>>();
  // `query` is what gets searched, `originalQuery` what was typed. Without the latter both are the
  // same, and the header shows no correction.
  const { query, originalQuery = query } = params;
  const filters = useFilters({ filterId: FilterId.Search, itemsPerPage: OFFSET });
  const { items, dataLoading, error, isFiltered, init } = filters;

  const { update } = useRecentlySearched();
  // An effect event sees the latest `query`, `update` and `init` without being a dependency, so
  // new functions from a render don't start the search again.
  const begin = useEffectEvent(() => {
    update(query);
    init({ search: query });
  });
  // Depends on the params object and not on the text in it, so a new object with the same query
  // searches again.
  useEffect(() => begin(), [params]);

  // Stands before the early return, because hooks have to run in the same order on each render.
  const { numColumns, listInContentStyle, columnWrapperStyle } = useListingConfigs();
  // With a filter on, an empty list stays, since its header holds the button that clears the
  // filters. While loading or after an error, an empty list doesn't prove that nothing exists.
  if (!dataLoading && !error && items.length === 0 && !isFiltered) {
    // Names the text that was typed, not its correction.
    return (
      <NoSearchResults query={originalQuery}>
        <SearchAgain testID="search-no-results" />
      </NoSearchResults>
    );
  }

  // Shared by both headers, so they name the same search when one gives way to the other.
  const queries = { resultQuery: query, typedQuery: originalQuery };
  return (
    <AnalyticsContextProvider>
      <FiltersContextProvider data={filters}>
        <Form.FlatList
          // A list can't change its columns.
          key={numColumns}
          items={items}
          keyExtractor={keyOfFound}
          renderItem={({ item, index }) => <FoundCard item={item} testID={`search-screen-card-${index}`} />}
          flatListProps={{ numColumns, columnWrapperStyle, contentContainerStyle: listInContentStyle }}
          renderHeader={() => <HeaderFilter {...queries} testID="search-bar" />}
          renderFloatingHeader={() => <HeaderFilter {...queries} isFloating testID="search-bar" />}
          floatingHeaderThreshold={HEADER_THRESHOLD}
          renderFooter={() => <ListingFooter moreAnalyticsID="more" testID="search" />}
          statusBarParams={statusBarParams}
          floatingStatusBarParams={statusBarParams}
          testID="search-screen-screen"
        />
      </FiltersContextProvider>
    </AnalyticsContextProvider>
  );
}

export const SearchResultsScreen = withError(SearchResults);
