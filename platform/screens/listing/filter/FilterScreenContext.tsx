/*
 * Holds the state that the parts of the filter page share. The hook combines the route's
 * parameters, the working copy of the filters and the connection state into one object, which the
 * provider hands down and useFilterScreenContext reads. On a collection's page it adapts the tags
 * and the clearing, so the parts need not do so themselves.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { createContext, type ReactNode, use } from 'react';
import { PageType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { COLLECTIONS_FACET } from '@/platform/constants/filters';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { withoutCollections } from '@/platform/filters/facets';
import { useTempFilters } from '@/platform/filters/useTempFilters';
import { useInternetContext } from '@/platform/utils/InternetContext';

const offersCollections = platformConfigStore.platformConstants.filter.collections;

function useFilterScreen() {
  const { params } = useRoute<RouteProp<AllRoutes, 'Filter'>>();
  const { filterId, initFacets, initFilter, tag, pageType } = params;
  // Any falsy value counts as offline, so an unknown connection state disables the page as well.
  const { isInternetReachable } = useInternetContext();
  const working = useTempFilters(filterId, initFilter, initFacets as Parameters<typeof useTempFilters>[2], tag);
  const { facets, filterTags, clearFacets, facetsLoading, facetsData } = working;

  // The page of a collection is about it: there it is no filter.
  const isCollection = pageType === PageType.CollectionListing;
  // Undefined when the config does not offer collections for this filter. The facet itself stays
  // in facets, and FacetsAccordion then shows it as an ordinary group.
  const collections = offersCollections[filterId] ? facets.find(({ field }) => field === COLLECTIONS_FACET) : undefined;
  // The spread comes first so that the adapted filterTags and clearFacets below replace the
  // originals.
  return {
    ...working,
    params,
    filterId,
    isCollection,
    collections,
    filterTags: isCollection ? withoutCollections(filterTags) : filterTags,
    // The wrapper takes no arguments, so whatever a press handler passes cannot reach clearFacets
    // as a facet.
    clearFacets: () => (isCollection ? clearFacets(COLLECTIONS_FACET) : clearFacets()),
    isInternetReachable: Boolean(isInternetReachable),
    disabled: facetsLoading || !isInternetReachable,
    resultCount: facetsData.nextPage.meta.total,
  };
}

const FilterScreenContext = createContext<ReturnType<typeof useFilterScreen> | undefined>(undefined);

/**
 * Runs the hook in its own render, so it must be placed within the 'Filter' route, and each
 * provider has a working copy of its own.
 */
export const FilterScreenContextProvider = ({ children }: { children: ReactNode }) => (
  <FilterScreenContext value={useFilterScreen()}>{children}</FilterScreenContext>
);

export function useFilterScreenContext() {
  const screen = use(FilterScreenContext);
  // The context has no default value, so a part used without the provider fails here with a clear
  // message instead of on a missing property.
  if (!screen) throw new Error('A part of the filter page stands outside of it');
  return screen;
}

export const rootTestID = 'filter-results';
