/*
 * Sets how the detail pages for products, articles, resources, lessons and events are laid out in
 * this build, along with the titles of some of their sections. The texts are translation keys.
 */
import type { ContentConstants } from '@/platform/config/types/constants/content';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { colors } from '@/app/brand/colors';

/**
 * The number of highlight columns is worked out once, when the module loads: 3 on a tablet,
 * otherwise 2. Colours are given by name for moduleLinkColor but by value for archivedChipColor,
 * as the type of each entry demands. The top-level names must not occur in the other constants
 * files, since merging would replace the whole block.
 */
export const content = {
  library: { 'no-bookmarks': { subTitleKey: 'library.listing.noResults.suggestion' } },
  product: {
    highlights: { portraitColumnsNumber: IS_TABLET_SCREEN ? 3 : 2 },
    'how-it-helps-section': { sectionHeaderTitle: 'pages.productDetails.sectionNames.howItHelps' },
    faq: { resourcesAccordionTitle: 'pages.productDetails.sections.howToDemo.accordion.additionalResources.title' },
    'footnotes-section': { showSeparator: true },
  },
  'article-details': { floatingHeader: { showPoints: true }, 'related-content': { showRelatedItems: true } },
  'resource-details': {
    align: { document: 'left', 'document-viewer': 'left' },
    intro: { durationTitle: 'pages.resources.details.duration' },
  },
  'lesson-details': {
    showBrandData: true,
    showModulesSeparator: false,
    dashedBorderUnitInProgress: false,
    moduleLinkColor: 'primaryWhite',
    hideMainGradient: true,
  },
  'events-list': { title: 'pages.events.title', showSectionSeparator: false, archivedChipColor: colors.accent1 },
  'event-details': {
    'event-details-content': { aboutSectionTitle: 'pages.eventDetails.sections.aboutThisEvent' },
    bookmarkColorType: 'secondaryColor',
  },
} satisfies ContentConstants;
