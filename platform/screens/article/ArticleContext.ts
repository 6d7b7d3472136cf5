import type { ArticleQuery } from '@/platform/api/operations';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { StatusBarParams } from '@/platform/components/form/statusBar';
import type { ScreenAnalyticsParams } from '@/platform/config/types/analytics';
import type { Tracker } from '@/platform/tracker/trackers';
import { createPageContext } from '@/platform/utils/pageContext';

export type Article = NonNullable<ArticleQuery['article']>;

type ArticleContextValue = {
  /** Absent until something is known of it */
  article?: Article;
  /** Whether the whole article has come; until then it is what its card said of it */
  isComplete: boolean;
  loading: boolean;
  tracker: Tracker;
  brandUUID?: string | null;
  /** What the page's events say of the article */
  screenParams: ScreenAnalyticsParams;
  /** The colours of the page */
  themed: Themed;
  statusBarParams: StatusBarParams;
};

export const [ArticleContextProvider, useArticleContext] = createPageContext<ArticleContextValue>('an article’s page');

export const ArticleDetailsTestID = 'article-details';
