import { createContext, use } from 'react';
import type { ArticleQuery } from '@/platform/api/operations';
import { useOnlyColorTheme } from '@/platform/components/elementary/useColorTheme';
import { ThemeScreenID } from '@/platform/constants/screens';

export type Article = NonNullable<ArticleQuery['article']>;

type ArticleContextValue = { article: Article; brandUUID?: string | null };

/** Empty until something is known of the article */
export const ArticleContext = createContext<ArticleContextValue | undefined>(undefined);

export function useArticleContext(): ArticleContextValue {
  const context = use(ArticleContext);
  if (!context) throw new Error('Parts of an article’s page stand only on a known article');
  return context;
}

/** The colours of the page */
export const useArticleTheme = (brandUUID?: string | null) => useOnlyColorTheme(brandUUID, ThemeScreenID.ArticleDetails).themed;

export const ArticleDetailsTestID = 'article-details';
