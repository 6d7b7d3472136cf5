/*
 * Builds the look of Markdown texts from the platform's configuration and lays a caller's wishes
 * over it. The fixed layout, the faces for emphasis and the defaults are computed once, when the
 * module loads. createMarkdownStyles adds the body in the wanted colour and merges the caller's
 * entries property by property into new objects, so the shared defaults stay as they are.
 */
import { type ImageStyle, Platform, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import type { HeadingType } from './parseMarkdown';

type MarkdownStyleKey =
  | HeadingType
  | 'body'
  | 'text'
  | 'textgroup'
  | 'inline'
  | 'paragraph'
  | 'list'
  | 'listItem'
  | 'bullet'
  | 'quote'
  | 'bold'
  | 'italic'
  | 'strikethrough'
  | 'image'
  | 'separator'
  /** Space above a heading inside a text */
  | 'blockPadding'
  /** Space around what interrupts a text: a quote, a picture, a table */
  | 'blockMargin';

export type MarkdownStyles = Record<Exclude<MarkdownStyleKey, 'image'>, TextStyle> & { image: ImageStyle };
/**
 * An entry may be left out or be undefined; both leave the default alone.
 */
export type CustomMarkdownStyles = { [Key in MarkdownStyleKey]?: MarkdownStyles[Key] | undefined };

/**
 * These are read once on loading, so the store must hold its configuration before the first
 * import. Replacing one of the groups later has no effect here.
 */
const { textStyles, platformStyles, platformFonts, platformConstants } = platformConfigStore;
const { italicFont, boldItalicFont } = platformConstants.markdown.text;

/**
 * Where a build has styles of its own for an entry, they are spread last and win: a heading keeps
 * its margin of 16 unless the build names another. A build without them adds nothing.
 */
export const mdStyles = StyleSheet.create({
  heading: { marginBottom: 16, ...platformStyles.markdown?.heading },
  paragraph: { marginBottom: 8, ...platformStyles.markdown?.paragraph },
  blockquote: { borderStartWidth: 4, borderColor: colors.primaryBlack, paddingStart: 25 },
  listItem: { flexDirection: 'row', width: '100%', marginBottom: 16 },
  listItemBody: { flexShrink: 1, flexGrow: 1 },
  bulletContainer: { marginEnd: 16 },
  brokenSecondLevelBulletContainer: { flexDirection: 'column', marginHorizontal: 24 },
  listImageContainer: { width: screenSized({ small: 72, default: 104 }), height: screenSized({ small: 72, default: 104 }), marginEnd: 24 },
  listImage: { width: '100%', height: '100%', borderRadius: 4, resizeMode: 'contain', ...platformStyles.markdown?.listImage },
  image: {
    width: '100%',
    height: screenSized({ small: 266, default: 296 }),
    borderRadius: 4,
    resizeMode: 'contain',
    ...platformStyles.markdown?.image,
  },
  footnoteRef: { transform: [{ scale: 0.75 }] },
  footnoteRefHeading: { transform: [{ scale: 0.66 }] },
  footnoteRefHitSlop: { top: 6, left: 12, right: 12, bottom: 4 },
  superscript: { marginHorizontal: 1 },
  blockMargin: { marginVertical: 48 },
  blockPadding: { paddingVertical: 48 },
});

/** There the family alone is the face: a weight or slant would be drawn on top of it. */
const plainFace: TextStyle = Platform.OS === 'android' ? { fontWeight: 'normal', fontStyle: 'normal' } : {};

/**
 * The italic slant must follow plainFace, whose "normal" would otherwise undo it on Android. The
 * italic family is set only if there is one, so that the text otherwise keeps the family around
 * it.
 */
export const componentStyles = {
  bold: plainFace,
  italic: { ...plainFace, fontStyle: 'italic', ...(italicFont && { fontFamily: italicFont }) },
  boldItalic: { ...plainFace, fontStyle: 'italic', fontFamily: boldItalicFont },
  strikethrough: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
} satisfies Record<string, TextStyle>;

/**
 * Without a key nothing is added, and the entry names no font of its own.
 */
const font = (key?: TextStyleKey): TextStyle => (key ? textStyles[key] : {});
const fonts = platformFonts.markdown;
/**
 * Bold borrows only the face of its text style. The size and colour stay behind, so that bold
 * words fit the text they stand in.
 */
const { fontFamily, fontWeight, fontVariant } = font(fonts.bold ?? 'body-bold');

/**
 * The body is missing here because its colour is known only when createMarkdownStyles is called.
 * The fonts come after the layout, so a property named by both is taken from the text style.
 */
const defaults: Omit<MarkdownStyles, 'body'> = {
  text: {},
  textgroup: {},
  inline: {},
  paragraph: mdStyles.paragraph,
  list: { marginTop: 8, marginBottom: 16 },
  listItem: mdStyles.listItem,
  bullet: { ...mdStyles.bulletContainer, ...font(fonts.bullet) },
  quote: { ...mdStyles.blockquote, ...font(fonts.quote) },
  bold: { fontFamily, fontWeight, fontVariant },
  italic: {},
  strikethrough: {},
  image: mdStyles.image as ImageStyle,
  separator: {},
  blockPadding: mdStyles.blockPadding,
  blockMargin: mdStyles.blockMargin,
  heading1: { ...mdStyles.heading, ...font(fonts.heading1) },
  heading2: { ...mdStyles.heading, ...font(fonts.heading2) },
  heading3: { ...mdStyles.heading, ...font(fonts.heading3) },
  heading4: { ...mdStyles.heading, ...font(fonts.heading4) },
  heading5: { ...mdStyles.heading, ...font(fonts.heading5) },
  heading6: { ...mdStyles.heading, ...font(fonts.heading6) },
};

/** A colour that a page does not set hides none. */
const definedIn = (style: object = {}) => Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));

/**
 * Alignments not listed here, such as "center", pass through unchanged.
 */
const webAlignments: Partial<Record<string, string>> = { left: 'start', right: 'end' };

/** Phones turn left and right with the layout; browsers have words of their own for it. */
export const alignText = (align: NonNullable<TextStyle['textAlign']>): TextStyle => ({
  textAlign: (Platform.OS === 'web' ? (webAlignments[align] ?? align) : align) as TextStyle['textAlign'],
});

/** How a text looks: every entry of the caller lies over the build's own. */
export function createMarkdownStyles(custom: CustomMarkdownStyles = {}, color: ColorName = 'primaryBlack'): MarkdownStyles {
  // Alignment and colour follow the text style and replace what it says of them; the caller's body
  // entry can still change both.
  const styles = { ...defaults, body: { ...textStyles.body, ...alignText('left'), color: colors[color] } };
  // Only the names in the defaults and the body are walked, so a custom entry by another name is
  // ignored. A custom quote of { paddingStart: 10, borderColor: undefined } turns the 25 into 10
  // and keeps the colour of the border.
  return Object.fromEntries(
    Object.entries(styles).map(([key, style]) => [key, { ...style, ...definedIn(custom[key as MarkdownStyleKey]) }]),
  ) as MarkdownStyles;
}
