/*
 * Turns the parsed tree into views, with renderBlocks and MarkdownBlock calling each other down
 * through lists, items and quotes. Paragraphs and headings end that descent by giving their first
 * child to MarkdownText. Along the way parent collects the ancestors, nearest first, and isFirst
 * and isLast decide which outer margins fall away.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { useMarkdownContext } from './MarkdownContext';
import { isHeading, type MarkdownNode } from './parseMarkdown';
import { MarkdownHeading } from './renderers/MarkdownHeading';
import { MarkdownImage } from './renderers/MarkdownImage';
import { MarkdownListItem } from './renderers/MarkdownListItem';
import { MarkdownTable } from './renderers/MarkdownTable';
import { MarkdownText } from './renderers/MarkdownText';
import { layoutOnly } from '@/platform/utils/styleParts';

type Parent = readonly MarkdownNode[];
type BlockProps = { node: MarkdownNode; parent: Parent; isFirst: boolean; isLast: boolean };

/** What a block holds, one below the other */
export function renderBlocks(node: MarkdownNode, parent: Parent = []): ReactNode[] {
  const blocks = node.children;
  return blocks.map((child, place) => (
    <MarkdownBlock
      key={child.key}
      node={child}
      parent={[node, ...parent]}
      // The space that one block leaves below is enough for the next.
      isFirst={place === 0 || leavesSpace(blocks[place - 1]!)}
      isLast={place === blocks.length - 1}
    />
  ));
}

/**
 * Together with headings, these leave space below themselves. A paragraph after a table thus
 * counts as first, though its place is 1, and loses its top margin.
 */
const interruptions = ['blockquote', 'image', 'table', 'hr'];
const leavesSpace = ({ type }: MarkdownNode) => interruptions.includes(type) || isHeading(type);

function MarkdownBlock({ node, parent, isFirst, isLast }: BlockProps) {
  const { markdownStyles } = useMarkdownContext();
  // Has to come after the block's own style wherever it is used, so that its zeros win over the
  // margins there.
  const atEdges: ViewStyle = { ...(isFirst && { marginTop: 0 }), ...(isLast && { marginBottom: 0 }) };
  const { type } = node;

  switch (type) {
    case 'paragraph':
      return (
        <MarkdownText node={node.children[0]!} parent={[node, ...parent]} style={{ ...layoutOnly(markdownStyles.paragraph), ...atEdges }} />
      );
    case 'bullet_list':
    case 'ordered_list':
      return (
        <View role="list" style={[layoutOnly(markdownStyles.list), atEdges]}>
          {renderBlocks(node, parent)}
        </View>
      );
    case 'list_item':
      // The nearest ancestor of an item is its list, because renderBlocks puts the node it renders
      // at the front of parent.
      return (
        <MarkdownListItem node={node} list={parent[0]}>
          {renderBlocks(node, parent)}
        </MarkdownListItem>
      );
    default:
  }
  if (isHeading(type)) {
    // A face that is higher than its line brings room for its letters, which phones cut off at the edge of the text.
    const { paddingVertical, marginVertical } = markdownStyles[type];
    return (
      <MarkdownHeading type={type} isFirst={isFirst}>
        <MarkdownText node={node.children[0]!} parent={[node, ...parent]} style={{ paddingVertical, marginVertical }} />
      </MarkdownHeading>
    );
  }
  // Applies to a picture directly in a list item, which also goes without the block margin. In a
  // quote inside an item the nearest ancestor is the quote, so the picture gets its usual size and
  // margin.
  if (type === 'image' && parent[0]?.type === 'list_item') return <MarkdownImage node={node} isSmall />;
  return (
    <View style={[layoutOnly(markdownStyles.blockMargin), atEdges]}>
      <Interruption node={node} parent={parent} />
    </View>
  );
}

function Interruption({ node, parent }: Pick<BlockProps, 'node' | 'parent'>) {
  const { markdownStyles } = useMarkdownContext();
  switch (node.type) {
    case 'image':
      return <MarkdownImage node={node} />;
    case 'table':
      return <MarkdownTable node={node} />;
    case 'blockquote':
      return <View style={layoutOnly(markdownStyles.quote)}>{renderBlocks(node, parent)}</View>;
    // Takes rules, and also any type that has no case of its own here or in MarkdownBlock.
    default:
      return <Separator style={layoutOnly(markdownStyles.separator)} />;
  }
}
