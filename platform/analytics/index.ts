export { AnalyticsContext, AnalyticsContextProvider, useAnalyticsContext } from './AnalyticsContext';
export { AnalyticsNavigationContextProvider, useAnalyticsNavigationContext } from './AnalyticsNavigationContext';
export { allRoutes, analyticsStaticData, anotherProfileScreenType } from './catalogue';
export * from './contentValues';
export { crashlyitscApi } from './crashReports';
export * from './eventTypes';
export { useAnalyticsFilterEvents } from './filterEvents';
export { formatFilterData } from './filterValues';
export { useAnalyticsInteractionEvents } from './interactionEvents';
export { useAE_NavigationUsed1, useAnalyticsNavigationEvents } from './navigationEvents';
export { getScreenID, useAnalyticsScreenType, useScreenBaseParams } from './screenParams';
export {
  useAE_PostDetailsViewed,
  useAE_ScreenViewed,
  useAE_ScreenViewedListing,
  useEffectAE_ScreenViewed,
  useFocusedAE_ScreenViewed,
} from './screenViews';
export * from './searchEvents';
export { clearAnalyticsProperties, sendAnalyticsEvent, setAnalyticsProperties } from './sender';
export { getSocialPostType, useSocialEvents } from './socialEvents';
export { useAE_SocialFeedTimeSpend } from './useAE_SocialFeedTimeSpend';
export * from './userEvents';
export { useDashboardAnalytics, useUserAnalytics } from './useUserAnalytics';
export { useVideoAnalytics } from './useVideoAnalytics';
export * from './valueRules';
export { useAnalyticsVideoEvents } from './videoEvents';
export { withAccordionAnalyticsContext } from './wrappers/accordion';
export { withBookmarkAnalyticsContext } from './wrappers/bookmark';
export { type ButtonAnalyticsProps, withBackButtonAnalyticsContext, withButtonAnalyticsContext } from './wrappers/buttons';
export * from './wrappers/listingControls';
export { type SliderAnalyticsProps, withCarouselAnalyticsContext, withSliderAnalyticsContext } from './wrappers/sliders';
export { withSocialFeedAnalyticsContext } from './wrappers/socialFeed';
