import { useRoute } from '@react-navigation/native';
import { useProductsCategoriesLazyQuery, useProductsLandingLazyQuery } from '@/platform/api/operations';
import { warnOfFailure } from './listResult';

/** The tabs of the products landing, by category */
export function useLazyProductCategories() {
  const [fetchFacets, { data, loading, error }] = useProductsCategoriesLazyQuery({ onError: warnOfFailure });
  return { typeFacets: data?.productsCategories?.items ?? [], brandFacets: [], fetchFacets, loading, error };
}

/** The tabs of the products landing, by collection of the brand that the screen shows */
export function useLazyProductLanding() {
  const { brandId } = (useRoute().params ?? {}) as { brandId?: string };
  const [fetchFacets, { data, loading, error }] = useProductsLandingLazyQuery({ variables: { brandId }, onError: warnOfFailure });
  return { typeFacets: data?.productsLandingSections?.items ?? [], brandFacets: [], fetchFacets, loading, error };
}
