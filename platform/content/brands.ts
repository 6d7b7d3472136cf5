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

/** A brand's page with its products, news, resources and lessons, always fresh. A list that failed is undefined. */
export function useBrand(id: string) {
  const { loading, data, error, refetch } = useBrandLandingQuery({
    variables: { id, brandId: id, brandIds: id },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'network-only',
  });
  if (error) {
    console.error('Brand loading error: ', error);
    throw error;
  }
  if (data?.brand === null) throw new NotFoundError(`There is no brand ${id}`);
  const { brand, products, blog, resources, lessons } = data ?? {};
  return { loading, brand, products, blog, resources, lessons, refetch };
}
