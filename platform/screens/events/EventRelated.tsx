/*
 * Renders up to two sections, related learning and related products, over a shared gradient. Both
 * sit in one analytics context that carries the event's source name and brands and marks what is
 * inside as related content. Without either list, or before the app has been online, nothing is
 * drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { getEventBrands } from '@/platform/analytics/contentValues';
import { RelatedSection } from '@/platform/components/sections/RelatedSection';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useHasBeenOnline } from '@/platform/utils/InternetContext';
import type { EventDetailsItem } from './eventDetailsItem';

const { gradientColors } = platformConfigStore.platformStyles['event-details']['footer-section'];

/** What to learn and to look at around the event */
export function EventRelated({ event }: { event: EventDetailsItem }) {
  const { f } = useTranslations();
  const hasBeenOnline = useHasBeenOnline();
  const { relatedLearning, relatedProducts, sourceName } = event;
  // A missing list and an empty one both count as nothing, so no bare gradient is left on the
  // page. With only one list filled, this passes, and each section then tests its own length.
  // Boolean() is needed there, as React Native can't render a bare 0 outside a Text.
  if (!hasBeenOnline || !(relatedLearning?.length || relatedProducts?.length)) return null;
  return (
    <AnalyticsContextProvider
      screenParams={{ screen_title: sourceName ?? undefined, ...getEventBrands('content_brand', event) }}
      isRelatedContent
    >
      <LinearGradient colors={gradientColors} style={{ paddingTop: 40 }}>
        {Boolean(relatedLearning?.length) && (
          <RelatedSection
            data={relatedLearning!}
            title={f('common.relatedLearning')}
            sliderName_AE="Related Learning"
            sliderType_AE="eventdetailsrelatedlearning"
            testID="event-details-related-learning"
          />
        )}
        {Boolean(relatedProducts?.length) && (
          <RelatedSection
            data={relatedProducts!}
            title={f('pages.productDetails.sections.relatedProducts.title')}
            sliderName_AE="Related Products"
            sliderType_AE="eventdetailsrelatedproducts"
            testID="event-details-related-products"
          />
        )}
      </LinearGradient>
    </AnalyticsContextProvider>
  );
}
