/*
 * Wraps a heading's text in a block that screen readers announce with its level, the last
 * character of the type.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useMarkdownContext } from '@/platform/components/markdown/MarkdownContext';
import type { HeadingType } from '@/platform/components/markdown/parseMarkdown';
import { layoutOnly } from '@/platform/utils/styleParts';

type Props = { type: HeadingType; isFirst: boolean; children: ReactNode };

export function MarkdownHeading({ type, isFirst, children }: Props) {
  const { markdownStyles } = useMarkdownContext();
  // The vertical shorthands are dropped, while single sides such as marginBottom stay.
  const { paddingVertical: _, marginVertical: __, ...layout } = layoutOnly(markdownStyles[type]);
  return (
    <View role="heading" {...{ 'aria-level': type.slice(-1) }} style={[layout, !isFirst && spaceAbove(markdownStyles.blockPadding)]}>
      {children}
    </View>
  );
}

/**
 * A top padding wins over the shorthand; the default blockPadding gives 48.
 */
const spaceAbove = ({ paddingTop, paddingVertical }: ViewStyle): ViewStyle => ({ paddingTop: paddingTop ?? paddingVertical });
