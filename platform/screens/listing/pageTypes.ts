/*
 * Maps page types to the fixed parts of their lists: the filter, the title and its colour, the
 * test id, the text for an empty list and the facets that a route may choose. Some titles come
 * from the brand's configuration, some with a translation key to fall back on, and the rest are
 * keys outright. toListing looks a page type up here and lets what the route names itself win. A
 * page type without an entry is allowed, but its route must then bring its own title and filter.
 */
import { PageType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import { FilterId, FilterItems } from '@/platform/constants/filters';

/**
 * The filter, test id and title are required. An optional field left out reaches the list as
 * undefined, so the list component's own default applies.
 */
type ListingPage = {
  filterId: FilterId;
  testID: string;
  title: string;
  titleColor?: ColorName;
  emptyText?: string;
  showSort?: boolean;
  refreshEnabled?: boolean;
  /** Facet that a route's `brandId` chooses; the next does so for its `typeId` */
  brandField?: string;
  /**
   * With VideoListing and a typeId of '7', toFacets gives the VideoCategory facet the value ['7'].
   * Without this field a route's typeId has no effect on the facets.
   */
  typeField?: string;
};

/**
 * Read once while the module loads, so the configuration must be in the store before the first
 * import. The titles below are copied then and don't follow later changes.
 */
const { platformConstants, platformStyles } = platformConfigStore;
/**
 * Shared by the entries whose lists can be narrowed to a brand. For the others toFacets drops the
 * route's brandId.
 */
const brandField = FilterItems.Brand;

/** What sets the lists of each page type apart */
export const listingPages: Partial<Record<PageType, ListingPage>> = {
  [PageType.LessonListing]: {
    filterId: FilterId.Lessons,
    title: platformConstants['lessons-list'].heroTitle,
    titleColor: 'primaryWhite',
    testID: 'lessons',
    emptyText: 'pages.lessons.noData',
    refreshEnabled: true,
    brandField,
    typeField: FilterItems.LessonCategory,
  },
  [PageType.VideoListing]: {
    filterId: FilterId.VideoCategories,
    title: platformConstants['video-list'].title,
    titleColor: 'primaryBlack',
    testID: 'videos',
    emptyText: 'pages.videosList.noData',
    refreshEnabled: true,
    typeField: FilterItems.VideoCategory,
  },
  [PageType.ResourceListing]: {
    filterId: FilterId.Resources,
    title: platformConstants['resource-list'].title,
    titleColor: 'primaryWhite',
    testID: 'resources',
    emptyText: 'pages.resourcesList.noData',
    refreshEnabled: true,
    typeField: FilterItems.Topics,
  },
  [PageType.ArticleListing]: {
    filterId: FilterId.ArticleCategories,
    title: platformConstants['articles-list'].title,
    titleColor: 'primaryWhite',
    testID: 'articles',
    brandField,
  },
  [PageType.TrendsListing]: {
    filterId: FilterId.Trends,
    title: platformConstants['trends-list']?.heroTitle ?? 'pages.trendsLanding.title',
    titleColor: 'primaryWhite',
    testID: 'trends',
    emptyText: 'pages.resourcesList.noData',
  },
  [PageType.ClientelingListing]: {
    filterId: FilterId.ClientelingAssets,
    title: platformConstants.clienteling?.listingTitle ?? 'pages.socialAssets.title',
    titleColor: 'primaryWhite',
    testID: 'clienteling-assets',
    emptyText: 'pages.clienteling.noData',
    showSort: false,
  },
  [PageType.ProductListing]: {
    filterId: FilterId.ProductCategories,
    title: platformConstants['product-list'].title,
    titleColor: platformStyles['product-list'].heroTitleColor,
    testID: 'products',
    emptyText: 'pages.productsList.noData',
    refreshEnabled: true,
  },
  [PageType.Consumer]: { filterId: FilterId.Consumers, title: 'navigation.items.consumers', testID: 'consumers' },
  [PageType.SellingTips]: { filterId: FilterId.SellingTips, title: 'navigation.items.sellingtips', testID: 'selling-tips' },
  [PageType.Leadership]: {
    filterId: FilterId.Leadership,
    title: platformConstants.leadership?.title ?? 'navigation.items.leadership',
    titleColor: 'primaryWhite',
    testID: 'leadership',
  },
};
