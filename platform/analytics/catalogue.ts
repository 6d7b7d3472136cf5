/*
 * Maps routes and page types to what is reported of a screen: its fixed parameters, the message
 * key of its title, and the action and name of its buttons by button id. Most entries are plain
 * values made while the module loads, many of their buttons by three small helpers. Where the
 * configuration chooses a key, the entry has a getter that reads the platform constants at each
 * access. So the module can load before the constants are set, but those keys can be read only
 * afterwards. Listings known by a route and a page type are a single object under both.
 */
import { PageType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { allRoutes, type DetailsRoute, routes } from '@/platform/constants/routes';

/** With this type the profile of somebody else reports its views. */
export const anotherProfileScreenType = 'Another User Profile';

/** A button whose presses are reported */
type ReportedButton = { action: string; sourceNameKey?: MessageKey; sourceName?: string };

/**
 * The type doesn't show which keys are getters. Spreading an entry runs its title getter and keeps
 * the result as a plain value, which no longer follows the platform constants, so hand entries on
 * whole.
 */
export type ScreenAnalyticsEntry = {
  /**
   * A key to translate, not the text itself. Entries such as the article or the login steps have
   * none, so a reader has to cope with undefined.
   */
  screenTitleKey?: MessageKey;
  /**
   * Only the id is required: the developer settings give nothing else, and a lesson's details
   * leave out the type. Ids are strings of digits, and the catalogue's test fails if two separate
   * entries share one. A fixed title stands here rather than in screenTitleKey, as for the social
   * feed.
   */
  screenParams: { screen_id: string; screen_type?: string; screen_title?: string; content_category?: string };
  /**
   * Ids need to be unique within their screen only: 'listing-more' stands on many, and on the
   * surveys it has another name than on the lessons. Partial makes the lookup of an unknown id
   * undefined for the compiler, so callers must check for it.
   */
  buttonIDs?: Partial<Record<string, ReportedButton>>;
};

/**
 * For a press that leads to another screen: opens('actions.login') gives { action: 'new screen',
 * sourceNameKey: 'actions.login' }. Without a key, as for 'article-tag', the entry says only what
 * the press does. The argument is evaluated while the module loads, so a key from the platform
 * constants can't be passed here and needs a getter.
 */
const opens = (sourceNameKey?: MessageKey): ReportedButton => ({ action: 'new screen', sourceNameKey });
/**
 * Also serves 'facet-less' in the filters, which shows fewer values. Both facet buttons report the
 * action 'show more', and only the keys 'actions.showMore' and 'actions.showLess' tell them apart.
 */
const showsMore = (sourceNameKey: MessageKey): ReportedButton => ({ action: 'show more', sourceNameKey });
/**
 * Registering, excluding, joining and the rest share the action 'live event', so the key is what
 * distinguishes them. It is required for that reason.
 */
const concernsEvent = (sourceNameKey: MessageKey): ReportedButton => ({ action: 'live event', sourceNameKey });

/**
 * Stands under the route LESSONS_LIST and the page type LessonListing, so a change here reaches
 * both. Two copies with the same id would fail the test for unique ids, which counts objects.
 */
const lessonsListing: ScreenAnalyticsEntry = {
  screenParams: { screen_id: '362308', screen_type: 'Lessons Listing', content_category: 'Lessons' },
  // A getter, because a plain property would read the constants while the module loads and keep
  // that value, whatever is set later.
  get screenTitleKey() {
    // The section 'lessons-list' has to be there by the time of the read, as there is no fallback.
    // The title is its heroTitle, whereas products and articles use title.
    return platformConfigStore.platformConstants['lessons-list'].heroTitle;
  },
  buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
};

/**
 * Shared by the route VIDEOS_LIST and the page type VideoListing. Its title is the same in every
 * configuration, so a plain key is enough.
 */
const videoListing: ScreenAnalyticsEntry = {
  screenParams: { screen_id: '102219', screen_type: 'Video Listing', content_category: 'Videos' },
  screenTitleKey: 'pages.videosList.title.mobile',
  buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
};

/**
 * Shared by the route SOCIAL_ASSETS_LIST and the page type ClientelingListing. The landing screen
 * SOCIAL_ASSETS has the same title key, so reports differ by id and type, not by title.
 */
const creativeAssetsListing: ScreenAnalyticsEntry = {
  screenParams: { screen_id: '563455', screen_type: 'Creative Assets Listing', content_category: 'Creative Assets' },
  screenTitleKey: 'pages.socialAssets.title',
  buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
};

/**
 * Shared by the route RESOURCES_LISTING and the page type ResourceListing. The resources landing
 * has the same title key but its own id and type.
 */
const resourceListing: ScreenAnalyticsEntry = {
  screenParams: { screen_id: '234294', screen_type: 'Resources Listing', content_category: 'Resources' },
  screenTitleKey: 'pages.resourcesList.title.tamsel',
  buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
};

/**
 * Entered twice below, since allRoutes and routes each have a LOGIN_PASSWORD, and both must report
 * the same screen. The email step has a 'password-continue' too, with the same action and name, so
 * only the screen tells where it was pressed.
 */
const passwordStep: ScreenAnalyticsEntry = {
  screenParams: { screen_id: '186955', screen_type: 'Login Password' },
  buttonIDs: { 'password-continue': opens('actions.login') },
};

/**
 * What the analytics know each screen by: its route, or the page type where one route shows several kinds of list. The backend
 * of the analytics compares these values, so they never change.
 */
export const analyticsStaticData: Record<DetailsRoute, ScreenAnalyticsEntry> & Partial<Record<string, ScreenAnalyticsEntry>> = {
  [allRoutes.REGISTRATION]: {
    screenParams: { screen_id: '118598', screen_type: 'Registration' },
    buttonIDs: { 'submit-sso': opens('pages.registration.submit.userSSO') },
  },
  [allRoutes.LOGIN_EMAIL]: {
    screenParams: { screen_id: '147908', screen_type: 'Login Email' },
    buttonIDs: {
      'login-continue': opens('actions.login'),
      'password-continue': opens('actions.login'),
    },
  },
  [allRoutes.LOGIN_PASSWORD]: passwordStep,
  [routes.LOGIN_PASSWORD]: passwordStep,
  [allRoutes.AUTH_ERROR]: { screenParams: { screen_id: '178069', screen_type: 'Auth Error' } },
  [allRoutes.SELECT_DOOR]: {
    screenParams: { screen_id: '337038', screen_type: 'Select Door' },
    buttonIDs: {
      'submit-door': opens('pages.door.submit'),
      'door-skip': opens('pages.door.skip'),
    },
  },
  [allRoutes.HOME]: {
    screenParams: { screen_id: '225510', screen_type: 'Home', content_category: 'Home' },
    buttonIDs: {
      'hero-link': { action: 'new screen', sourceName: 'banner_details' },
      'lessons-explore': opens('pages.home.sections.lessons.button'),
      'trends-explore': opens('pages.home.sections.articles.button'),
      'section-card-swiper-all': opens('common.lists.viewAll'),
      'videos-explore': {
        action: 'new screen',
        // Written out instead of calling opens, which would need the key while the module loads.
        get sourceNameKey() {
          // Both the home section and its 'my-videos-section' must be set before this is read. The
          // result is a message key, such as 'pages.home.sections.heroVideo.button', and not a
          // text.
          return platformConfigStore.platformConstants.home['my-videos-section'].button;
        },
      },
      'products-explore': opens('pages.brand.tabs.products.exploreMore'),
    },
  },
  [allRoutes.BRANDS]: {
    screenParams: { screen_id: '413353', screen_type: 'Brands', content_category: 'Brands' },
    screenTitleKey: 'navigation.items.brands',
  },
  [allRoutes.LESSONS]: {
    screenParams: { screen_id: '824644', screen_type: 'Lesson Landing', content_category: 'Lessons' },
    screenTitleKey: 'pages.lessonsLanding.title',
    buttonIDs: { 'section-card-swiper-all': opens('common.lists.viewAll') },
  },
  [allRoutes.PRODUCT_LANDING]: {
    screenParams: { screen_id: '323233', screen_type: 'Product Landing', content_category: 'Products' },
    screenTitleKey: 'pages.productsLanding.title',
    buttonIDs: {
      'header-explore-all': opens('pages.productsLanding.button'),
      'explore-all': opens(),
      'view-all': opens('pages.productsLanding.viewAllButton'),
    },
  },
  [allRoutes.PRODUCTS]: {
    screenParams: { screen_id: '939117', screen_type: 'Product Listing', content_category: 'Products' },
    // Only the title depends on the configuration. The id, type and category stay fixed, so
    // reports of this screen remain comparable between builds.
    get screenTitleKey() {
      // Needs the 'product-list' section, without a fallback: a set of constants for tests has to
      // include it.
      return platformConfigStore.platformConstants['product-list'].title;
    },
    buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
  },
  [allRoutes.MORE]: {
    screenParams: { screen_id: '496612', screen_type: 'More', content_category: 'More' },
    screenTitleKey: 'navigation.items.more',
  },
  [allRoutes.ALL_RANKS]: {
    screenParams: { screen_id: '805095', screen_type: 'Ranks', content_category: 'Ranks' },
    screenTitleKey: 'pages.allRanks.title',
    buttonIDs: { 'ranks-all': opens('pages.profile.rank.viewAll') },
  },
  [allRoutes.ARTICLE_DETAILS]: {
    screenParams: { screen_id: '213656', screen_type: 'Article', content_category: 'Articles' },
    buttonIDs: {
      'section-card-swiper-all': opens('common.lists.viewAll'),
      'article-tag': opens(),
      'paragraph-link': { action: 'new screen', sourceName: 'article_details_paragraph_link' },
    },
  },
  [allRoutes.ARTICLES]: {
    screenParams: { screen_id: '195561', screen_type: 'Article Listing', content_category: 'Articles' },
    // Read anew at each access, like the titles of the lessons and products listings, so nobody
    // should keep the key from before the constants were set.
    get screenTitleKey() {
      // Needs 'articles-list' to be set. With the title 'pages.articleList.title' there, that same
      // key is returned.
      return platformConfigStore.platformConstants['articles-list'].title;
    },
    buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
  },
  [allRoutes.ACHIEVEMENT_DETAILS]: { screenParams: { screen_id: '129236', screen_type: 'Badge', content_category: 'Badges' } },
  [allRoutes.BRAND_PAGE]: {
    screenParams: { screen_id: '644452', screen_type: 'BLP', content_category: 'BLP' },
    buttonIDs: {
      'products-explore': opens('pages.brand.tabs.products.exploreMore'),
      'products-more': showsMore('common.lists.loadMore'),
      'focus-all': opens('common.lists.viewAll'),
      'lessons-explore': opens('pages.brand.sections.lessons.explore.lessons'),
      'resources-more': showsMore('common.lists.loadMore'),
      'lessons-more': showsMore('common.lists.loadMore'),
    },
  },
  [allRoutes.RETAIL_OPERATIONS]: {
    screenParams: { screen_id: '132533', screen_type: 'Retail Operations', content_category: 'Retail Operations' },
    buttonIDs: {
      'articles-more': showsMore('common.lists.loadMore'),
      'videos-more': showsMore('common.lists.loadMore'),
    },
  },
  [allRoutes.EVENT_DETAILS]: {
    screenParams: { screen_id: '318568', screen_type: 'Event', content_category: 'Events' },
    buttonIDs: {
      'section-card-swiper-all': opens('common.lists.viewAll'),
      register: concernsEvent('pages.event.actions.register'),
      exclude: concernsEvent('pages.event.actions.exclude'),
      recording: concernsEvent('pages.event.actions.recording'),
      join: concernsEvent('pages.event.actions.join'),
      link: concernsEvent('pages.event.actions.go'),
      'live-event-tag': opens(),
    },
  },
  [allRoutes.EVENTS]: {
    screenParams: { screen_id: '208750', screen_type: 'Events', content_category: 'Events' },
    screenTitleKey: 'pages.events.title',
    buttonIDs: {
      'listing-more': showsMore('common.lists.loadMoreResults'),
      register: concernsEvent('pages.event.actions.register'),
      exclude: concernsEvent('pages.event.actions.exclude'),
      recording: concernsEvent('pages.event.actions.recording'),
      join: concernsEvent('pages.event.actions.join'),
    },
  },
  [allRoutes.FILTER]: {
    screenParams: { screen_id: '210434', screen_type: 'Filters', content_category: 'Filters' },
    screenTitleKey: 'common.filters.title',
    buttonIDs: {
      results: {
        action: 'new screen',
        // The name has to match what the filter's button says, which the configuration decides.
        // The period's 'results' button doesn't follow this setting and keeps
        // 'common.filters.showResults'.
        get sourceNameKey() {
          // With showCounter true the key is 'common.filters.drawer.showResults', with false or
          // nothing 'common.filters.showResults'. The sections 'filter-screen' and 'form-footer'
          // themselves must exist.
          return platformConfigStore.platformConstants['filter-screen']['form-footer'].showCounter
            ? 'common.filters.drawer.showResults'
            : 'common.filters.showResults';
        },
      },
      'facet-more': showsMore('actions.showMore'),
      'facet-less': showsMore('actions.showLess'),
    },
  },
  [allRoutes.LANGUAGE]: {
    screenParams: { screen_id: '154894', screen_type: 'Language', content_category: 'Language' },
    screenTitleKey: 'navigation.items.language',
  },
  [allRoutes.LESSON_DETAILS]: {
    screenParams: { screen_id: '203537', content_category: 'Lessons' },
    buttonIDs: {
      'lesson-launch': { action: 'lesson' },
    },
  },
  [allRoutes.LESSONS_LIST]: lessonsListing,
  [PageType.LessonListing]: lessonsListing,
  [allRoutes.MY_BADGES]: {
    screenParams: { screen_id: '747207', screen_type: 'Badges', content_category: 'Badges' },
    screenTitleKey: 'pages.badgesLanding.title',
    buttonIDs: { more: showsMore('common.lists.loadMore') },
  },
  [allRoutes.MY_LIBRARY]: {
    screenParams: { screen_id: '139078', screen_type: 'Bookmarks', content_category: 'Bookmarks' },
    screenTitleKey: 'pages.library.title',
    buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
  },
  [allRoutes.PROFILE]: {
    screenParams: { screen_id: '614712', screen_type: 'Profile', content_category: 'Profile' },
    screenTitleKey: 'navigation.items.profile',
    buttonIDs: {
      'ranks-all': opens('pages.profile.rank.viewAll'),
      'no-badges-start': opens('pages.profile.noBadgesPlaceholder.action'),
      'recent-badges-all': opens('pages.profile.cards.recentBadges.viewAll'),
      'leaderboard-all': opens('common.lists.viewAll'),
      photo: { action: 'profile settings' },
    },
  },
  [allRoutes.EDIT_PROFILE]: {
    screenParams: { screen_id: '23323', screen_type: 'Edit Profile', content_category: 'Profile' },
    screenTitleKey: 'navigation.items.editProfile',
  },
  [allRoutes.NEWS_TRENDS]: {
    screenParams: { screen_id: '918339', screen_type: 'N&T', content_category: 'N&T' },
    screenTitleKey: 'pages.articleLanding.title',
    buttonIDs: { 'view-all': opens('pages.articleLanding.viewAllButton') },
  },
  [allRoutes.PERIOD]: {
    screenParams: { screen_id: '190785', screen_type: 'Calendar Selector' },
    screenTitleKey: 'common.calendarFilters.drawer.title',
    buttonIDs: { results: opens('common.filters.showResults') },
  },
  [allRoutes.SPP]: {
    screenParams: { screen_id: '82323', screen_type: 'SPP', content_category: 'Products' },
    buttonIDs: {
      'section-card-swiper-all': opens('common.lists.viewAll'),
      'all-ingredients': { action: 'anchor', sourceNameKey: 'pages.productDetails.actions.seeAllIngredients' },
      'family-tag': opens(),
      'whoitsfor-tag': opens(),
    },
  },
  [allRoutes.RESOURCE_DETAILS]: {
    screenParams: { screen_id: '120529', screen_type: 'Resource', content_category: 'Resources' },
    buttonIDs: {
      download: { action: 'outbound link', sourceNameKey: 'actions.download' },
    },
  },
  [allRoutes.SEARCH]: { screenParams: { screen_id: '661314', screen_type: 'Search', content_category: 'Search' } },
  [allRoutes.SEARCH_RESULTS]: {
    screenParams: { screen_id: '212270', screen_type: 'Search Results', content_category: 'Search Result' },
    buttonIDs: { more: showsMore('common.lists.loadMoreResults') },
  },
  [allRoutes.SETTINGS]: {
    screenParams: { screen_id: '149927', screen_type: 'Settings', content_category: 'Settings' },
    screenTitleKey: 'navigation.items.settings',
    buttonIDs: {
      photo: { action: 'profile settings' },
      'job-cancel': { action: 'profile settings', sourceNameKey: 'actions.cancel' },
      'job-save': { action: 'profile settings' },
    },
  },
  [allRoutes.TAC]: {
    screenParams: { screen_id: '81969', screen_type: 'T&C', content_category: 'T&C' },
    screenTitleKey: 'pages.termsAndConditions.title',
  },
  [allRoutes.PRIVACY_POLICY]: {
    screenParams: { screen_id: '106941', screen_type: 'Privacy Policy', content_category: 'Privacy Policy' },
    screenTitleKey: 'pages.privacyPolicy.title',
  },
  [allRoutes.UPDATE_PASSWORD]: {
    screenParams: { screen_id: '171251', screen_type: 'Update Password' },
    buttonIDs: { 'restore-submit': opens('pages.restorePassword.button.submit') },
  },
  [allRoutes.EMAIL_CONFIRMATION]: { screenParams: { screen_id: '103976', screen_type: 'Email Confirmation' } },
  [allRoutes.VIDEO_PLAYER]: { screenParams: { screen_id: '292805', screen_type: 'Video Player', content_category: 'Videos' } },
  [allRoutes.WEB_VIEW]: { screenParams: { screen_id: '711935', screen_type: 'Webview', content_category: 'Webview' } },
  [allRoutes.DEV_SETTINGS]: { screenParams: { screen_id: '527113' } },
  [allRoutes.VIDEOS_LANDING]: {
    screenParams: { screen_id: '143219', screen_type: 'Video Landing', content_category: 'Videos' },
    screenTitleKey: 'pages.videosLanding.title',
    buttonIDs: { 'section-card-swiper-all': opens('common.lists.viewAll') },
  },
  [allRoutes.VIDEOS_LIST]: videoListing,
  [PageType.VideoListing]: videoListing,
  [allRoutes.LEADERBOARD]: {
    screenParams: { screen_id: '630961', screen_type: 'Leaderboard', content_category: 'Leaderboard' },
    screenTitleKey: 'pages.leaderboard.title',
  },
  [allRoutes.SOCIAL_ASSETS]: {
    screenParams: { screen_id: '425355', screen_type: 'Creative Assets Landing', content_category: 'Creative Assets' },
    screenTitleKey: 'pages.socialAssets.title',
    buttonIDs: {
      'section-card-swiper-all': opens('common.lists.viewAll'),
      'explore-all': opens(),
    },
  },
  [allRoutes.SOCIAL_ASSETS_LIST]: creativeAssetsListing,
  [PageType.ClientelingListing]: creativeAssetsListing,
  [allRoutes.SOCIAL_ASSETS_DETAILS]: { screenParams: { screen_id: '428716', content_category: 'Clienteling Asset' } },
  [allRoutes.NOTIFICATIONS]: {
    screenParams: { screen_id: '563454', screen_type: 'Notifications', content_category: 'Notifications' },
    screenTitleKey: 'navigation.items.notifications',
    buttonIDs: { 'listing-more': showsMore('common.lists.loadMoreResults') },
  },
  [allRoutes.OUR_STORY]: {
    screenParams: { screen_id: '34065', screen_type: 'Our Story', content_category: 'Our Story' },
    screenTitleKey: 'pages.brand.sections.navigationTabs.title.ourStory',
  },
  [allRoutes.TRENDS_LANDING]: {
    screenParams: { screen_id: '124950', screen_type: 'Trends Landing', content_category: 'Trends' },
    screenTitleKey: 'pages.trendsLanding.title',
    buttonIDs: {
      'listing-more': {
        action: 'show more',
        // The action stays 'show more' even where the configured name speaks of viewing all; only
        // the name varies.
        get sourceNameKey() {
          // The trends section may be missing altogether. Because of || an empty key falls back as
          // well, which ?? would let through. With viewAllButton 'actions.more' the result is
          // 'actions.more', without it 'pages.trendsLanding.viewAllButton'.
          return platformConfigStore.platformConstants.trends?.viewAllButton || 'pages.trendsLanding.viewAllButton';
        },
      },
      'view-all': opens('pages.trendsLanding.title'),
    },
  },
  [allRoutes.TRENDS]: {
    screenParams: { screen_id: '128716', screen_type: 'Trends Listing', content_category: 'Trends' },
    screenTitleKey: 'pages.trendsLanding.title',
    buttonIDs: {
      'listing-more': {
        action: 'show more',
        // Names the button only: the title of this screen is the plain key above, even where the
        // configuration has a heroTitle.
        get sourceNameKey() {
          // Takes the list's heroTitle as the button's name, for example 'actions.next'. If the
          // section or the value is missing, the button is called 'common.lists.loadMoreResults',
          // as on most other listings.
          return platformConfigStore.platformConstants['trends-list']?.heroTitle || 'common.lists.loadMoreResults';
        },
      },
    },
  },
  [allRoutes.RESOURCES_LANDING]: {
    screenParams: { screen_id: '235522', screen_type: 'Resources Landing', content_category: 'Resources' },
    screenTitleKey: 'pages.resourcesList.title.tamsel',
    buttonIDs: { 'section-card-swiper-all': opens('common.lists.viewAll') },
  },
  [allRoutes.RESOURCES_LISTING]: resourceListing,
  [allRoutes.POST_DETAILS]: { screenParams: { screen_id: '456224', screen_type: 'Post details', content_category: 'Social post' } },
  [PageType.ResourceListing]: resourceListing,
  [allRoutes.SURVEYS]: {
    screenParams: { screen_id: '233245', screen_type: 'Surveys', content_category: 'Surveys' },
    screenTitleKey: 'navigation.items.surveys.tamsel',
    buttonIDs: { 'listing-more': showsMore('actions.showMore') },
  },
  [allRoutes.SOCIAL_FEED]: { screenParams: { screen_id: '357159', screen_type: 'Social Feed', screen_title: EmptyValue_AE } },
  [allRoutes.VIDEO_DETAILS]: { screenParams: { screen_id: '544382', screen_type: 'Video', content_category: 'Video details' } },
  [allRoutes.MY_LIBRARY_LANDING]: {
    screenParams: { screen_id: '250394', screen_type: 'My Library Landing', content_category: 'Bookmarks' },
    screenTitleKey: 'pages.libraryLanding.title',
    buttonIDs: { 'section-card-swiper-all': opens('common.lists.viewAll') },
  },
};
