/*
 * Sets how cards, carousels, text blocks and event buttons look in this build. Some entries are
 * functions, because their value depends on the card's colouring or on the orientation, which is
 * known only while rendering.
 */
import type { CardConstants } from '@/platform/config/types/constants/cards';
import { colors } from '@/app/brand/colors';
import { OptimaDisplay } from '@/app/brand/typography/faces';

/**
 * The top-level names are merged with those of the other constants files by a shallow spread. A
 * name used twice would lose the whole earlier block, not just the fields that clash.
 */
export const cards = {
  card: {
    'card-event-preview': { showEventCancelledOverlay: true, isInvertedColors: false },
    'card-poster': { showEventCancelledOverlay: false, showProgressBarWithNullProgress: true },
    'card-event-description': { showBrands: true },
    'card-description': {
      // Returns the name of a colour, 'cardTitle2' for an inverted card and 'cardTitle1'
      // otherwise, whereas bgColor below returns the entry of colors itself.
      primaryColor: (inverted) => (inverted ? 'cardTitle2' : 'cardTitle1'),
      secondaryColor: (inverted) => (inverted ? 'cardMetadata2' : 'cardMetadata1'),
    },
    'card-primary-secondary': { bgColor: (inverted) => (inverted ? colors.cardBg2 : colors.cardBg1), hideTopProgressBar: true },
    'card-article-preview': { isInvertedColors: false, subtitleNumberOfLines: 3 },
    'card-metadata': { showCommentIcon: true },
  },
  carousel: { 'card-swiper': { landscapeItemFactor: 0.317 } },
  'video-preview': { withShadow: true },
  markdown: { text: { boldItalicFont: OptimaDisplay.Book } },
  paragraphs: {
    'media-block': { horizontalMargin: 0 },
    imageTextBlockSpecialTabletView: true,
    'text-block': { tabletPadding: (isLandscape) => (isLandscape ? 176 : 128) },
  },
  event: {
    'event-button': { type: 'primary', label: 'pages.event.actions.exclude' },
    'link-button': { type: 'secondary' },
    eventBundleKeys: { webinar: 'common.topFilters.virtualEvents', liveEvent: 'common.topFilters.liveEvents' },
  },
} satisfies CardConstants;
