import { VideoLandingView, VideoTarget } from '@/platform/api/generated/schema';
import { useFacetsBlogsLazyQuery, useVideoCategoriesLazyQuery } from '@/platform/api/operations';
import { lacksFacets, useFilteredFacets, useStickyFacets } from './facets';
import { warnOfFailure } from './listResult';

/** The tabs of the videos landing */
export function useLazyVideosFacets(isSticky = false) {
  const variables = { filters: { target: VideoTarget.Video } };
  const [fetchFacets, { data, loading, error }] = useFacetsBlogsLazyQuery({ variables, fetchPolicy: 'no-cache', onError: warnOfFailure });
  const store = useStickyFacets();
  const typeFacets = useFilteredFacets(data?.nextPage?.facets, 'videoCategory', isSticky ? store : undefined) ?? [];
  return { typeFacets, brandFacets: [], fetchFacets, loading, error: error ?? lacksFacets(data?.nextPage) };
}

export function useLazyVideoCategories() {
  const variables = { landingView: VideoLandingView.Carousels };
  const [fetchVideoCategory, { data, loading }] = useVideoCategoriesLazyQuery({ variables, onError: warnOfFailure });
  return { categories: (data?.videoCategories ?? []).map((category) => ({ ...category, active: false })), fetchVideoCategory, loading };
}
