import { View } from 'react-native';
import { AnalyticsContextProvider, useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { Bundle } from '@/platform/api/generated/schema';
import { SectionCardSwiper } from '@/platform/components/carousels/SectionCardSwiper';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useHasBeenOnline } from '@/platform/utils/InternetContext';
import { type Article, ArticleDetailsTestID as testID } from './ArticleContext';

const { platformConstants, platformStyles, applicationType } = platformConfigStore;
const { showRelatedItems } = platformConstants['article-details']['related-content'];
const cardContainerStyle = platformStyles['article-details']['related-content']?.cardContainerStyle;

const LIMIT = 3;

/** What goes with an article, or what to watch after a video */
export function ArticleRelated({ article }: { article: Article }) {
  const { bundle, relatedProducts, relatedLearning, relatedVideos } = article;
  const { screenParams } = useAnalyticsContext();
  const hasBeenOnline = useHasBeenOnline();
  const { f } = useTranslations();
  const isVideo = bundle === Bundle.Video;
  const products = (!isVideo || showRelatedItems) && relatedProducts ? relatedProducts.slice(0, LIMIT) : [];
  const learning = (!isVideo || showRelatedItems) && relatedLearning ? relatedLearning : [];
  const videos = isVideo && applicationType.isMonobrand && relatedVideos ? relatedVideos.slice(0, LIMIT) : [];
  if (!hasBeenOnline || products.length + learning.length + videos.length === 0) return null;

  const slider = isVideo ? 'videodetails' : 'articledetails';
  return (
    <AnalyticsContextProvider screenParams={screenParams} isRelatedContent>
      <View style={{ height: 64 }} />
      <SectionCardSwiper
        data={products}
        title={f('pages.articleDetails.sections.relatedProducts')}
        cardContainerStyle={cardContainerStyle}
        sliderName_AE="Related Products"
        sliderType_AE={`${slider}relatedproducts`}
        testID={`${testID}-related-products`}
      />
      <SectionCardSwiper
        data={learning}
        title={f('common.relatedLearning')}
        sliderName_AE="Related Articles"
        sliderType_AE={`${slider}relatedarticles`}
        testID={`${testID}-related-articles`}
      />
      <SectionCardSwiper
        data={videos}
        title={f('pages.articleDetails.sections.relatedVideos')}
        sliderName_AE="Watch Next"
        sliderType_AE={`${slider}relatedvideos`}
        testID={`${testID}-related-videos`}
      />
    </AnalyticsContextProvider>
  );
}
