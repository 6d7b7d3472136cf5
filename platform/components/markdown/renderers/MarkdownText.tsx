import type { TextStyle, ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { useMarkdownContext } from '@/platform/components/markdown/MarkdownContext';
import { isHeading, type MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { alignText, type MarkdownStyles } from '@/platform/components/markdown/styles';
import { textOnly } from '@/platform/utils/styleParts';
import { resolveChildren } from './runs';

type Props = {
  node: MarkdownNode;
  /** Blocks around the text, the nearest first */
  parent: readonly MarkdownNode[];
  style?: ViewStyle;
};

/** One flow of text. All that stands in it takes its look from here. */
export function MarkdownText({ node, parent, style: layout }: Props) {
  const { markdownStyles } = useMarkdownContext();
  const { body, text, textgroup, inline } = markdownStyles;
  const style: TextStyle = Object.assign({}, body, text, textgroup, inline, ...parent.map(({ type }) => lookOf(type, markdownStyles)));
  const flow = { style, isHeading: parent.some(({ type }) => isHeading(type)), runs: [] };
  return <Text style={[style, layout]}>{resolveChildren(node, flow)}</Text>;
}

function lookOf(type: string, styles: MarkdownStyles): TextStyle | undefined {
  if (isHeading(type)) return textOnly(styles[type]);
  if (type === 'paragraph') return textOnly(styles.paragraph);
  if (type === 'blockquote') return textOnly(styles.quote);
  if (type === 'th') return styles.bold;
  // Beside its bullet, a text that is centred or justified looks torn.
  return type === 'list_item' ? alignText('left') : undefined;
}
