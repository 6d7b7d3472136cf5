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

/** A brand's page with its products, news, resources and lessons, always fresh */
export function useBrand(id: string) {
  const { loading, data, error } = useBrandLandingQuery({
    variables: { id, brandId: id, brandIds: id },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'network-only',
  });
  if (error) {
    console.error('Brand loading error: ', error);
    throw error;
  }
  if (data?.brand === null) throw new NotFoundError(`There is no brand ${id}`);
  return { loading, brand: data?.brand, products: data?.products, blog: data?.blog, resources: data?.resources, lessons: data?.lessons };
}
