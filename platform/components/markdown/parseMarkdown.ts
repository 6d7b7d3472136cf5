/*
 * Turns Markdown mixed with HTML into a tree of plain nodes and hands the footnotes back apart
 * from it. The flat token list of the parser becomes a tree in toTree, which keeps a stack of the
 * nodes still open. Inline tokens pass through toFlows, which calls toTree again for their
 * children, lifts pictures out of links and emphasis, and trims the blanks. When a paragraph or
 * heading closes, it is split so that each picture stands beside the texts and not inside them.
 */
import type { Token } from 'markdown-it';
import { isBlank, readHtml, withGrids, withoutUnseen } from './html';
import { markdownIt } from './markdownIt';

export type MarkdownNode = {
  /** Kind of node: "paragraph", "heading2", "textgroup", "strong", "link", … */
  type: string;
  key: string;
  /** Text of the node; for a footnote or its reference, the label */
  content: string;
  /** Address of a link or a picture */
  address?: string;
  /** Address that a press on a picture opens */
  link?: string;
  /** First number of an ordered list */
  start?: number;
  children: MarkdownNode[];
};

/**
 * The values are the parser's token types without their "_open", so nodes can be compared with
 * them directly.
 */
export const ElementType = { Italic: 'em', Bold: 'strong', Strikethrough: 's', Text: 'text', Softbreak: 'softbreak' } as const;
export type ElementType = (typeof ElementType)[keyof typeof ElementType];

export const MD_HEADINGS = ['heading1', 'heading2', 'heading3', 'heading4', 'heading5', 'heading6'] as const;
export type HeadingType = (typeof MD_HEADINGS)[number];
export const isHeading = (type: string): type is HeadingType => (MD_HEADINGS as readonly string[]).includes(type);

type ParsedMarkdown = { body: MarkdownNode; footnotes: MarkdownNode[] };

/** The blocks of a text, and the notes that it defines */
export function parseMarkdown(text: string): ParsedMarkdown {
  // The environment is new for each call, since the footnote plugin keeps its definitions there.
  // The notes stand among the other blocks of this tree, because the rule that gathers them at the
  // end is disabled.
  const body = toTree(markdownIt.parse(withGrids(withoutUnseen(text)), {}));
  return {
    body: without('footnote_reference', body),
    // Notes have no notes of their own: two that name each other would never end.
    footnotes: findFootnotes(body).map((note) => without('footnote_ref', note)),
  };
}

/**
 * Copies the tree and drops matching nodes with all that is in them. The given node itself is not
 * tested.
 */
const without = (type: string, node: MarkdownNode): MarkdownNode => ({
  ...node,
  children: node.children.filter((child) => child.type !== type).map((child) => without(type, child)),
});

/**
 * The search stops at a note, so one nested in another stays part of it and is not listed again.
 */
const findFootnotes = (node: MarkdownNode): MarkdownNode[] =>
  node.type === 'footnote_reference' ? [node] : node.children.flatMap(findFootnotes);

/**
 * A "heading_open" with the tag "h2" becomes "heading2", "strong_open" becomes "strong", and
 * "softbreak" stays as it is.
 */
const typeOf = ({ type, tag }: Token) => {
  if (type === 'heading_open') return `heading${tag.slice(1)}`;
  return type === 'inline' ? 'textgroup' : type.replace(/_open$/, '');
};

function toTree(tokens: Token[], root = 'body'): MarkdownNode {
  let count = 0;
  // The parser gives a list a start only when it differs from 1, hence the default.
  const nodeOf = (type: string, token?: Token): MarkdownNode => ({
    type,
    key: `${root}-${(count += 1)}`,
    content: token?.meta?.label ?? token?.content ?? '',
    address: token?.attrGet('href') ?? token?.attrGet('src') ?? undefined,
    start: Number(token?.attrGet('start') ?? 1),
    children: [],
  });
  const body = nodeOf(root);
  const open = [body];
  for (const token of tokens) {
    if (token.nesting < 0) {
      const closed = open.pop()!;
      const siblings = open.at(-1)!.children;
      // The closed block is still the last child of its parent, so its parts take its place. With
      // no parts left, the block vanishes.
      if (isTextBlock(closed)) siblings.splice(-1, 1, ...splitAtPictures(closed));
      continue;
    }
    const node = nodeOf(typeOf(token), token);
    const siblings = open.at(-1)!.children;
    if (token.type === 'fence') siblings.push(toParagraph(node));
    else if (token.type === 'inline') siblings.push(...toFlows(node, readHtml(token.children ?? [])));
    else siblings.push(node);
    if (token.nesting > 0) open.push(node);
  }
  return body;
}

function toParagraph(code: MarkdownNode): MarkdownNode {
  const text = { ...code, type: ElementType.Text, content: code.content.trimEnd() };
  return { ...code, type: 'paragraph', children: [{ ...code, type: 'textgroup', children: [text] }] };
}

const isTextBlock = ({ type }: MarkdownNode) => type === 'paragraph' || isHeading(type);

/** Texts can't flow around pictures, so those stand as blocks between them. Where only tags stood, nothing remains. */
const splitAtPictures = (block: MarkdownNode): MarkdownNode[] =>
  block.children.map((child) => (child.type === 'image' ? child : { ...block, key: `${block.key}-${child.key}`, children: [child] }));

/**
 * Gathers neighbouring nodes into one textgroup until a picture comes: "a", picture, "b" gives a
 * textgroup, an image and a textgroup. Blanks are trimmed only after that, because those between
 * words must stay.
 */
function toFlows(group: MarkdownNode, tokens: Token[]): MarkdownNode[] {
  const flows: MarkdownNode[] = [];
  for (const node of toTree(tokens, group.key).children.flatMap(freePictures)) {
    const last = flows.at(-1);
    if (node.type === 'image') flows.push(node);
    else if (last?.type === 'textgroup') last.children.push(node);
    else flows.push({ ...group, key: `${group.key}-${flows.length}`, content: '', children: [node] });
  }
  return flows.map(trimBlanks).filter(({ type, children }) => type === 'image' || children.length > 0);
}

/**
 * Works from the inside out. A link around "a", a picture and "b" becomes a link with "a", the
 * picture with the link's address, and a link with "b". A picture that already has a link keeps
 * it, so the innermost wins.
 */
function freePictures(node: MarkdownNode): MarkdownNode[] {
  const children = node.children.flatMap(freePictures);
  if (!children.some(({ type }) => type === 'image')) return [node];
  return children.map((child) =>
    child.type === 'image'
      ? { ...child, link: child.link ?? (node.type === 'link' ? node.address : undefined) }
      : { ...node, key: `${node.key}-${child.key}`, children: [child] },
  );
}

function trimBlanks(node: MarkdownNode): MarkdownNode {
  const isText = node.children.map((child) => !isBlank(child));
  const first = isText.indexOf(true);
  return { ...node, children: first < 0 ? [] : node.children.slice(first, isText.lastIndexOf(true) + 1) };
}
