import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useArticlePage, useArticleTheme } from './ArticleContext';

/** The ground of what there is to read or to watch */
export function ArticleDetailsMiddleWrapper({ children }: { children: ReactNode }) {
  const { isComplete, brandUUID } = useArticlePage();
  const backgroundColor = useArticleTheme(brandUUID)?.colors?.middleContentBackground;
  return isComplete && <View style={{ backgroundColor }}>{children}</View>;
}
