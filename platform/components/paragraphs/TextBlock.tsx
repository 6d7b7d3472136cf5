/*
 * Renders markdown with styles merged from the theme's colours and the platform configuration.
 * Fonts, headings and paddings are read once at load, while accent colours and side padding are
 * worked out per render. `TextBlock` applies the full set; `TextBlockTablet` passes only accents
 * and picture measures, with its width taken from the article columns.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { alignText, type CustomMarkdownStyles } from '@/platform/components/markdown/styles';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useArticleParagraphStyle } from './useArticleParagraphStyle';

type Props = {
  themed: Themed;
  align?: string | null;
  /** Text in markdown */
  children?: string | null;
  /** Whether the text stands beside the line of a timeline, which gives the space before it */
  isTimeline?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const { platformStyles, platformFonts, platformConstants, textStyles } = platformConfigStore;
const { tabletPadding } = platformConstants.paragraphs['text-block'];
const { 'md-vertical-padding': verticalPadding, 'text-block': textBlock, view, blockPadding } = platformStyles.paragraphs;
const fonts = platformFonts.markdown;

const PHONE_PADDING = 24;

const alignments = ['auto', 'center', 'justify', 'left', 'right'] as const;

/**
 * Without a key the result is undefined, and spreading that into a style adds nothing.
 */
const font = (key?: TextStyleKey) => (key ? textStyles[key] : undefined);
/**
 * Builds `heading1` to `heading6`. The `view` entry comes second, so it wins over the font where
 * both set a property.
 */
const headings = Object.fromEntries(
  ([1, 2, 3, 4, 5, 6] as const).map((level) => [`heading${level}`, { ...font(fonts[`heading${level}`]), ...view?.[`heading${level}`] }]),
);

/**
 * The optional chaining lets a text render without a theme: its accent colours are then undefined.
 */
const accents = (themed: Themed) => ({
  quote: { borderColor: themed?.colors?.sectionAccentQuote },
  bullet: { color: themed?.colors?.sectionAccentBullet },
  bold: { color: themed?.colors?.sectionAccentBold },
});

/** A text on its own */
export function TextBlock({ themed, align, children, isTimeline = false, containerStyle, testID }: Props) {
  const { isLandscape } = useOrientationContext();
  const side = IS_TABLET_SCREEN ? tabletPadding(isLandscape) : PHONE_PADDING;
  // The value is a free string, so it is matched against the known ones: 'center' stays, while
  // 'middle' or null becomes 'left'.
  const alignment = alignText(alignments.find((known) => known === align) ?? 'left');
  const { quote, bullet, bold } = accents(themed);
  // Order matters in each entry: the theme's colour comes first, so a platform style that names a
  // colour replaces it.
  const customStyles: CustomMarkdownStyles = {
    text: alignment,
    quote: { ...quote, ...textBlock?.quote },
    bullet: { ...bullet, ...font(fonts.bullet) },
    bold: { ...bold, ...font(fonts.bold), ...view?.bold },
    image: { resizeMode: 'cover' },
    ...headings,
    blockPadding,
  };
  return (
    <Markdown
      containerStyle={[verticalPadding, { paddingStart: isTimeline ? 0 : side, paddingEnd: side }, containerStyle]}
      customStyles={customStyles}
      testID={testID}
    >
      {children}
    </Markdown>
  );
}

/** A text beside a picture */
export function TextBlockTablet({ themed, children, testID }: Pick<Props, 'themed' | 'children' | 'testID'>) {
  // The 40 matches the start padding below, so pictures in the text fit what is left. On a screen
  // 1200 wide the column is 500 and a picture 460 by 391.
  const { imageStyle, containerStyle } = useArticleParagraphStyle(40);
  return (
    <Markdown
      containerStyle={[{ paddingStart: 40, paddingVertical: 24, marginHorizontal: 12 }, containerStyle]}
      customStyles={{ ...accents(themed), image: { resizeMode: 'cover', ...imageStyle } }}
      testID={testID}
    >
      {children}
    </Markdown>
  );
}
