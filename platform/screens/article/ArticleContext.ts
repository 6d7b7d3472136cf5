import { createContext, use } from 'react';
import type { ArticleQuery } from '@/platform/api/operations';
import { useOnlyColorTheme } from '@/platform/components/elementary/useColorTheme';
import type { StatusBarParams } from '@/platform/components/form/statusBar';
import { ThemeScreenID } from '@/platform/constants/screens';

export type Article = NonNullable<ArticleQuery['article']>;

type ArticlePage = {
  article?: Article;
  /** Whether the whole article has come; until then it is what its card said of it */
  isComplete: boolean;
  brandUUID?: string | null;
  statusBarParams: StatusBarParams;
};

export const ArticleContext = createContext<ArticlePage | undefined>(undefined);

export function useArticlePage(): ArticlePage {
  const page = use(ArticleContext);
  if (!page) throw new Error('Parts of an article’s page stand only inside it');
  return page;
}

export function useArticleContext() {
  const { article, ...page } = useArticlePage();
  if (!article) throw new Error('This part of an article’s page needs a known article');
  return { ...page, article };
}

/** The colours of the page */
export const useArticleTheme = (brandUUID?: string | null) => useOnlyColorTheme(brandUUID, ThemeScreenID.ArticleDetails).themed;

export const ArticleDetailsTestID = 'article-details';
