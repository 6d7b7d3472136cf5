/*
 * Fixes the shapes that pass between an analytics event and the parameters a build contributes to
 * it. A caller hands a builder the details of the event, often with the parameters of the current
 * screen, and gets back a flat record of named values. The builders share no state through these
 * types.
 */
import type { RouteName } from '@/platform/constants/routes';

type AnalyticsValue = string | number;
/**
 * Null and undefined are allowed, so code that reads a parameter has to cope with a missing value.
 */
export type AnalyticsParams = { [name: string]: AnalyticsValue | null | undefined };

/** What the analytics know of the current screen */
export type ScreenAnalyticsParams = AnalyticsParams & {
  screen_title?: string;
  screen_type?: string;
  screen_subtype?: string;
  content_category?: string;
  content_brand?: string;
  content_language?: string;
  navigation_category?: string;
};

/**
 * The mark's name becomes part of the key: MarkParams<'bookmark'> has an optional numeric
 * bookmark_action, while MarkParams<'like'> has like_action.
 */
export type MarkParams<Mark extends string> = AnalyticsParams & { [Name in `${Mark}_action`]?: number };

export type VideoAnalyticsSource = {
  video?: { id?: string | number | null; brightcoveId?: string | null; name?: string | null } | null;
  analytics?: { video_location?: string | null; video_brand?: string | null } | null;
};

/**
 * The labelled tuple becomes the parameter list, so Builder<[user: unknown]> means (user: unknown)
 * => AnalyticsParams.
 */
type Builder<Arguments extends unknown[]> = (...details: Arguments) => AnalyticsParams;

/** The event parameters that a build adds to those of the platform */
export type PlatformAnalytics = {
  userAnalyticsProperties: Builder<[user: unknown]>;
  bookmarkAddedDeleted: Builder<[event: MarkParams<'bookmark'>, screen: ScreenAnalyticsParams]>;
  likeAddedDeleted: Builder<[event: MarkParams<'like'>, screen: ScreenAnalyticsParams]>;
  carouselUsedEventName: string;
  carouselUsed: Builder<[targetRoute: RouteName | undefined, item: unknown, screen: ScreenAnalyticsParams, context: unknown]>;
  sliderPaginationUsed: Builder<[slider: AnalyticsParams, screen: ScreenAnalyticsParams]>;
  socialButton: Builder<[event: AnalyticsParams, screen: ScreenAnalyticsParams]>;
  relatedContentUsed: Builder<[context: unknown]>;
  offlineMode: Builder<[event: AnalyticsParams & { offline_mode: number }, screen: ScreenAnalyticsParams]>;
  videoEvents: Builder<[route: VideoAnalyticsSource, screen: ScreenAnalyticsParams]>;
  navigationUsed: Builder<
    [navigation: AnalyticsParams, screen: ScreenAnalyticsParams, route: string, target?: RouteName | null, callSite?: AnalyticsParams]
  >;
  /** Whether to leave the running `step_number` out of navigation events */
  navigationUsedStepNumberDisabled?: boolean;
};
