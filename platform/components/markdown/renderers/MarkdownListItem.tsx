import type { ReactNode } from 'react';
import { type TextStyle, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { useMarkdownContext } from '@/platform/components/markdown/MarkdownContext';
import type { MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { mdStyles } from '@/platform/components/markdown/styles';
import { layoutOnly } from '@/platform/utils/styleParts';

type Props = { node: MarkdownNode; list?: MarkdownNode; children: ReactNode[] };

/** A bullet or a number, the picture that an item begins with, and its text */
export function MarkdownListItem({ node, list, children }: Props) {
  const { body, text, bullet, listItem } = useMarkdownContext().markdownStyles;
  const { start = 1, children: items = [] } = list ?? {};
  const look: TextStyle = { ...body, ...text, ...bullet };
  const [first, ...rest] = children;
  const hasPicture = node.children[0]?.type === 'image' && rest.length > 0;
  return (
    <View role="listitem" style={[layoutOnly(listItem), items.at(-1) === node && { marginBottom: 0 }]}>
      {list?.type === 'ordered_list' ? (
        <Text style={[look, numberColumn(look, start + items.length - 1)]}>{start + items.indexOf(node)}.</Text>
      ) : (
        <View style={dot(look)} />
      )}
      {hasPicture && first}
      <View style={mdStyles.listItemBody}>{hasPicture ? rest : children}</View>
    </View>
  );
}

/** Wide enough for the last number, so that all texts begin at one line */
const numberColumn = ({ fontSize = 16 }: TextStyle, last: number) => ({ minWidth: fontSize * (0.5 + String(last).length / 2) });

/** The faces' own bullets are hardly seen. */
function dot({ fontSize = 16, lineHeight = 24, color, marginEnd }: TextStyle) {
  const size = Math.round(fontSize * 0.35);
  return { width: size, height: size, borderRadius: size, marginTop: (lineHeight - size) / 2, marginEnd, backgroundColor: color };
}
