import type { Token } from 'markdown-it';
import { markdownIt } from './markdownIt';

/** Comments, scripts and styles, and what office programs note down for themselves */
const unseen = /<!--.*?(-->|$)|<(script|style|title|xml)\b.*?(<\/\2\s*>|$)|<[!?][^>]*>|<\/?([movw]|st\d):[^>]*>/gis;

export const withoutUnseen = (text: string): string => text.replace(unseen, '');

/** A table without another in it: those around others only arrange a mail. */
const table = /<table\b(?:(?!<table\b).)*?<\/table\s*>/gis;

const readSpan = (cell: string, name: string): number =>
  Math.min(Number(new RegExp(String.raw`^[^>]*\s${name}\s*=\s*["']?(\d+)`, 'i').exec(cell)?.[1]) || 1, 50);

/** Writes a table in the grammar's own form, whose columns stand below each other. */
function toGrid(html: string): string {
  const [before = '', ...rows] = html.split(/(?=<tr\b)/i);
  const lines = rows.map((): string[] => []);
  rows.forEach((row, top) => {
    for (const cell of row.split(/(?=<t[dh]\b)/i).slice(1)) {
      let column = 0;
      while (lines[top]![column] !== undefined) column += 1;
      // The places that it covers beside and below its own stay empty.
      for (const line of lines.slice(top, top + readSpan(cell, 'rowspan')))
        for (let width = readSpan(cell, 'colspan'); width > 0; width -= 1) line[column + width - 1] = '';
      // Before a blank, a backslash at the end of a cell stands for itself.
      lines[top]![column] = cell
        .replace(/\s+/g, ' ')
        .replace(/\\(?=<|$)/g, '\\ ')
        .replace(/\\?\|/g, '\\|');
    }
  });
  const width = Math.max(0, ...lines.map(({ length }) => length));
  // Editors count more columns than there are: a cell spans a hundred to fill its row.
  const columns = Array.from({ length: width }, (_, column) => column).filter((column) => lines.some((line) => line[column]));
  if (columns.length < 2 || lines.length < 2) return html;
  const [head, ...others] = lines.map((line) => `|${columns.map((column) => line[column] ?? '').join('|')}|`);
  return [before, '', head, `|${columns.map(() => '-').join('|')}|`, ...others, '', ''].join('\n');
}

export const withGrids = (text: string): string => text.replace(table, toGrid);

export const isBlank = ({ type, content }: Pick<Token, 'type' | 'content'>): boolean =>
  type.endsWith('break') || (type === 'text' && !content.trim());

function readTag({ type, content }: Token): { name: string; isEnd: boolean } {
  const [, slash, name = ''] = (type === 'html_inline' && /^<(\/?)([a-z\d]+)/i.exec(content)) || [];
  return { name: name.toLowerCase(), isEnd: slash === '/' };
}

function readAttribute({ content }: Token, name: string): string {
  const [, value = ''] = new RegExp(String.raw`\s${name}\s*=\s*("[^"]*"|'[^']*'|[^\s"'>]+)`, 'i').exec(content) ?? [];
  return markdownIt.utils.unescapeAll(value.replace(/^["']|["']$/g, '')).trim();
}

/** Other pictures are in a mail, or on the computer that the text was written on. */
const shownPicture = /^(https?:|data:image\/|\/[^/])/i;

function readPicture(token: Token): void {
  const address = readAttribute(token, 'src');
  if (!shownPicture.test(address)) return;
  token.attrSet('src', address);
  Object.assign(token, { type: 'image', content: readAttribute(token, 'alt') });
}

/** A link needs its end, and that within the same emphasis and before the next one. */
function readLink(tokens: readonly Token[], index: number): void {
  const token = tokens[index]!;
  const address = readAttribute(token, 'href');
  if (!address) return;
  let depth = 0;
  for (let place = index + 1; place < tokens.length; place += 1) {
    const other = tokens[place]!;
    const { name, isEnd } = readTag(other);
    if (name === 'a') {
      if (depth !== 0 || !isEnd) return;
      token.attrSet('href', address);
      Object.assign(token, { type: 'link_open', nesting: 1, content: '' });
      Object.assign(other, { type: 'link_close', nesting: -1 });
      return;
    }
    depth += other.nesting;
    if (depth < 0) return;
  }
}

const isCell = (name: string) => /^t[dh]$/.test(name);

/** What keeps the content of a tag apart from its neighbours */
function spaceOf(name: string): string | undefined {
  if (isCell(name)) return '\u2003';
  if (/^(p|h\d)$/.test(name)) return '\n\n';
  return /^(div|[uo]l|li|table|tr|blockquote|hr)$/.test(name) ? '\n' : undefined;
}

/** Leaves the words, links and pictures of HTML, and the space between them. */
export function readHtml(tokens: readonly Token[]): Token[] {
  const read: Token[] = [];
  let space: Token | undefined;
  tokens.forEach((token, index) => {
    const { name, isEnd } = readTag(token);
    const own = spaceOf(name);
    if (own) {
      // Paragraphs in cells push neither these nor their rows apart, and a row may begin with an empty cell.
      const isStronger = name === 'tr' || (isCell(name) && isEnd && space?.tag !== 'tr');
      if (!space || isStronger) space = Object.assign(token, { type: 'text', tag: name, content: own });
      return;
    }
    // So mail programs write an empty line.
    if (name === 'br' && space?.tag === 'div') space.content = '\n\n';
    if (name === 'br') token.type = 'hardbreak';
    if (name === 'img') readPicture(token);
    if (name === 'a' && !isEnd) readLink(tokens, index);
    if (token.type === 'html_inline' || (space && isBlank(token))) return;
    if (space && token.nesting >= 0) {
      while (read.at(-1)?.type === 'softbreak') read.pop();
      read.push(space);
      space = undefined;
    }
    read.push(token);
  });
  return read;
}
