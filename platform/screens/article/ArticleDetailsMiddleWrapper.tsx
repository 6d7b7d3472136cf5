import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useArticleContext } from './ArticleContext';

/** The ground of what there is to read or to watch */
export function ArticleDetailsMiddleWrapper({ children }: { children: ReactNode }) {
  const { isComplete, themed } = useArticleContext();
  return isComplete && <View style={{ backgroundColor: themed?.colors?.middleContentBackground }}>{children}</View>;
}
