import { ArticleBottomContent } from './ArticleBottomContent';
import { ArticleComments } from './ArticleComments';
import { ArticleContent } from './ArticleContent';
import { ArticleDetailsMiddleWrapper } from './ArticleDetailsMiddleWrapper';
import { ArticlePageHeader } from './ArticlePageHeader';

/** What a build puts its article page together from */
export const ArticleDetailsComponents = {
  ArticlePageHeader,
  ArticleDetailsMiddleWrapper,
  ArticleContent,
  ArticleBottomContent,
  ArticleComments,
};
