import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { Bundle } from '@/platform/api/generated/schema';
import { Loading } from '@/platform/components/elementary/Loading';
import { ThemedBackdrop } from '@/platform/components/elementary/ThemedBackdrop';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { useDetailsStatusBar } from '@/platform/components/form/statusBar';
import { HeaderDetails } from '@/platform/components/headers/HeaderDetails';
import { MarkdownFootnotes } from '@/platform/components/markdown/footnotes/MarkdownFootnotes';
import { MarkdownFootnotesContextProvider } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { ArticleComments } from './ArticleComments';
import { ArticleContent } from './ArticleContent';
import { type Article, ArticleContext, ArticleDetailsTestID as testID, useArticleTheme } from './ArticleContext';
import { ArticleInfo } from './ArticleInfo';
import { ArticleRelated } from './ArticleRelated';
import { useArticle } from './useArticle';

const { platformConstants, platformStyles, applicationType, featureToggle } = platformConfigStore;
const { showPoints } = platformConstants['article-details'].floatingHeader;
const { floatingHeaderStyle, brandStatementImageContainer } = platformStyles['article-details'];

const getScreenParams = (article?: Article) => ({
  screen_title: article?.sourceName ?? undefined,
  ...(article?.bundle === Bundle.Video
    ? splitEventValues(
        'screen_subtype',
        article.videoCategory?.map(({ name }) => name),
      )
    : { screen_subtype: article?.category?.sourceName || article?.category?.name || undefined }),
  ...(!applicationType.isMonobrand && { content_brand: article?.brand?.name ?? undefined }),
});

/** The page of an article or of a video */
function ArticleDetails() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.ARTICLE_DETAILS>>();
  const { article, isComplete, loading } = useArticle(params.articleId, params.bundle);
  const { trackView } = useTracker();
  const brandUUID = article?.brand?.uuid ?? params.brandUUID;
  const themed = useArticleTheme(brandUUID);
  const { statusBarParams } = useDetailsStatusBar(themed, brandUUID, { [BrandUUID.Ardenvale]: 'white-background' });
  const { brandStatementBackground, headerBackground, headerText, bottomContentBackground } = themed?.colors ?? {};

  const recordView = () => {
    // The player records videos.
    if (!isComplete || !article?.uuid || article.bundle === Bundle.Video) return;
    void trackView('article', article.uuid, article.brand?.id, article.platform);
  };
  const header = { entity: article, bundle: article?.bundle ?? undefined, themed };
  return (
    <DetailsAnalytics screenParams={getScreenParams(article)} isKnown={Boolean(article?.sourceName && article.brand?.name)}>
      <Form.ScrollView
        loading={loading && !article}
        renderFloatingHeader={() => <HeaderDetails {...header} showPoints={showPoints} testID={`${testID}-floating-header`} />}
        floatingHeaderStyle={floatingHeaderStyle}
        statusBarParams={statusBarParams}
        onEndReached={recordView}
        testID={`${testID}-screen`}
      >
        <MarkdownFootnotesContextProvider>
          <View style={[{ backgroundColor: brandStatementBackground }, brandStatementImageContainer]}>
            <ThemedBackdrop name={themed?.images?.brandStatementBackground} style={{ transform: [{ rotate: '180deg' }] }} />
            <HeaderDetails
              {...header}
              useAE
              colorValue={headerText}
              backgroundColor={brandStatementBackground ?? headerBackground}
              statusBarParams={statusBarParams}
              testID={`${testID}-header`}
            />
            {article && (
              <ArticleContext value={{ article, brandUUID }}>
                <ArticleInfo />
              </ArticleContext>
            )}
          </View>
          {article && isComplete && (
            <ArticleContext value={{ article, brandUUID }}>
              <ArticleContent />
              <View style={{ backgroundColor: bottomContentBackground }}>
                <ArticleRelated />
                {featureToggle.showComments && <ArticleComments />}
                <MarkdownFootnotes
                  useTopPadding={false}
                  containerStyle={{ marginTop: -24, paddingBottom: 48 }}
                  testID={`${testID}-footnotes`}
                />
              </View>
            </ArticleContext>
          )}
          {article && !isComplete && <Loading style={{ paddingVertical: 40 }} testID={`${testID}-rest-loading`} />}
        </MarkdownFootnotesContextProvider>
      </Form.ScrollView>
    </DetailsAnalytics>
  );
}

export const ArticleDetailsScreen = withError(ArticleDetails);
