/*
 * Describes how a build sets up filters, sorting, search and the listing screens. Sort options are
 * tied to the API's own field and direction types, so a chosen option can be sent as it stands.
 * Labels are message keys, and several optional objects carry nothing but small style changes.
 */
import type { SortBy, SortOrder } from '@/platform/api/generated/schema';
import type { ColorName } from '@/platform/config/types/palette';
import type { ColorValue, IconName, MessageKey, StatusBarType } from './values';

/**
 * Field and direction travel together, so a default sorting can't name a field without a
 * direction.
 */
type Sorting = { by: SortBy; dir: SortOrder };

/**
 * Joins a visible label to the sorting it stands for; the sort button's lists are made of these.
 */
type SortingItem = { title: MessageKey; sorting: Sorting };

/**
 * Reused at three places in the filter settings. In filter-tags it applies once to the tags
 * themselves and once to applied-filters, and the two flags are independent.
 */
type ClearButton = { 'show-clear-button': boolean };

/** Filters, search, listings and landings */
export type ListingConstants = {
  /**
   * In collections, hideTextDecorationLine shares one object with the filter ids, so a setting
   * added there must also be boolean or undefined to fit the index signature.
   */
  filter: {
    'filter-counter': ClearButton;
    'filter-tags': ClearButton & { 'applied-filters': ClearButton };
    'sort-button': { 'sorting-items': Record<'product-categories' | 'trends', SortingItem[]> };
    categories: {
      'event-categories': Record<'all' | 'registered' | 'recorded', MessageKey>;
      /**
       * Both labels are optional within an optional object, so a lookup needs two steps of
       * optional access.
       */
      facetsLabels?: { virtualEventsTranslationKey?: MessageKey; inPersonEventsTranslationKey?: MessageKey };
    };
    'period-button': { label: MessageKey };
    /** Filter ids that offer the collections facet, and the look of its show-more link */
    collections: { hideTextDecorationLine?: boolean; [filterId: string]: boolean | undefined };
    'form-header': { titleText: MessageKey };
    titleText: MessageKey;
    facet: { hideTextDecorationLine: boolean; showMoreLabel: MessageKey; showMoreColor?: ColorName };
  };
  'filter-data': { 'default-sorting': Record<'product-categories' | 'trends', Sorting> };
  'filter-screen': { 'form-footer': { showCounter: boolean } };
  period: { accordionTitle: MessageKey; calendar: { markedDay: { color: ColorValue; textColor: ColorValue } } };
  search: {
    'search-results': {
      'card-inverted-colors': boolean;
      'status-bar-type': StatusBarType;
      statusBarWithGradient: boolean;
      showHeaderSeparator: boolean;
    };
    link?: { arrowColor?: ColorValue };
    bar?: { inputTextColor?: ColorValue };
  };
  landing: {
    productListingTabName: string;
    facetName: string;
    filterId?: string;
    /**
     * The keys are open strings, and a lookup gives boolean or undefined; a missing key must not
     * be taken for an error.
     */
    secondaryHeader?: Partial<Record<string, boolean>>;
    'lessons-section'?: { withArrow?: boolean };
  };
  /**
   * forYouGradientColors is a tuple of exactly two colours, so a single colour or a list of three
   * does not compile.
   */
  lessons: {
    showTabs: boolean;
    keepLearningInverted: boolean;
    keepLearningTitle: MessageKey;
    'lessons-for-you': { forYouGradientColors: [ColorValue, ColorValue]; showHeading: boolean };
    'awesome-card'?: { showTitle?: boolean };
  };
  'lessons-list': { heroTitle: MessageKey };
  'video-list': { title: MessageKey };
  'articles-list': { title: MessageKey };
  'product-list': { title: MessageKey };
  'resource-list': { title: MessageKey };
  leadership?: { title?: MessageKey };
  'common-listing'?: { invertedColors?: boolean };
  'common-blogs-landing': { viewAllButtonType: 'link' | 'button'; headerColor?: ColorValue };
  'videos-carousel'?: { withArrow?: boolean };
  trends?: { viewAllButton?: MessageKey };
  'trends-list'?: { heroTitle?: MessageKey };
  'looking-tile': { goButton?: IconName };
  'clear-all-button': { linkColor?: ColorName };
};
