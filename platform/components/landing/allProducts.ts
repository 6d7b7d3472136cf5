/*
 * Holds the route and params of the product list, filtered by product categories, as one object
 * that SecondaryHeader hands to openPage.
 */
import { PageType } from '@/platform/api/generated/schema';
import { FilterId } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import { productsRoutes } from '@/platform/constants/routes';

export const allProducts = {
  route: productsRoutes.PRODUCTS,
  params: { pageType: PageType.ProductListing, filter: { filterId: FilterId.ProductCategories, offset: OFFSET } },
};
