/*
 * Describes the per-build settings of content pages and the library: titles, alignment, separators
 * and colours. Sections that a build may leave out are optional as a whole, and their fields are
 * often optional as well, so a reader needs a fallback at each level.
 */
import type { ColorName } from '@/platform/config/types/palette';
import type { ColorValue, FlagColorType, LockedBadgeType, MessageKey } from './values';

/** Product, article, resource, lesson and event pages, and the library */
export type ContentConstants = {
  library: { 'no-bookmarks': { subTitleKey: MessageKey } };
  product: {
    highlights: { portraitColumnsNumber: number; iconType?: 'Outline' | 'Contain' };
    'how-it-helps-section': { sectionHeaderTitle: MessageKey };
    faq: { resourcesAccordionTitle: MessageKey };
    'footnotes-section': { showSeparator: boolean };
  };
  'article-details': {
    floatingHeader: { showPoints: boolean };
    'related-content': { showRelatedItems: boolean };
    'article-plain-content'?: { isMediaFullWidth?: boolean };
    'article-page-header'?: { showBottomBorder?: boolean };
  };
  'resource-details': {
    /**
     * Both viewers need an alignment; a build that sets document alone does not compile.
     */
    align: Record<'document' | 'document-viewer', 'left' | 'center'>;
    intro: { durationTitle: MessageKey };
    /**
     * The whole record may be absent, but once given it must hold a number for portrait and for
     * landscape.
     */
    screenHorizontalPadding?: Record<'portrait' | 'landscape', number>;
  };
  'lesson-details': {
    showBrandData: boolean;
    showModulesSeparator: boolean;
    dashedBorderUnitInProgress: boolean;
    moduleLinkColor: ColorName;
    hideMainGradient: boolean;
    /**
     * Left out, this is undefined rather than 'default', so the reader has to choose the badge
     * look.
     */
    lockedBadgeType?: LockedBadgeType;
    cardMetadataColorName?: ColorName;
  };
  'events-list': { title: MessageKey; showSectionSeparator: boolean; archivedChipColor?: ColorValue };
  'event-details': { 'event-details-content': { aboutSectionTitle: MessageKey }; bookmarkColorType?: FlagColorType };
  'our-story'?: { pageTitle?: MessageKey };
  clienteling?: { title?: MessageKey; listingTitle?: MessageKey; categoryBackgroundColor?: ColorValue };
  'social-assets-details'?: { alternativeMediaTitleKey?: MessageKey };
  microlearning?: { inBaseColor?: boolean; progressBarActiveColor?: ColorValue };
};
