import { useBrandLandingQuery, usePageBrandsQuery } from '@/platform/api/operations';
import { NotFoundError } from '@/platform/utils/getErrorCode';

export function useBrands() {
  const { loading, data, error } = usePageBrandsQuery();
  if (error) {
    console.error('Brands list: ', error);
    throw error;
  }
  return { loading, data: data?.nextPage };
}

/** A brand's page with its products, news, resources and lessons, always fresh. A list that failed is null. */
export function useBrand(id: string) {
  const { loading, data, previousData, error, refetch } = useBrandLandingQuery({
    variables: { id, brandId: id, brandIds: id },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'network-only',
    errorPolicy: 'all',
  });
  // What is there already stays while a list is asked for again.
  const shown = data?.brand ? data : previousData?.brand?.id === id ? previousData : data;
  if (error && !shown?.brand) {
    console.error('Brand loading error: ', error);
    throw error;
  }
  if (shown?.brand === null) throw new NotFoundError(`There is no brand ${id}`);
  const { brand, products, blog, resources, lessons } = shown ?? {};
  const retry = () => void refetch().catch((failure: unknown) => console.warn('The brand is not loaded again', failure));
  return { loading: loading && !brand, brand, products, blog, resources, lessons, retry };
}
