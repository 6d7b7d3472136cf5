/*
 * Parses a text, renders its blocks and enters its footnotes in the registry of the page. Styles,
 * the id of the text and the footnote data go down through context, so renderers at any depth can
 * read them. The notes themselves are not drawn here, they wait in the registry.
 */
import { useId, useLayoutEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ColorName } from '@/platform/config/types/palette';
import { useFootnotesRegistry } from './footnotes/MarkdownFootnotesContext';
import { renderBlocks } from './MarkdownBlocks';
import { MarkdownContext } from './MarkdownContext';
import { parseMarkdown } from './parseMarkdown';
import { createMarkdownStyles, type CustomMarkdownStyles } from './styles';
import { useFirstFew } from './useFirstFew';

type MarkdownProps = {
  children?: string | null;
  customStyles?: CustomMarkdownStyles;
  containerStyle?: StyleProp<ViewStyle>;
  color?: ColorName;
  /** Data kept with every footnote reference of the text */
  footnotesRefMeta?: object;
  testID?: string;
};

/** A text as editors write it, HTML remnants included */
export function Markdown({ children, customStyles, containerStyle, color, footnotesRefMeta, testID }: MarkdownProps) {
  const textId = useId();
  const registry = useFootnotesRegistry();
  const { body, footnotes } = parseMarkdown(children ?? '');
  const markdownStyles = createMarkdownStyles(customStyles, color);
  const blocks = useFirstFew(renderBlocks(body));

  // addFootnotes returns the function that takes the notes out again, and the effect hands it on
  // as its cleanup. New notes therefore replace the old ones, and unmounting removes them.
  useLayoutEffect(
    () => (footnotes.length > 0 ? registry.addFootnotes({ textId, notes: footnotes }) : undefined),
    [registry, textId, footnotes],
  );

  return (
    <MarkdownContext value={{ markdownStyles, textId, footnotesRefMeta, testID }}>
      <View style={containerStyle} testID={testID}>
        {blocks}
      </View>
    </MarkdownContext>
  );
}
