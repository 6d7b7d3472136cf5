/*
 * Loads the product named by the route and shares it in two directions. The page around gets the
 * item, the loading state and the scroll handlers; the children get the product through its
 * context, along with analytics parameters and footnotes. Nothing inside is rendered until there
 * is a product, and a spinner stands below the children until it is complete.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { getBlankScreenParams } from '@/platform/analytics/screenParams';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { Loading } from '@/platform/components/elementary/Loading';
import { MarkdownFootnotesContextProvider } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { usePageItem } from '@/platform/components/page/PageItemContext';
import { usePageLoading } from '@/platform/components/page/PageLoadingContext';
import type { PageHandlers } from '@/platform/components/page/useScrollPageHandlersRef';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { type Product, ProductContextProvider } from './ProductContext';
import { useProduct } from './useProduct';

/**
 * The subtype uses || so that an empty source name also falls back to the category's name. The
 * collection is added only if the blank parameters have that key; otherwise false is spread, which
 * adds nothing.
 */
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

/** Loads a product for the page around and the parts inside. */
export function ProductScreenWrapper({ ref, children }: { ref?: Ref<PageHandlers>; children: ReactNode }) {
  const { productId, brandUUID } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.SPP>>().params;
  const { product, isComplete, loading, refetch } = useProduct(productId);
  const { trackView } = useTracker();
  const [activeFaqSection, setActiveFaqSection] = useState<number>();
  const accordionRef = useRef<HostInstance>(null);
  // Runs before there is a product too, with undefined, since a hook cannot wait for the check
  // below.
  usePageItem(product);
  // Loading counts for the page only while there is no product at all; the rest of a partial one
  // is covered by the spinner below.
  usePageLoading(loading && !product);

  const recordView = () => {
    if (isComplete && product?.uuid) void trackView('product', product.uuid, product.brand?.id, product.platform);
  };
  // Without a dependency list the handle is renewed on each render, so recordView sees the current
  // product and not the one from the first render.
  useImperativeHandle(ref, () => ({ onRefresh: refetch, onEndReached: recordView }));
  // The screen counts as known only when the category's source name, the product's source name and
  // the brand's name are all present and not empty.
  return (
    product && (
      <ProductContextProvider
        value={{ product, isComplete, brandUUID: product.brand?.uuid ?? brandUUID, activeFaqSection, setActiveFaqSection, accordionRef }}
      >
        <DetailsAnalytics
          screenParams={getProductScreenParams(product)}
          isKnown={Boolean(product.category?.sourceName && product.sourceName && product.brand?.name)}
        >
          <MarkdownFootnotesContextProvider>{children}</MarkdownFootnotesContextProvider>
          {!isComplete && <Loading color="dark-content" style={styles.loading} testID="spp-rest-loading" />}
        </DetailsAnalytics>
      </ProductContextProvider>
    )
  );
}

const styles = StyleSheet.create({ loading: { paddingVertical: 40 } });
