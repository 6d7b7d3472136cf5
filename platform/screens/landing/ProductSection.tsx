/*
 * Shows the first six products of one landing category in a slider. The category id serves twice
 * as a facet: in the query for these products, and in the params of the product listing that the
 * explore-all press opens. A failed query leaves the component through orThrow, and withPartError
 * around it takes over from there.
 */
import { PageType } from '@/platform/api/generated/schema';
import { usePageProductsQuery } from '@/platform/api/operations';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { CategorySection } from '@/platform/components/sections/CategorySection';
import { platformConfigStore } from '@/platform/config/store';
import { FilterId, FilterItems } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import { moreRoutes } from '@/platform/constants/routes';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { orThrow } from '@/platform/utils/orThrow';
import type { SectionProps } from './section';

/**
 * Read once, when the module loads. facetName is the key under which both the query and the
 * listing filter by category id.
 */
const { facetName, filterId = FilterId.ProductCategories, productListingTabName } = platformConfigStore.platformConstants.landing;

const PRODUCT_CARDS_LIMIT = 6;

/** The first products of a category. The link below the last one makes it no last item. */
function Products({ category: { id, description }, title, testID }: SectionProps) {
  const openPage = useOpenPage();
  // Undefined without a monobrand. Spreading that into the facets adds nothing, so the products
  // are then filtered by category alone.
  const brand = platformConfigStore.monobrand?.id;
  const answer = usePageProductsQuery({
    variables: {
      facets: { [facetName]: [id], ...(brand && { [FilterItems.Brand]: [brand] }) },
      page: { limit: PRODUCT_CARDS_LIMIT },
    },
    fetchPolicy: 'no-cache',
  });
  const { data, loading } = orThrow(answer);
  const params = {
    pageType: PageType.ProductListing,
    filter: { categoryId: id, filterId: filterId as FilterId, offset: OFFSET },
    facets: { [facetName]: [id] },
  };
  return (
    <CategorySection
      data={data?.nextPage?.items}
      isLoading={loading}
      sectionName={title}
      sectionDescription={description}
      sectionId={id}
      onExploreAllPress={() => openPage({ route: moreRoutes.PRODUCTS, params }, productListingTabName)}
      sliderType_AE="productlandingsection"
      testID={testID}
    />
  );
}

export const ProductSection = withPartError(Products);
