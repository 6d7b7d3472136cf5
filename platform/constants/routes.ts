import { omit } from 'es-toolkit/object';
import { itemRoutes } from './itemPages';

/** Every route name of the app, once. Some tables below give HOME and LOGIN_PASSWORD a name of their own. */
const names = {
  HOME: 'Home',
  LOGIN_PASSWORD: 'LoginPassword',
  LESSONS_LANDING: 'Lessons screen',
  LESSONS: 'Lessons screen',
  SOCIAL_FEED: 'Social feed',
  SOCIAL_FEED_BY_TAG: 'Social feed by tag',
  FILTER: 'Filter',
  PERIOD: 'Period',
  LOGIN: 'Login',
  LOGIN_EMAIL: 'Login Email',
  REGISTRATION: 'Registration',
  UPDATE_PASSWORD: 'Update password',
  SELECT_DOOR: 'SelectDoor',
  DASHBOARD: 'Dashboard',
  BRANDS: 'Brands overlay',
  CONSUMERS: 'Consumers overlay',
  SELLING_TIPS: 'SellingTips overlay',
  MORE: 'More overlay',
  SEARCH: 'Search overlay',
  SEARCH_RESULTS: 'Search results',
  VIDEO_PLAYER: 'Video player',
  OFFLINE_VIDEO_PLAYER: 'Offline video player',
  AUTH_ERROR: 'Auth error',
  WEB_VIEW: 'Web view',
  EMAIL_CONFIRMATION: 'Email confirmation',
  TECHNICAL_INFO: 'Technical info',
  ACHIEVEMENT_DETAILS: 'Achievement details',
  PDF_SIMPLE_VIEW: 'PDF simple view',
  PROGRESS_SYNC: 'Progress sync',
  MICROLEARNING: 'Microlearning',
  VIDEOS_LANDING: 'Videos landing',
  VIDEOS_LIST: 'Videos listing',
  RESOURCES_LISTING: 'Resources listing',
  RESOURCES_LANDING: 'Resources landing',
  LISTING: 'Listing',
  SUBLISTING: 'Sublisting',
  LANDING: 'Landing',
  COLLECTION_LISTING: 'Collection listing',
  CREATE_POST: 'Create post',
  POST_DETAILS: 'Post details',
  CERTIFICATES: 'Certificates',
  FOLLOWER_LIST: 'Follower list',
  PROFILE: 'Profile',
  EDIT_PROFILE: 'Edit Profile',
  MY_BADGES: 'My badges',
  SETTINGS: 'Settings',
  LEADERBOARD: 'Leaderboard',
  ALL_RANKS: 'All Ranks',
  SOCIAL: 'Social',
  BRANDS_TAB: 'Brands',
  LESSONS_TAB: 'Lessons',
  MORE_TAB: 'More',
  PRODUCTS_TAB: 'Products',
  VIDEOS_TAB: 'Videos',
  RESOURCES: 'Resources',
  CONSUMERS_TAB: 'Consumers',
  SELLING_TIPS_TAB: 'Selling Tips',
  SOCIAL_POSTS_MODAL: 'Social Posts Modal',
  PRODUCTS: 'Products list',
  PRODUCT_LANDING: 'Product landing',
  NEWS_TRENDS: 'News & trends',
  LESSONS_LIST: 'Lessons List',
  ARTICLES: 'Articles List',
  BRAND_PAGE: 'Brand',
  EVENTS: 'Events',
  RETAIL_OPERATIONS: 'Retail Operations',
  MY_LIBRARY: 'My Library',
  MY_LIBRARY_LANDING: 'My Library Landing',
  TRENDS: 'Trends list',
  TRENDS_LANDING: 'Trends landing',
  OUR_STORY: 'Our Story',
  SOCIAL_ASSETS: 'Social assets',
  SOCIAL_ASSETS_LIST: 'Social assets list',
  NOTIFICATIONS: 'Notifications',
  SURVEYS: 'Surveys',
  LANGUAGE: 'Language',
  DEV_SETTINGS: 'DEV Settings',
  DEV_OFFLINE: 'Dev offline',
  DEV_LOGS: 'Dev logs',
  DEV_ERROR: 'Dev error',
  LEADERSHIP: 'Leadership',
  LEADERSHIP_LIST: 'Leadership list',
  CONSUMER_LIST: 'Consumer List',
  SELLING_TIPS_LIST: 'Selling Tips List',
  TAC: 'T&C',
  PRIVACY_POLICY: 'Privacy Policy',
  ...itemRoutes,
} as const;

function pick<Key extends keyof typeof names>(...keys: Key[]) {
  return Object.fromEntries(keys.map((key) => [key, names[key]])) as Pick<typeof names, Key>;
}

/** Profile screens that several stacks share */
export const commonProfileRoutes = pick('PROFILE', 'EDIT_PROFILE', 'FOLLOWER_LIST', 'MY_BADGES', 'CERTIFICATES', 'SETTINGS', 'LEADERBOARD');

/** Detail screens that several stacks share */
export const commonDetailsRoutes = omit(itemRoutes, ['SOCIAL_ASSETS_DETAILS']);

export type DetailsPageName = keyof typeof commonDetailsRoutes;
export type DetailsRoute = (typeof commonDetailsRoutes)[DetailsPageName];

/** The root stack */
export const routes = pick(
  'HOME',
  'LESSONS_LANDING',
  'SOCIAL_FEED',
  'FILTER',
  'PERIOD',
  'LOGIN',
  'LOGIN_PASSWORD',
  'REGISTRATION',
  'UPDATE_PASSWORD',
  'SELECT_DOOR',
  'DASHBOARD',
  'BRANDS',
  'CONSUMERS',
  'SELLING_TIPS',
  'MORE',
  'SEARCH',
  'VIDEO_PLAYER',
  'OFFLINE_VIDEO_PLAYER',
  'AUTH_ERROR',
  'WEB_VIEW',
  'EMAIL_CONFIRMATION',
  'TECHNICAL_INFO',
  'ACHIEVEMENT_DETAILS',
  'PDF_SIMPLE_VIEW',
  'PROGRESS_SYNC',
  'VIDEOS_LANDING',
  'VIDEOS_LIST',
  'RESOURCES_LISTING',
  'LISTING',
  'SUBLISTING',
  'LANDING',
  'COLLECTION_LISTING',
  'CREATE_POST',
  'POST_DETAILS',
  'CERTIFICATES',
  'FOLLOWER_LIST',
  'MICROLEARNING',
);

/** What opens above a page. A toast would lie on its buttons, and a press on that would end what somebody is in the middle of. */
export const busyPages: readonly string[] = [
  routes.WEB_VIEW,
  routes.MICROLEARNING,
  routes.VIDEO_PLAYER,
  routes.OFFLINE_VIDEO_PLAYER,
  routes.PDF_SIMPLE_VIEW,
  routes.FILTER,
  routes.PERIOD,
  // It opens by itself, maybe over one of these.
  routes.PROGRESS_SYNC,
];

/** The bottom tabs */
export const tabs = pick(
  'HOME',
  'SOCIAL',
  'SEARCH_RESULTS',
  'BRANDS_TAB',
  'LESSONS_TAB',
  'MORE_TAB',
  'PRODUCTS_TAB',
  'VIDEOS_TAB',
  'RESOURCES',
  'CONSUMERS_TAB',
  'SELLING_TIPS_TAB',
);

export const brandsRoutes = pick(
  'BRANDS',
  'PRODUCTS',
  'SPP',
  'LESSONS_LIST',
  'NEWS_TRENDS',
  'ARTICLE_DETAILS',
  'LESSON_DETAILS',
  'BRAND_PAGE',
  'RESOURCE_DETAILS',
  'ARTICLES',
  'EVENT_DETAILS',
  'VIDEO_DETAILS',
);

export const consumersRoutes = pick('CONSUMER_LIST');

export const sellingTipsRoutes = pick('SELLING_TIPS_LIST');

export const lessonsRoutes = {
  ...pick('LESSONS_LIST', 'LESSONS_LANDING', 'ARTICLES', 'EVENTS', 'COLLECTION_LISTING'),
  ...commonProfileRoutes,
  ...commonDetailsRoutes,
} as const;

export const productsRoutes = {
  ...pick('PRODUCTS', 'PRODUCT_LANDING', 'LESSONS', 'COLLECTION_LISTING'),
  ...commonProfileRoutes,
  ...commonDetailsRoutes,
} as const;

export const learnRoutes = {
  ...pick('BRANDS', 'PRODUCTS', 'LESSONS_LIST', 'LESSONS', 'NEWS_TRENDS', 'BRAND_PAGE', 'ARTICLES', 'EVENTS'),
  ...commonDetailsRoutes,
  ...commonProfileRoutes,
} as const;

export const searchRoutes = pick(
  'SEARCH_RESULTS',
  'SPP',
  'ARTICLE_DETAILS',
  'RESOURCE_DETAILS',
  'LESSON_DETAILS',
  'EVENT_DETAILS',
  'PRODUCTS',
  'VIDEO_DETAILS',
  'EDIT_PROFILE',
  'SETTINGS',
  'MY_BADGES',
  'CERTIFICATES',
  'LEADERBOARD',
);

export const homeRoutes = {
  ...pick(
    'HOME',
    'SOCIAL_POSTS_MODAL',
    'PRODUCTS',
    'NEWS_TRENDS',
    'LESSONS_LANDING',
    'LESSONS_LIST',
    'BRANDS',
    'SPP',
    'ARTICLES',
    'ARTICLE_DETAILS',
    'RESOURCE_DETAILS',
    'LESSON_DETAILS',
    'BRAND_PAGE',
    'EVENTS',
    'EVENT_DETAILS',
    'VIDEOS_LIST',
    'RETAIL_OPERATIONS',
    'MY_LIBRARY',
    'TRENDS',
    'TRENDS_LANDING',
    'OUR_STORY',
    'RESOURCES',
    'SOCIAL_ASSETS',
    'RESOURCES_LANDING',
    'RESOURCES_LISTING',
    'MY_LIBRARY_LANDING',
    'VIDEOS_LANDING',
    'COLLECTION_LISTING',
    'NOTIFICATIONS',
    'POST_DETAILS',
    'EDIT_PROFILE',
    'SETTINGS',
    'MY_BADGES',
    'CERTIFICATES',
    'LEADERBOARD',
    'CREATE_POST',
    'SOCIAL_FEED_BY_TAG',
    'FOLLOWER_LIST',
    'VIDEO_DETAILS',
  ),
  HOME: 'Home screen',
} as const;

export const socialRoutes = pick(
  'SOCIAL_FEED',
  'SOCIAL_FEED_BY_TAG',
  'EDIT_PROFILE',
  'SETTINGS',
  'MY_BADGES',
  'CERTIFICATES',
  'LEADERBOARD',
  'POST_DETAILS',
  'CREATE_POST',
  'FOLLOWER_LIST',
);

export const moreRoutes = {
  ...pick(
    'MORE',
    'TECHNICAL_INFO',
    'EVENTS',
    'RETAIL_OPERATIONS',
    'MY_LIBRARY',
    'MY_LIBRARY_LANDING',
    'LANGUAGE',
    'DEV_SETTINGS',
    'ALL_RANKS',
    'NEWS_TRENDS',
    'PRODUCTS',
    'PRODUCT_LANDING',
    'LESSONS',
    'LESSONS_LIST',
    'ARTICLES',
    'DEV_OFFLINE',
    'DEV_LOGS',
    'DEV_ERROR',
    'OUR_STORY',
    'RESOURCES_LISTING',
    'SOCIAL_ASSETS',
    'SOCIAL_ASSETS_LIST',
    'SOCIAL_ASSETS_DETAILS',
    'NOTIFICATIONS',
    'TRENDS',
    'TRENDS_LANDING',
    'RESOURCES_LANDING',
    'VIDEOS_LIST',
    'VIDEOS_LANDING',
    'COLLECTION_LISTING',
    'SURVEYS',
    'LEADERSHIP',
    'LEADERSHIP_LIST',
    'POST_DETAILS',
    'CREATE_POST',
  ),
  ...commonProfileRoutes,
  ...commonDetailsRoutes,
} as const;

export const loginRoutes = {
  ...pick('LOGIN_EMAIL', 'LOGIN_PASSWORD', 'TAC', 'PRIVACY_POLICY'),
  LOGIN_PASSWORD: 'Login Password',
} as const;

export const videosRoutes = {
  ...pick('VIDEOS_LIST', 'VIDEOS_LANDING', 'VIDEO_DETAILS', 'COLLECTION_LISTING'),
  ...commonProfileRoutes,
} as const;

export const resourcesRoutes = pick('RESOURCES_LISTING', 'RESOURCE_DETAILS');

/**
 * All route names, for code that has no reason to name a stack; new code takes them from here. The tables above say which stack
 * holds what. Later ones rename what earlier ones hold.
 */
export const allRoutes = {
  ...routes,
  ...moreRoutes,
  ...brandsRoutes,
  ...homeRoutes,
  ...lessonsRoutes,
  ...learnRoutes,
  ...productsRoutes,
  ...searchRoutes,
  ...socialRoutes,
  ...videosRoutes,
  ...loginRoutes,
} as const;

/** The root route that pressing a tab opens, where the tab does not simply show its own stack. */
export const NAV_OVERLAYS: Partial<Record<string, RouteName>> = {
  [tabs.BRANDS_TAB]: routes.BRANDS,
  [tabs.SELLING_TIPS_TAB]: routes.SELLING_TIPS,
  [tabs.CONSUMERS_TAB]: routes.CONSUMERS,
};

export type RouteName = (typeof names)[keyof typeof names] | 'Home screen' | 'Login Password';
