import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { getBlankScreenParams } from '@/platform/analytics/screenParams';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { Bundle } from '@/platform/api/generated/schema';
import { Loading } from '@/platform/components/elementary/Loading';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { MarkdownFootnotesContextProvider } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { type Product, ProductContext } from './ProductContext';
import { useProduct } from './useProduct';

const getProductScreenParams = ({ sourceName, category, brand, collection }: Product) => ({
  screen_title: sourceName ?? undefined,
  screen_subtype: category?.sourceName || category?.name || undefined,
  content_brand: brand?.name ?? undefined,
  ...('screen_collection' in getBlankScreenParams() &&
    splitEventValues(
      'screen_collection',
      collection?.map(({ name }) => name),
    )),
});

/** The frame of a product's page: its header and the sections inside speak of the same record. */
export const ProductScreenWrapper = withError(function ProductFrame({ children }: { children: ReactNode }) {
  const { productId, brandUUID } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.SPP>>().params;
  const { product, isComplete, loading, refetch } = useProduct(productId);
  const { trackView } = useTracker();
  const [activeFaqSection, setActiveFaqSection] = useState<number>();
  const accordionRef = useRef<HostInstance>(null);

  const recordView = () => {
    if (isComplete && product?.uuid) void trackView('product', product.uuid, product.brand?.id, product.platform);
  };
  const context = product && {
    product,
    isComplete,
    brandUUID: product.brand?.uuid ?? brandUUID,
    activeFaqSection,
    setActiveFaqSection,
    accordionRef,
  };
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
          <DetailsAnalytics
            screenParams={getProductScreenParams(product)}
            isKnown={Boolean(product.category?.sourceName && product.sourceName && product.brand?.name)}
          >
            <MarkdownFootnotesContextProvider>{children}</MarkdownFootnotesContextProvider>
            {!isComplete && <Loading color="dark-content" style={styles.loading} testID="spp-rest-loading" />}
          </DetailsAnalytics>
        )}
      </ScrollPage>
    </ProductContext>
  );
});

const styles = StyleSheet.create({ loading: { paddingVertical: 40 } });
