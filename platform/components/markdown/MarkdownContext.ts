import { createContext, use } from 'react';
import { createMarkdownStyles, type MarkdownStyles } from './styles';

type MarkdownContextValue = {
  markdownStyles: MarkdownStyles;
  /** Id of the text within its page: each text may have a footnote of the same name */
  textId: string;
  footnotesRefMeta?: object;
  testID?: string;
};

/** What every part of a text knows of it */
export const MarkdownContext = createContext<MarkdownContextValue>({ markdownStyles: createMarkdownStyles(), textId: '' });
export const useMarkdownContext = (): MarkdownContextValue => use(MarkdownContext);
