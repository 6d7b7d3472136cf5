/*
 * Sets how lists, filters, search and landing pages behave in this build. The ways of sorting are
 * defined once at the top and used twice, as choices in the sort button and as the default of a
 * list. That keeps the default among the choices on offer. Titles are translation keys, while the
 * sorting itself uses the enums of the backend's schema.
 */
import { SortBy, SortOrder } from '@/platform/api/generated/schema';
import type { ListingConstants } from '@/platform/config/types/constants/listings';
import { tabs } from '@/platform/constants/routes';
import { colors } from '@/app/brand/colors';

/**
 * as const keeps the exact literals and enum members instead of widening the title to any string.
 * A change to sorting here alters both the choice and the default for product categories.
 */
const featured = { title: 'common.sortingBy.featured', sorting: { by: SortBy.Featured, dir: SortOrder.Desc } } as const;
/**
 * Most recently created first; plays the same double part for trends.
 */
const newest = { title: 'common.sortingBy.newest', sorting: { by: SortBy.Created, dir: SortOrder.Desc } } as const;
/**
 * Two choices on the same field that differ only in direction, kept in one list so that both sort
 * menus spread them in the same order.
 */
const alphabetical = [
  { title: 'common.sortingBy.alphabetical', sorting: { by: SortBy.Title, dir: SortOrder.Asc } },
  { title: 'common.sortingBy.alphabeticalReverse', sorting: { by: SortBy.Title, dir: SortOrder.Desc } },
] as const;

/**
 * The sort menu for product categories reads featured, A to Z, Z to A, and the one for trends
 * starts with newest instead. A list that gets a new default under filter-data should also find it
 * among its sorting-items. Under collections only product categories and lessons are switched on;
 * hideTextDecorationLine there is a setting, not a further collection. The gradient of the lessons
 * for you runs from tag3 to primary4 at opacity 0, so it fades out.
 */
export const listings = {
  filter: {
    'filter-counter': { 'show-clear-button': true },
    'filter-tags': { 'show-clear-button': true, 'applied-filters': { 'show-clear-button': false } },
    'sort-button': {
      'sorting-items': { 'product-categories': [featured, ...alphabetical], trends: [newest, ...alphabetical] },
    },
    categories: {
      'event-categories': {
        all: 'facets.userEvents.all',
        registered: 'facets.userEvents.registered',
        recorded: 'facets.userEvents.recorded',
      },
    },
    'period-button': { label: 'common.filters.calendar.all' },
    collections: {
      search: false,
      'article-categories': false,
      'product-categories': true,
      lessons: true,
      'brand-resources': false,
      bookmarks: false,
      'event-categories': false,
      badges: false,
      hideTextDecorationLine: true,
    },
    'form-header': { titleText: 'common.filters.title' },
    titleText: 'common.filters.collections',
    facet: { hideTextDecorationLine: true, showMoreLabel: 'actions.showMore' },
  },
  'filter-data': { 'default-sorting': { 'product-categories': featured.sorting, trends: newest.sorting } },
  'filter-screen': { 'form-footer': { showCounter: false } },
  period: {
    accordionTitle: 'common.filters.calendar.optionsTitle',
    calendar: { markedDay: { color: colors.accent1, textColor: colors.primaryWhite } },
  },
  search: {
    'search-results': {
      'card-inverted-colors': false,
      'status-bar-type': 'black-gradient',
      statusBarWithGradient: true,
      showHeaderSeparator: false,
    },
    link: { arrowColor: colors.primaryBlack },
    bar: { inputTextColor: colors.secondary2 },
  },
  landing: { productListingTabName: tabs.PRODUCTS_TAB, facetName: 'productCategory' },
  lessons: {
    showTabs: true,
    keepLearningInverted: false,
    keepLearningTitle: 'pages.lessonsLanding.sections.topFilters.carousel.title',
    'lessons-for-you': { forYouGradientColors: [colors.tag3, colors.opacity(colors.primary4, 0)], showHeading: true },
    'awesome-card': { showTitle: true },
  },
  'lessons-list': { heroTitle: 'pages.lessonsList.title' },
  'video-list': { title: 'pages.videosList.title' },
  'articles-list': { title: 'pages.articleList.title' },
  'product-list': { title: 'pages.productsList.title' },
  'resource-list': { title: 'pages.resourcesList.title.tamsel' },
  leadership: { title: 'navigation.items.leadership' },
  'common-blogs-landing': { viewAllButtonType: 'link', headerColor: colors.primaryBlack },
  'looking-tile': { goButton: 'ArrowGo' },
  'clear-all-button': { linkColor: 'accent1' },
} satisfies ListingConstants;
