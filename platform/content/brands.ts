import { useBrandLandingQuery, usePageBrandsQuery } from '@/platform/api/operations';
import { NotFoundError } from '@/platform/utils/getErrorCode';
import { orThrow } from '@/platform/utils/orThrow';

export function useBrands() {
  const { loading, data } = orThrow(usePageBrandsQuery(), 'Brands list: ');
  return { loading, data: data?.nextPage };
}

/** A brand's page with its products, news, resources and lessons, always fresh. A list that failed is undefined. */
export function useBrand(id: string) {
  const answer = useBrandLandingQuery({
    variables: { id, brandId: id, brandIds: id },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'network-only',
  });
  const { loading, data, refetch } = orThrow(answer, 'Brand loading error: ');
  if (data?.brand === null) throw new NotFoundError(`There is no brand ${id}`);
  const { brand, products, blog, resources, lessons } = data ?? {};
  return { loading, brand, products, blog, resources, lessons, refetch };
}
