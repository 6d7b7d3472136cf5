import { platformConfigStore } from '@/platform/config/store';
import { ArticleDetailsComponents as Article } from '@/platform/screens/article/ArticleDetailsComponents';
import { ArticleDetailsScreenWrapper } from '@/platform/screens/article/ArticleDetailsScreenWrapper';

const { showComments } = platformConfigStore.featureToggle;

/** The page of an article or of a video. The bottom begins with related items and ends with the notes. */
export const ArticleDetailsScreen = () => (
  <ArticleDetailsScreenWrapper>
    <Article.ArticlePageHeader />
    <Article.ArticleDetailsMiddleWrapper>
      <Article.ArticleContent />
    </Article.ArticleDetailsMiddleWrapper>
    <Article.ArticleBottomContent>{showComments && <Article.ArticleComments />}</Article.ArticleBottomContent>
  </ArticleDetailsScreenWrapper>
);
