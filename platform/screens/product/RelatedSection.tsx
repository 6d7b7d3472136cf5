/*
 * Shows two sliders under the product, one with things to learn and one with related products. The
 * section appears only if there has been a connection and at least one list has items. The order
 * depends on the product's category and brand, and the analytics context is provided anew to mark
 * what is inside as related content.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { AnalyticsContextProvider, useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { SectionCardSwiper } from '@/platform/components/carousels/SectionCardSwiper';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useHasBeenOnline } from '@/platform/utils/InternetContext';
import { rootTestID, useProductContext, useProductTheme } from './ProductContext';

const look = platformConfigStore.platformStyles.product.relatedSection;

/** What goes with the product, and what there is to learn about it */
export function RelatedSection() {
  const { relatedLearning, relatedProducts, category, brand } = useProductContext().product;
  const { screenParams } = useAnalyticsContext();
  const hasBeenOnline = useHasBeenOnline();
  const themed = useProductTheme();
  const { f } = useTranslations();
  // One filled list is enough. With four products and no learning, the section shows and the
  // learning slider gets an empty array.
  if (!hasBeenOnline || !(relatedLearning?.length || relatedProducts?.length)) return null;

  // A scent of this brand is completed by its other products first.
  const isProductFirst = Boolean(category && brand?.uuid === BrandUUID.Tessaly && relatedProducts?.length);
  // The title changes together with the order: products that come first use the brand's own
  // variant of this key.
  const productsKey = 'pages.productDetails.sections.relatedProducts.title';
  // Both sliders carry a key because they are rendered from an array; with it React keeps each
  // one's state if the order changes.
  const learning = (
    <SectionCardSwiper
      key="learning"
      data={relatedLearning ?? []}
      title={f('pages.productDetails.sections.relatedLearning.title')}
      sliderName_AE="Related Learning"
      sliderType_AE="spprelatedlearning"
      sliderScreenSubtype_AE={screenParams?.screen_subtype}
      testID={`${rootTestID}-related-learning`}
    />
  );
  const products = (
    <SectionCardSwiper
      key="products"
      data={relatedProducts ?? []}
      title={f(isProductFirst ? `${productsKey}.tessaly` : productsKey)}
      sliderName_AE="Related Products"
      sliderType_AE="spprelatedproducts"
      sliderScreenSubtype_AE={screenParams?.screen_subtype}
      testID={`${rootTestID}-related-products`}
    />
  );
  // The gradient fills the section and comes before the sliders, so it lies behind them. The
  // build's look follows the theme background in the style array and wins where both set the same
  // property.
  return (
    <View style={[{ backgroundColor: themed?.colors?.relatedBackground }, look]}>
      {themed?.constants?.showRelatedGradient && (
        <LinearGradient colors={[colors.tag3, colors.opacity(colors.primary4, 0)]} style={StyleSheet.absoluteFill} />
      )}
      <AnalyticsContextProvider screenParams={screenParams} isRelatedContent>
        {isProductFirst ? [products, learning] : [learning, products]}
      </AnalyticsContextProvider>
    </View>
  );
}
