import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { Bundle } from '@/platform/api/generated/schema';
import { Loading } from '@/platform/components/elementary/Loading';
import { useOnlyColorTheme } from '@/platform/components/elementary/useColorTheme';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { useDetailsStatusBar } from '@/platform/components/form/statusBar';
import { HeaderDetails } from '@/platform/components/headers/HeaderDetails';
import { MarkdownFootnotesContextProvider } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { type Article, ArticleContextProvider, ArticleDetailsTestID as testID } from './ArticleContext';
import { useArticle } from './useArticle';

const { platformConstants, platformStyles, applicationType } = platformConfigStore;
const { showPoints } = platformConstants['article-details'].floatingHeader;
const { floatingHeaderStyle } = platformStyles['article-details'];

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

/** The frame of an article's or a video's page */
function ArticleFrame({ children }: { children: ReactNode }) {
  const { params } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.ARTICLE_DETAILS>>();
  const { article, isComplete, loading } = useArticle(params.articleId, params.bundle);
  const tracker = useTracker();
  const brandUUID = article?.brand?.uuid ?? params.brandUUID;
  const { themed } = useOnlyColorTheme(brandUUID, ThemeScreenID.ArticleDetails);
  const { statusBarParams } = useDetailsStatusBar(themed, brandUUID, { [BrandUUID.Ardenvale]: 'white-background' });

  const screenParams = getScreenParams(article);

  const recordView = ({ uuid, brand, platform }: Article) => void tracker.trackView('article', uuid ?? '', brand?.id, platform);
  // The player records videos; and of an article that isn't whole yet, nobody has seen the end.
  const canRecord = isComplete && article?.uuid && article.bundle !== Bundle.Video;
  return (
    <DetailsAnalytics screenParams={screenParams} isKnown={Boolean(article?.sourceName && article.brand?.name)}>
      <Form.ScrollView
        loading={loading && !article}
        renderFloatingHeader={() => (
          <HeaderDetails
            entity={article}
            bundle={article?.bundle ?? undefined}
            themed={themed}
            showPoints={showPoints}
            testID={`${testID}-floating-header`}
          />
        )}
        floatingHeaderStyle={floatingHeaderStyle}
        statusBarParams={statusBarParams}
        onEndReached={canRecord ? () => recordView(article) : undefined}
        testID={`${testID}-screen`}
      >
        <MarkdownFootnotesContextProvider>
          <ArticleContextProvider value={{ article, isComplete, loading, tracker, brandUUID, screenParams, themed, statusBarParams }}>
            {children}
          </ArticleContextProvider>
          {article && !isComplete && <Loading style={{ paddingVertical: 40 }} testID={`${testID}-rest-loading`} />}
        </MarkdownFootnotesContextProvider>
      </Form.ScrollView>
    </DetailsAnalytics>
  );
}

export const ArticleDetailsScreenWrapper = withError(ArticleFrame);
