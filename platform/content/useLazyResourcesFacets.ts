import { useFacetsResourcesLazyQuery } from '@/platform/api/operations';
import { lacksFacets, useFilteredFacets, useStickyFacets } from './facets';
import { warnOfFailure } from './listResult';

/** The tabs of the resources landing */
export function useLazyResourcesFacets(isSticky = false) {
  const [fetchFacets, { data, loading, error }] = useFacetsResourcesLazyQuery({ fetchPolicy: 'no-cache', onError: warnOfFailure });
  const store = useStickyFacets();
  const typeFacets = useFilteredFacets(data?.nextPage?.facets, 'topics', isSticky ? store : undefined) ?? [];
  return { typeFacets, brandFacets: [], fetchFacets, loading, error: error ?? lacksFacets(data?.nextPage) };
}
