import type { TypedDocumentNode } from '@apollo/client';
import { type BlogFiltersInput, Bundle, type Maybe, type SortingInput, VideoTarget } from '@/platform/api/generated/schema';
import {
  type FacetDataFragment,
  FacetsBadgesDocument,
  FacetsBlogsDocument,
  FacetsBookmarksDocument,
  FacetsClientelingAssetsDocument,
  FacetsEventsDocument,
  FacetsLeadershipListDocument,
  FacetsLessonsDocument,
  FacetsProductsDocument,
  FacetsResourcesDocument,
  FacetsRsmDocument,
  FacetsSearchDocument,
  LeadershipListDocument,
  PageBadgesDocument,
  PageBlogsDocument,
  PageBookmarksDocument,
  PageClientelingAssetsDocument,
  PageEventsDocument,
  PageLessonsDocument,
  PageProductsDocument,
  PageResourcesDocument,
  PageRsmDocument,
  PageSearchDocument,
  ZaqListDocument,
} from '@/platform/api/operations';
import {
  sortingArrangement,
  sortingAtoZ,
  sortingDate,
  sortingFeatured,
  sortingLastAdded,
  sortingNewest,
  sortingPreviouslyAdded,
  sortingRelevant,
  sortingZtoA,
} from './sorting';
import { platformConfigStore } from '@/platform/config/store';
import { BFF_FACET, FilterId, FilterItems, type SelectedFacets } from '@/platform/constants/filters';
import type { MessageKey } from '@/platform/translations/messages';

/** What all lists know of their items */
export type ListItem = { id: string; uuid?: string | null; progress?: number | null; status?: string | null };

export type PageVariables = {
  filters?: object;
  sorting?: SortingInput;
  facets?: SelectedFacets;
  page: { offset: number; limit: number };
};

type Meta = { offset: number; limit: number; total: number };
type Page<Item> = { items?: readonly Item[] | null; facets: Maybe<readonly FacetDataFragment[]>; meta: Maybe<Meta> };
/** Each document names its own variables, so callers hand them over unchecked. */
type ListDocument<Item> = TypedDocumentNode<{ nextPage: Maybe<Page<Item>> }, never>;

export type SortItem = { titleKey: MessageKey; sorting: SortingInput };

export type Listing = {
  page: ListDocument<ListItem>;
  /** Query that counts what a choice of filters would show */
  facets?: ListDocument<{ date: Maybe<{ start: Maybe<string> }> }>;
  /** Facet whose values are the list's category chips */
  categoryField?: string;
  /** Facet that is never offered */
  hiddenField?: string;
  /** Order that the list begins with */
  sorting?: SortingInput;
  sortItems?: SortItem[];
  /** Facets that hold whatever is chosen */
  fixedFacets?: SelectedFacets;
  fixedFilters?: BlogFiltersInput;
  hasLiveProgress?: boolean;
  /** Whether the device can show the list without internet */
  isOfflineAvailable?: boolean;
};

const { applicationType, platformConstants } = platformConfigStore;
const { isMonobrand, isZaqBrand } = applicationType;
const startSorting = platformConstants['filter-data']?.['default-sorting'];
const configured = platformConstants.filter['sort-button']?.['sorting-items'];

const toSortItems = (items?: readonly { title: MessageKey; sorting: SortingInput }[]): SortItem[] =>
  (items ?? []).map(({ title, sorting }) => ({ titleKey: title, sorting }));

const featuredFirst = isMonobrand ? sortingArrangement : sortingFeatured;
const featured: SortItem = { titleKey: 'common.sortingBy.featured', sorting: featuredFirst };
const newest: SortItem = { titleKey: 'common.sortingBy.newest', sorting: sortingNewest };
const alphabetical: SortItem[] = [
  { titleKey: 'common.sortingBy.alphabetical', sorting: sortingAtoZ },
  { titleKey: 'common.sortingBy.alphabeticalReverse', sorting: sortingZtoA },
];
const articleSorts = toSortItems(configured?.trends);

const blogs = { page: PageBlogsDocument, facets: FacetsBlogsDocument };
const resources = { page: PageResourcesDocument, facets: FacetsResourcesDocument };
const lessons = { page: PageLessonsDocument, facets: FacetsLessonsDocument, hasLiveProgress: true };
const videos: Listing = {
  ...blogs,
  sorting: featuredFirst,
  sortItems: [featured, ...alphabetical],
  fixedFacets: { [FilterItems.Type]: [Bundle.Video.toLowerCase()] },
  fixedFilters: { target: VideoTarget.Video },
};
const curated = { page: ZaqListDocument, sorting: sortingRelevant, sortItems: [newest, ...alphabetical] };

/** What sets one kind of list apart from another; a new kind is a new row. */
export const listings: Record<FilterId, Listing> = {
  [FilterId.Search]: {
    page: PageSearchDocument,
    facets: FacetsSearchDocument,
    categoryField: FilterItems.Type,
    sorting: sortingRelevant,
    sortItems: [{ titleKey: 'common.sortingBy.mostRelevant', sorting: sortingRelevant }, newest, ...alphabetical],
    hasLiveProgress: true,
  },
  [FilterId.ArticleCategories]: {
    ...blogs,
    categoryField: FilterItems.Type,
    sorting: startSorting?.trends,
    sortItems: articleSorts,
    fixedFilters: isMonobrand ? { target: VideoTarget.News } : undefined,
  },
  [FilterId.RetailOperationsArticles]: { ...blogs, sorting: sortingNewest, sortItems: articleSorts },
  [FilterId.RetailOperationsVideos]: { ...blogs, sorting: sortingNewest, sortItems: articleSorts },
  [FilterId.RetailOperationsResources]: { ...resources, sorting: {} },
  [FilterId.RetailOperationsRsm]: {
    page: PageRsmDocument,
    facets: FacetsRsmDocument,
    sorting: sortingNewest,
    sortItems: articleSorts,
  },
  [FilterId.RetailOperationsLessons]: { ...lessons, sorting: sortingNewest, sortItems: articleSorts },
  [FilterId.ProductCategories]: {
    page: PageProductsDocument,
    facets: FacetsProductsDocument,
    categoryField: FilterItems.ProductCategory,
    sorting: startSorting?.['product-categories'],
    sortItems: toSortItems(configured?.['product-categories']),
  },
  [FilterId.Lessons]: { ...lessons, sorting: featuredFirst, sortItems: [featured, ...alphabetical] },
  [FilterId.BrandResources]: {
    ...resources,
    categoryField: FilterItems.ResourceCategory,
    hiddenField: FilterItems.Brand,
    sorting: sortingAtoZ,
  },
  [FilterId.Bookmarks]: {
    page: PageBookmarksDocument,
    facets: FacetsBookmarksDocument,
    categoryField: FilterItems.Type,
    sorting: sortingLastAdded,
    sortItems: [
      { titleKey: 'library.sorting.lastAdded', sorting: sortingLastAdded },
      { titleKey: 'library.sorting.firstAdded', sorting: sortingPreviouslyAdded },
    ],
    hasLiveProgress: true,
    isOfflineAvailable: true,
  },
  [FilterId.EventCategories]: {
    page: PageEventsDocument,
    facets: FacetsEventsDocument,
    categoryField: BFF_FACET,
    sorting: sortingDate,
  },
  [FilterId.Badges]: {
    page: PageBadgesDocument,
    facets: FacetsBadgesDocument,
    categoryField: !isMonobrand || isZaqBrand ? FilterItems.Brand : undefined,
    sorting: {},
  },
  [FilterId.Videos]: videos,
  [FilterId.VideoCategories]: videos,
  [FilterId.Resources]: {
    ...resources,
    categoryField: FilterItems.ResourceCategory,
    sorting: isMonobrand ? sortingArrangement : sortingAtoZ,
    sortItems: isMonobrand ? [featured, ...alphabetical] : alphabetical,
  },
  [FilterId.ClientelingAssets]: {
    page: PageClientelingAssetsDocument,
    facets: FacetsClientelingAssetsDocument,
    categoryField: 'clientelingCategory',
    sorting: featuredFirst,
  },
  [FilterId.Trends]: {
    ...blogs,
    categoryField: FilterItems.Type,
    sorting: startSorting?.trends,
    sortItems: articleSorts,
    fixedFilters: { target: VideoTarget.Trends },
  },
  [FilterId.Consumers]: curated,
  [FilterId.SellingTips]: curated,
  [FilterId.Leadership]: {
    page: LeadershipListDocument,
    facets: FacetsLeadershipListDocument,
    sorting: sortingNewest,
    sortItems: [newest, ...alphabetical],
  },
};
