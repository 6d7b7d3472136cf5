import { type RouteProp, useRoute } from '@react-navigation/native';
import { Bundle } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { useScrollPageHandlersRef } from '@/platform/components/page/useScrollPageHandlersRef';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { ProductComponents as Product } from '@/platform/screens/product/ProductComponents';
import { ProductScreenWrapper } from '@/platform/screens/product/ProductScreenWrapper';

const { showComments } = platformConfigStore.featureToggle;

/** The page of a product: its name, pictures and text, how to show it to customers, questions about it, and what goes with it */
function ProductPage() {
  const { productId } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.SPP>>().params;
  // The content begins with what the product's card said: a first load of the page would veil it.
  const [content, { onRefresh, onEndReached }] = useScrollPageHandlersRef();
  return (
    <ScrollPage
      headerType="content-details-header"
      headerContent={{ id: productId, bundle: Bundle.Product }}
      headerThemeType="primary"
      screenBackgroundColor={colors.primaryWhite}
      enableRefresh
      onRefresh={onRefresh}
      onEndReached={onEndReached}
      testID="spp"
    >
      <ProductScreenWrapper ref={content}>
        <Product.TopSeparator screenBackgroundColor={colors.primaryWhite} />
        <Product.OrientableSection />
        <Product.DemoFaq />
        <Product.RelatedSection />
        {showComments && <Product.ProductComments />}
        <Product.FootnotesSection />
      </ProductScreenWrapper>
    </ScrollPage>
  );
}

export const ProductScreen = withError(ProductPage);
