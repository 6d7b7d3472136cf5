/*
 * Describes the per-build look of cards, carousels, text blocks and event buttons. Fixed choices
 * are plain values, while those that depend on inversion or orientation are functions that the
 * component calls as it draws.
 */
import type { ColorName } from '@/platform/config/types/palette';
import type { ButtonSize, ButtonType, ColorValue, LockedBadgeType, MessageKey } from './values';

/** Cards, carousels, rich text and events */
export type CardConstants = {
  /**
   * The inverted argument of the colour functions may be left out, so an implementation must also
   * give a colour for undefined. Two of them return palette names and bgColor returns a colour
   * value; the two are not interchangeable.
   */
  card: {
    'card-event-preview': { showEventCancelledOverlay?: boolean; isInvertedColors?: boolean };
    'card-poster': { showEventCancelledOverlay?: boolean; showProgressBarWithNullProgress?: boolean; lockedBadgeType?: LockedBadgeType };
    'card-event-description': { showBrands: boolean };
    'card-description': { primaryColor: (inverted?: boolean) => ColorName; secondaryColor: (inverted?: boolean) => ColorName };
    'card-primary-secondary': { bgColor: (inverted?: boolean) => ColorValue; hideTopProgressBar?: boolean };
    'card-article-preview': { isInvertedColors?: boolean; subtitleNumberOfLines?: number };
    'card-metadata': { showCommentIcon?: boolean };
  };
  carousel: { 'card-swiper': { landscapeItemFactor: number } };
  pagination?: { activeColor?: ColorValue; inactiveColor?: ColorValue };
  'category-section'?: { viewAll?: ButtonSize };
  'video-preview': { withShadow: boolean };
  markdown: { text: { boldItalicFont: string; italicFont?: string } };
  /**
   * tabletPadding may return undefined for an orientation, so its result can't go straight into
   * arithmetic.
   */
  paragraphs: {
    'media-block': { horizontalMargin: number };
    imageTextBlockSpecialTabletView: boolean;
    'text-block': { tabletPadding: (isLandscape: boolean) => number | undefined };
  };
  event: {
    'event-button': { type: ButtonType; label: MessageKey };
    'link-button'?: { type: ButtonType };
    eventBundleKeys: { webinar: MessageKey; liveEvent: MessageKey };
  };
};
