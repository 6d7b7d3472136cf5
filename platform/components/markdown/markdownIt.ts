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

const withMarks = () =>
  new MarkdownIt({ html: true })
    // Its types are written for another edition of the parser.
    .use(footnotes as unknown as PluginSimple)
    // The plugin numbers notes per text and drops references to notes that stand elsewhere on the page.
    .disable(['footnote_ref', 'footnote_inline', 'footnote_tail'])
    .use(addMark, 'footnote_ref', /\[\^([^\s[\]]+)\]/y)
    .use(addMark, 'superscript', /\^([^\s^[\]]+)\^/y);

/** The grammar of the texts that editors write */
export const markdownIt = withMarks();

/** Parser for what stands between HTML tags, which the grammar would otherwise leave as it is */
export const markdownInHtml = withMarks().disable('html_block');

// Links are judged where they are shown, so that a refused one leaves its text and not its source.
markdownIt.validateLink = markdownInHtml.validateLink = () => true;
