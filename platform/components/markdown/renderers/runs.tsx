/*
 * Turns the nodes within a line of text into React children: breaks and plain text become strings,
 * the rest elements that resolve their own children in turn. A flow is handed down with them,
 * which tells raised letters the style around them and emphasis what it stands in. The three
 * components for emphasis only choose their styles; Run does the work.
 */
import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { useMarkdownContext } from '@/platform/components/markdown/MarkdownContext';
import { ElementType, type MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { componentStyles } from '@/platform/components/markdown/styles';
import type { Flow } from './flow';
import { MarkdownFootnoteRef } from './MarkdownFootnoteRef';
import { MarkdownLink } from './MarkdownLink';
import { MarkdownSuperscript } from './MarkdownSuperscript';

type RunProps = { node: MarkdownNode; flow: Flow };

/** What stands in a line of text. Plain text needs no element of its own: it takes the look of what it stands in. */
export const resolveChild = (node: MarkdownNode, flow: Flow): ReactNode => {
  const { key } = node;
  const props = { node, flow };
  switch (node.type) {
    // A mere line break in the source is shown as a break too.
    case ElementType.Softbreak:
    case 'hardbreak':
      return '\n';
    case ElementType.Bold:
      return <MarkdownBold key={key} {...props} />;
    case ElementType.Italic:
      return <MarkdownItalic key={key} {...props} />;
    case ElementType.Strikethrough:
      return <MarkdownStrikethrough key={key} {...props} />;
    case 'superscript':
      return <MarkdownSuperscript key={key} {...props} />;
    case 'footnote_ref':
      return <MarkdownFootnoteRef key={key} {...props} />;
    case 'link':
      return (
        <MarkdownLink key={key} address={node.address}>
          {resolveChildren(node, flow)}
        </MarkdownLink>
      );
    // Besides plain text this takes every type without a case above. Of those only the content
    // shows, not the children.
    default:
      return node.content;
  }
};

export const resolveChildren = ({ children }: MarkdownNode, flow: Flow): ReactNode => children.map((child) => resolveChild(child, flow));

type Emphasis = typeof ElementType.Bold | typeof ElementType.Italic | typeof ElementType.Strikethrough;

/**
 * Strikethrough has no opposite, so it never calls for the bold italic face itself.
 */
const opposite: Partial<Record<Emphasis, Emphasis>> = { em: 'strong', strong: 'em' };

function Run({ node, flow, look }: RunProps & { look: TextStyle[] }) {
  const type = node.type as Emphasis;
  const other = opposite[type];
  const { fontSize, lineHeight } = flow.style;
  // Later entries win. In bold within italic, the inner run finds "em" among the runs and takes
  // the bold italic face over its own; the outer one stays italic. The size of a heading comes
  // last, so that no emphasis changes it.
  const style = [
    ...look,
    other && flow.runs.includes(other) && componentStyles.boldItalic,
    // A style for emphasis may name a size, which is meant for the body text.
    flow.isHeading && { fontSize, lineHeight },
  ];
  // Raised letters go by the nearest style that names a size.
  const [own] = look;
  // If the style names no size, this is false, and spreading it leaves the flow as it was. An
  // italic of size 18 in a text of 16 makes a superscript inside it 14.4, which is 0.8 of 18.
  const sized = !flow.isHeading &&
    own?.fontSize !== undefined && { style: { ...flow.style, ...own }, isItalic: type === ElementType.Italic };
  // The list of runs is copied and not extended in place, so that siblings don't inherit this run.
  return <Text style={style}>{resolveChildren(node, { ...flow, ...sized, runs: [...flow.runs, type] })}</Text>;
}

export function MarkdownBold(props: RunProps) {
  const { markdownStyles } = useMarkdownContext();
  return <Run {...props} look={[markdownStyles.bold, componentStyles.bold]} />;
}

export function MarkdownItalic(props: RunProps) {
  const { markdownStyles } = useMarkdownContext();
  return <Run {...props} look={[markdownStyles.italic, componentStyles.italic]} />;
}

export function MarkdownStrikethrough(props: RunProps) {
  const { markdownStyles } = useMarkdownContext();
  return <Run {...props} look={[markdownStyles.strikethrough, componentStyles.strikethrough]} />;
}
