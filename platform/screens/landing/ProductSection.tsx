import { PageType } from '@/platform/api/generated/schema';
import { usePageProductsQuery } from '@/platform/api/operations';
import { SectionFailure } from '@/platform/components/landing/SectionFailure';
import { CategorySection } from '@/platform/components/sections/CategorySection';
import { platformConfigStore } from '@/platform/config/store';
import { FilterId, FilterItems } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import { moreRoutes } from '@/platform/constants/routes';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { SectionProps } from './section';

const { facetName, filterId = FilterId.ProductCategories, productListingTabName } = platformConfigStore.platformConstants.landing;

const PRODUCT_CARDS_LIMIT = 6;

/** The first products of a category. The link below the last one makes it no last item. */
export function ProductSection({ category: { id, name, translationKey, description }, testID }: SectionProps) {
  const { synonymsF } = useTranslations();
  const openPage = useOpenPage();
  const brand = platformConfigStore.monobrand?.id;
  const { data, loading, error, refetch } = usePageProductsQuery({
    variables: {
      facets: { [facetName]: [id], ...(brand && { [FilterItems.Brand]: [brand] }) },
      page: { limit: PRODUCT_CARDS_LIMIT },
    },
    fetchPolicy: 'no-cache',
  });
  const title = synonymsF(translationKey, name) ?? '';
  const params = {
    pageType: PageType.ProductListing,
    filter: { categoryId: id, filterId: filterId as FilterId, offset: OFFSET },
    facets: { [facetName]: [id] },
  };
  if (error) return <SectionFailure title={title} onRetry={refetch} testID={testID} />;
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
