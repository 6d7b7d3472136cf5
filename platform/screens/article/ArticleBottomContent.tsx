import type { ReactNode } from 'react';
import { View } from 'react-native';
import { MarkdownFootnotes } from '@/platform/components/markdown/footnotes/MarkdownFootnotes';
import { ArticleDetailsTestID as testID, useArticleContext } from './ArticleContext';
import { ArticleRelated } from './ArticleRelated';

/** What follows the text: related items, then what the build adds, then the notes */
export function ArticleBottomContent({ children }: { children?: ReactNode }) {
  const { article, isComplete, themed } = useArticleContext();
  if (!article || !isComplete) return null;
  return (
    <View style={{ backgroundColor: themed?.colors?.bottomContentBackground }}>
      <ArticleRelated article={article} />
      {children}
      <MarkdownFootnotes useTopPadding={false} containerStyle={{ marginTop: -24, paddingBottom: 48 }} testID={`${testID}-footnotes`} />
    </View>
  );
}
