import { type MarkdownNode, parseMarkdown } from './parseMarkdown';

function wordsOf({ type, content, children }: MarkdownNode): string {
  if (type === 'image' || type === 'footnote_ref') return '';
  if (type.endsWith('break')) return ' ';
  const words = children.length > 0 ? children.map(wordsOf).join('') : content;
  return type === 'textgroup' ? `${words} ` : words;
}

/** The words of a text that an editor wrote, for places that have no room for its look */
export const plainWords = (text: string): string => wordsOf(parseMarkdown(text).body).replace(/\s+/g, ' ').trim();
