/*
 * Gathers the overrides for cards, chips, events, downloads, carousels and running text into one
 * object that the styles index merges with the other areas. Corner pieces and the shared tile
 * shadow are spread or assigned into the card parts that need them, and measures that vary by
 * device go through screenSized as the module loads. Colours come in two forms, a value from
 * colors or a name such as 'primaryWhite'; the chip takes one of each, so keep the form that a
 * property already has. Empty objects override nothing.
 */
import type { PlatformStyles } from '@/platform/config/types/styles';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import { capitalize, tileShadow } from './shared';

/**
 * Rounds the upper corners alone, for an image at the head of a card whose lower edge stays
 * square. The radius of 4 is the one chips and tags here use for all their corners, so change them
 * together to keep the shapes alike.
 */
const roundTop = { borderTopLeftRadius: 4, borderTopRightRadius: 4 };
/**
 * The counterpart for the lower corners, shared by three card parts, so a new radius reaches all
 * of them. In the event description's wrapper it is spread before tileShadow, which means that a
 * key present in both would take the shadow's value.
 */
const roundBottom = { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 };

/** Cards, carousels and long texts */
export const content = {
  card: {
    'card-primary': {},
    'card-secondary': { imageContainer: roundTop },
    'card-primary-secondary': { cardDescriptionContainer: roundBottom },
    'card-article-preview': {
      posterContainer: { borderRadius: 4 },
      metadata: { marginVertical: 8 },
      descriptionViewStyle: { marginBottom: 0 },
    },
    'card-event-preview': { imageContainer: roundBottom, cardDescriptionContainer: { padding: 16 } },
    'card-event-description': {
      wrapper: { ...roundBottom, ...tileShadow },
      container: { padding: 24 },
      subtitle: { marginTop: 0, marginBottom: 18 },
      location: { marginBottom: 12 },
      button: { marginTop: 16 },
    },
    'card-metadata': { secondary: { icons: { marginTop: 20 } } },
    'view-all-card': { card: { backgroundColor: colors.primary1 }, linkText: capitalize },
  },
  chip: {
    'chip-locked-icon': {
      container: { borderRadius: 4 },
      default: { backgroundColor: colors.whiteAbsolute, stroke: colors.blackAbsolute },
      inverted: { backgroundColor: colors.blackAbsolute, stroke: colors.whiteAbsolute },
    },
    chip: { container: { borderRadius: 4 }, defaultBackgroundColor: colors.accent1, defaultTextColor: 'primaryWhite' },
  },
  event: {
    'event-button': { calendarButtonWrapper: { marginTop: 16 } },
    'event-metadata': { dateAndTimeRange: { marginBottom: 16 } },
    'event-cancelled-overlay': { container: { backgroundColor: colors.opacity(colors.whiteAbsolute, 90) } },
  },
  download: {
    'download-status': {
      pauseIconColor: colors.secondary2,
      progressCircleColor: colors.secondary2,
      backgroundCircleColor: colors.inactive1,
      downloadAwaitingColor: colors.inactive1,
    },
  },
  carousel: { 'card-swiper': { itemSpacing: { paddingBottom: 48 }, itemSingle: { paddingBottom: 48 } }, bar: { borderRadius: 1 } },
  lessons: {
    'awesome-card': { card: { backgroundColor: colors.primary1, paddingVertical: 40 }, description: { marginTop: 12 } },
    'keep-learning': { wrapper: { marginTop: -20 } },
    'lessons-for-you': { tabSelectorButton: { borderRadius: 4 } },
  },
  'progress-bar': { progress: { backgroundColor: colors.accent1 } },
  'related-learning': { content: { paddingBottom: 40 } },
  'section-card-swiper': { titleAllCaps: { marginEnd: 24 } },
  subnavigation: {
    iconColor: colors.primary3,
    container: { marginHorizontal: screenSized({ default: 24, tablet: 49 }), borderColor: colors.borderDark },
    textStyle: { fontSize: screenSized({ small: 14, medium: 14 }) },
  },
  'type-tag': { container: { borderRadius: 4 } },
  'video-preview': { videoPreview: { height: screenSized({ small: 161, default: 214, tablet: 432 }), marginTop: 10 } },

  markdown: { 'markdown-footnotes': { container: { paddingHorizontal: 24 } } },
  paragraphs: {
    'media-caption': { text: { color: 'primary3' } },
    'md-vertical-padding': { paddingTop: 40, paddingBottom: 48 },
    'text-block': { quote: { marginHorizontal: screenSized({ tablet: 57 }) } },
  },
} satisfies Partial<PlatformStyles>;
