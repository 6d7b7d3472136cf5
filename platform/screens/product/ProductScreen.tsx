/*
 * Builds the product page for the id in the route. The product may come in part first, so the
 * upper sections show as soon as there is one, while the lower ones wait for isComplete and a
 * spinner holds their place. The scroll page around them refreshes through refetch and reports
 * when the reader gets to the end.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { Loading } from '@/platform/components/elementary/Loading';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { DemoFaq } from './DemoFaq';
import { OrientableSection } from './OrientableSection';
import { ProductComments } from './ProductComments';
import { ProductContext } from './ProductContext';
import { ProductScreenWrapper } from './ProductScreenWrapper';
import { RelatedSection } from './RelatedSection';
import { FootnotesSection } from './sections/FootnotesSection';
import { useProduct } from './useProduct';

/**
 * Read once at module load, so the comments are switched on or off for the whole run.
 */
const { showComments } = platformConfigStore.featureToggle;

function ProductPage() {
  const { productId, brandUUID } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.SPP>>().params;
  const { product, isComplete, loading, refetch } = useProduct(productId);
  const { trackView } = useTracker();
  // Undefined means that no section is open, which is also how the page starts.
  const [activeFaqSection, setActiveFaqSection] = useState<number>();
  const accordionRef = useRef<HostInstance>(null);

  // Called at the end of the page. It does nothing while the product is incomplete or has no uuid,
  // so scrolling through a partial page is not recorded as a view.
  const recordView = () => {
    if (isComplete && product?.uuid) void trackView('product', product.uuid, product.brand?.id, product.platform);
  };
  // Stays undefined until there is a product. The brand in the route is used only when the product
  // names none.
  const context = product && {
    product,
    brandUUID: product.brand?.uuid ?? brandUUID,
    activeFaqSection,
    setActiveFaqSection,
    accordionRef,
  };
  // Until the product comes, the header makes do with the id and the bundle. The page's own
  // loading state applies only while there is nothing to show, so a refresh leaves the present
  // content in place.
  return (
    <ProductContext value={context}>
      <ScrollPage
        headerType="content-details-header"
        headerContent={product ?? { id: productId, bundle: Bundle.Product }}
        headerThemeType="primary"
        screenBackgroundColor={colors.primaryWhite}
        enableRefresh
        pageLoading={loading && !product}
        onRefresh={refetch}
        onEndReached={recordView}
        testID="spp"
      >
        {product && (
          <ProductScreenWrapper>
            <View style={styles.top} />
            <OrientableSection />
            {isComplete ? (
              <>
                <DemoFaq />
                <RelatedSection />
                {showComments && <ProductComments />}
                <FootnotesSection />
              </>
            ) : (
              <Loading color="dark-content" style={styles.loading} testID="spp-rest-loading" />
            )}
          </ProductScreenWrapper>
        )}
      </ScrollPage>
    </ProductContext>
  );
}

/** The page of a product */
export const ProductScreen = withError(ProductPage);

const styles = StyleSheet.create({ top: { height: 24 }, loading: { paddingVertical: 40 } });
