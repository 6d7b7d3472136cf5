/** The backend's status facet. */
export const BFF_FACET = 'BFF_FACET';
export const COLLECTIONS_FACET = 'collection';

/** The facet fields of listings. */
export const FilterItems = {
  Brand: 'brand',
  ConsumerConcern: 'consumerConcern',
  Formulation: 'formulation',
  PreferredIngredient: 'preferredIngredient',
  BathbodyType: 'bathbodyType',
  BrashAndTools: 'brushesTools',
  FragranceFamily: 'fragranceFamily',
  FragranceType: 'fragranceType',
  HairCare: 'haircareType',
  HomeType: 'homeType',
  MakeupType: 'makeupType',
  BrushesAndTools: 'brushesTools',
  Coverage: 'coverage',
  Collection: COLLECTIONS_FACET,
  Finish: 'finish',
  Skintype: 'skintype',
  WearTime: 'wearTime',
  SkincareType: 'skincareType',
  LessonCategory: 'lessonCategory',
  Duration: 'duration',
  Type: 'bundle',
  Status: BFF_FACET,
  Topics: 'topics',
  MaterialType: 'resourceMaterials',
  VideoCategory: 'videoCategory',
  ProductCategory: 'productCategory',
  ResourceCategory: 'resourceCategory',
} as const;
export type FilterItems = (typeof FilterItems)[keyof typeof FilterItems];

/** Values of the status facet for lessons. */
export const StatusFilterOption = { NotStarted: 'excludeAll', InProgress: 'inProgress', Completed: 'completed' } as const;
export type StatusFilterOption = (typeof StatusFilterOption)[keyof typeof StatusFilterOption];

/** The calendar filter's choices and the keys of their labels. */
export const PERIOD_OPTIONS = {
  ALL_TIME: 'common.filters.calendar.all',
  DAY: 'common.filters.calendar.day',
  WEEK: 'common.filters.calendar.week',
  MONTH: 'common.filters.calendar.month',
} as const;
export type PeriodOption = (typeof PERIOD_OPTIONS)[keyof typeof PERIOD_OPTIONS];

export const CommunityFilters = {
  All: 'pages.socialFeed.filters.all',
  Region: 'pages.socialFeed.filters.myRegion',
  Market: 'pages.socialFeed.filters.myMarket',
  Following: 'pages.socialFeed.filters.following',
} as const;
export type CommunityFilters = (typeof CommunityFilters)[keyof typeof CommunityFilters];

export const FILTERS_OPTIONS = [
  { id: '0', name: CommunityFilters.All },
  { id: '1', name: CommunityFilters.Following },
  { id: '2', name: CommunityFilters.Region },
  { id: '3', name: CommunityFilters.Market },
];
export const DEFAULT_OPTION = FILTERS_OPTIONS[0]!;

export const FOLLOWERS_TABS = { FOLLOWERS: 'followers', FOLLOWING: 'following' } as const;

/** The kinds of lists that can be filtered. */
export const FilterId = {
  Search: 'search',
  ArticleCategories: 'article-categories',
  RetailOperationsArticles: 'retail-operations-articles',
  RetailOperationsVideos: 'retail-operations-videos',
  RetailOperationsResources: 'retail-operations-resources',
  RetailOperationsRsm: 'retail-operations-rsm',
  RetailOperationsLessons: 'retail-operations-lessons',
  ProductCategories: 'product-categories',
  Lessons: 'lessons',
  BrandResources: 'brand-resources',
  Bookmarks: 'bookmarks',
  EventCategories: 'event-categories',
  Badges: 'badges',
  Videos: 'videos',
  Resources: 'resources',
  ClientelingAssets: 'clienteling-assets',
  Trends: 'trends',
  VideoCategories: 'video-categories',
  Consumers: 'consumers',
  SellingTips: 'selling-tips',
  Leadership: 'leadership',
} as const;
export type FilterId = (typeof FilterId)[keyof typeof FilterId];

/** The chosen ids by facet field. */
export type SelectedFacets = Partial<Record<string, string[]>>;

/** The product listing's facet key for each type of product tag */
export const productTypeToFacet: Record<string, string> = {
  BathAndBodyType: 'bathbodyType',
  FragranceFamily: 'fragranceFamily',
  FragranceType: 'fragranceType',
  FragranceFlavor: 'fragranceFlavor',
  HaircareType: 'haircareType',
  HairType: 'hairtype',
  HomeType: 'homeType',
  SkincareType: 'skincareType',
  SkinType: 'skintype',
  ConsumerConcern: 'consumerConcern',
  ProductCategory: 'productCategory',
  Collection: 'collection',
  Brand: 'brand',
  PreferredIngredient: 'preferredIngredient',
  WearTime: 'wearTime',
  MakeupType: 'makeupType',
  SkinTone: 'skintone',
  Finish: 'finish',
  Coverage: 'coverage',
  Formulation: 'formulation',
  BrushesAndTools: 'brushesTools',
  FreeOf: 'freeOf',
  Usage: 'usage',
};
