import MarkdownIt, { type PluginSimple } from 'markdown-it';
import footnotes from 'markdown-it-footnote';

/** Adds a mark without parts of its own. */
function addMark({ inline }: MarkdownIt, type: string, pattern: RegExp): void {
  inline.ruler.before('link', type, (state, isSilent) => {
    pattern.lastIndex = state.pos;
    const [mark, content = ''] = pattern.exec(state.src) ?? [];
    if (!mark || state.pos + mark.length > state.posMax) return false;
    if (!isSilent) state.push(type, '', 0).content = content;
    state.pos += mark.length;
    return true;
  });
}

/** Korean, Japanese and Chinese letters and their punctuation */
const eastAsian = /[\u1100-\u11ff\u2e80-\ua4cf\ua960-\ua97f\uac00-\ud7ff\uf900-\ufaff\ufe30-\ufe4f\uff01-\uffef]/;

/**
 * The grammar tells the ends of emphasis by the blanks between words. These languages have none there, so that beside a bracket
 * the asterisks would stay. A single one may: after figures it leads to the small print.
 */
function addEastAsianEmphasis({ inline, utils }: MarkdownIt): void {
  inline.State = class extends inline.State {
    override scanDelims(start: number, canSplitWord: boolean) {
      const found = super.scanDelims(start, canSplitWord);
      const end = start + found.length;
      const sides = [this.src.charAt(start - 1), end < this.posMax ? this.src.charAt(end) : ''];
      const isInText = sides.every((side) => side && !utils.isWhiteSpace(side.charCodeAt(0)));
      return canSplitWord && found.length > 1 && isInText && sides.some((side) => eastAsian.test(side))
        ? { ...found, can_open: true, can_close: true }
        : found;
    }
  };
}

/** The grammar of the texts that editors write: they indent, but write no code, and mix in HTML, with marks inside it. */
export const markdownIt = new MarkdownIt({ html: true })
  // Its types are written for another edition of the parser.
  .use(footnotes as unknown as PluginSimple)
  // The plugin numbers notes per text and drops references to notes that stand elsewhere on the page.
  .disable(['footnote_ref', 'footnote_inline', 'footnote_tail', 'code', 'html_block'])
  .use(addMark, 'footnote_ref', /\[\^([^\s[\]]+)\]/y)
  .use(addMark, 'superscript', /\^([^\s^[\]]+)\^/y)
  .use(addEastAsianEmphasis);

// Links are judged where they are shown, so that a refused one leaves its text and not its source.
markdownIt.validateLink = () => true;
