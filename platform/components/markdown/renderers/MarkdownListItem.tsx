import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../../elementary/Text';
import { useMarkdownContext } from '../MarkdownContext';
import type { MarkdownNode } from '../parseMarkdown';
import { layoutOnly, mdStyles } from '../styles';

type Props = { node: MarkdownNode; list?: MarkdownNode; children: ReactNode[] };

/** A bullet or a number, the picture that an item begins with, and its text */
export function MarkdownListItem({ node, list, children }: Props) {
  const { markdownStyles } = useMarkdownContext();
  const { start = 1, children: items = [] } = list ?? {};
  const marker = list?.type === 'ordered_list' ? `${start + items.indexOf(node)}.` : '•';
  const [first, ...rest] = children;
  const hasPicture = node.children[0]?.type === 'image' && rest.length > 0;
  return (
    <View role="listitem" style={[layoutOnly(markdownStyles.listItem), items.at(-1) === node && { marginBottom: 0 }]}>
      <Text style={[markdownStyles.body, markdownStyles.text, markdownStyles.bullet]}>{marker}</Text>
      {hasPicture && first}
      <View style={mdStyles.listItemBody}>{hasPicture ? rest : children}</View>
    </View>
  );
}
