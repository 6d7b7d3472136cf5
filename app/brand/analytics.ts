/*
 * Turns what happened in the app into the flat parameters of an analytics event. Most functions
 * lay the event over the parameters of the current screen and then set single fields by hand, so
 * the order of the spreads decides which value wins. What is missing is sent as EmptyValue_AE
 * instead of being left out. Events for which this build adds nothing share one function that
 * returns an empty object.
 */
import { analyticsStaticData } from '@/platform/analytics/catalogue';
import type { PlatformAnalytics } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { NAV_OVERLAYS } from '@/platform/constants/routes';

const nothing = () => ({});
/**
 * Typed to include undefined so that includes accepts a route that may be missing.
 */
const overlays: (string | undefined)[] = Object.values(NAV_OVERLAYS);

/**
 * Shared by all navigation events and kept in memory only, so counting starts at 1 again whenever
 * the module is loaded anew.
 */
let navigationStep = 1;

/** What this build adds to the parameters of analytics events */
export const platformAnalytics: PlatformAnalytics = {
  userAnalyticsProperties: nothing,
  carouselUsedEventName: 'interaction_carousel',
  carouselUsed: nothing,
  sliderPaginationUsed: nothing,
  relatedContentUsed: nothing,

  // With ?? an empty text counts as given; only null and undefined fall back. Name and category
  // fall back to the screen, while subtype, subcategory and brand do not, although the spread has
  // just copied the screen's subtype.
  bookmarkAddedDeleted: (event, screen) => ({
    ...screen,
    ...event,
    bookmark_id: event.bookmark_id ?? EmptyValue_AE,
    bookmark_action: event.bookmark_action,
    bookmark_language: screen.content_language,
    bookmark_name: event.bookmark_name ?? screen.screen_title,
    bookmark_category: event.bookmark_category ?? screen.content_category,
    screen_subtype: event.screen_subtype ?? EmptyValue_AE,
    bookmark_subcategory: event.bookmark_subcategory ?? EmptyValue_AE,
    bookmark_brand: event.bookmark_brand ?? EmptyValue_AE,
  }),

  // Differs from a bookmark in the brand, which falls back to the screen's content_brand. The
  // language comes from the screen even if the event brings one.
  likeAddedDeleted: (event, screen) => ({
    ...screen,
    ...event,
    like_id: event.like_id ?? EmptyValue_AE,
    like_action: event.like_action,
    like_name: event.like_name ?? screen.screen_title,
    like_language: screen.content_language,
    like_category: event.like_category ?? screen.content_category,
    screen_subtype: event.screen_subtype ?? EmptyValue_AE,
    like_brand: event.like_brand ?? screen.content_brand,
    like_subcategory: event.like_subcategory ?? EmptyValue_AE,
  }),

  // Here || is used, so an empty name is replaced as well.
  socialButton: (event, screen) => ({ ...screen, ...event, social_name: event.social_name || EmptyValue_AE }),

  offlineMode: (event, screen) => ({ ...screen, ...event }),

  // The screen's parameters are not sent along. Because of ||, an empty text or an id of 0 also
  // becomes EmptyValue_AE.
  videoEvents: ({ video, analytics }) => ({
    video_location: analytics?.video_location || EmptyValue_AE,
    video_id: video?.id || EmptyValue_AE,
    video_brightcove_id: video?.brightcoveId || EmptyValue_AE,
    video_name: video?.name || EmptyValue_AE,
    video_brand: analytics?.video_brand || EmptyValue_AE,
    video_language: EmptyValue_AE,
  }),

  // The category is filled in before the navigation is spread, so one given by the caller replaces
  // the screen's. The subcategory is the caller's, else the content category that the catalogue
  // holds for the target, else EmptyValue_AE: a move to PRODUCT_LANDING without one sends
  // 'Products'. Each call uses up a step, so call it once per event sent.
  navigationUsed: (navigation, screen, route, target) => ({
    ...screen,
    navigation_category: screen.navigation_category || EmptyValue_AE,
    ...navigation,
    navigation_subcategory:
      navigation.navigation_subcategory || analyticsStaticData[target ?? '']?.screenParams.content_category || EmptyValue_AE,
    navigation_step: navigationStep++,
    navigation_type: navigation.navigation_type || overlays.includes(route) ? 'left_menu' : 'main_menu',
    screen_subtype: navigation.screen_subtype || EmptyValue_AE,
  }),
};
