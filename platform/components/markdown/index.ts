export { MarkdownFootnotes } from './footnotes/MarkdownFootnotes';
export { MarkdownFootnotesContext, MarkdownFootnotesContextProvider } from './footnotes/MarkdownFootnotesContext';
export { useFootnotes } from './footnotes/useFootnotes';
export { Markdown } from './Markdown';
export { alignText, type CustomMarkdownStyles, mdStyles } from './styles';
export { useContentLink } from './useContentLink';
