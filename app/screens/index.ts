import type { ComponentType } from 'react';

/** Gives a screen's component. Its module is evaluated with the first call, when the screen is first opened. */
export type LazyScreen = () => ComponentType;

/** What the build shows under each screen name */
export const screens = {
  LoginScreen: () => require('@/platform/screens/auth/login/LoginScreen').LoginScreen,
  LoginPasswordScreen: () => require('@/platform/screens/auth/password/LoginPasswordScreen').LoginPasswordScreen,
  RegistrationScreen: () => require('@/platform/screens/account/RegistrationScreen').RegistrationScreen,
  SelectDoorScreen: () => require('@/platform/screens/account/SelectDoorScreen').SelectDoorScreen,
  UpdatePasswordScreen: () => require('@/platform/screens/account/UpdatePasswordScreen').UpdatePasswordScreen,
  EmailConfirmationScreen: () => require('@/platform/screens/account/EmailConfirmationScreen').EmailConfirmationScreen,
  AuthErrorScreen: () => require('@/platform/screens/auth/status/AuthErrorScreen').AuthErrorScreen,
  SettingsScreen: () => require('@/platform/screens/account/SettingsScreen').SettingsScreen,

  HomeScreen: () => require('@/platform/screens/home/HomeScreen').HomeScreen,

  MoreScreen: () => require('@/platform/screens/more/MoreScreen').MoreScreen,
  TechnicalInfoScreen: () => require('@/platform/screens/more/TechnicalInfoScreen').TechnicalInfoScreen,
  SurveysScreen: () => require('@/platform/screens/more/SurveysScreen').SurveysScreen,
  LanguageScreen: () => require('@/platform/screens/language/LanguageScreen').LanguageScreen,

  DevSettingsScreen: () => require('@/platform/screens/developer/DevSettingsScreen').DevSettingsScreen,
  DevOfflineScreen: () => require('@/platform/screens/developer/DevOfflineScreen').DevOfflineScreen,
  DevLogsScreen: () => require('@/platform/screens/developer/DevLogsScreen').DevLogsScreen,
  DevErrorScreen: () => require('@/platform/screens/developer/DevErrorScreen').DevErrorScreen,

  SearchScreen: () => require('@/platform/screens/discovery/SearchScreen').SearchScreen,
  SearchResultsScreen: () => require('@/platform/screens/discovery/SearchResultsScreen').SearchResultsScreen,
  SubListingScreen: () => require('@/platform/screens/discovery/SubListingScreen').SubListingScreen,
  ListingScreen: () => require('@/platform/screens/discovery/ListingScreen').ListingScreen,
  LandingScreen: () => require('@/platform/screens/discovery/LandingScreen').LandingScreen,
  FilterScreen: () => require('@/platform/screens/discovery/FilterScreen').FilterScreen,
  NewsTrendsScreen: () => require('@/platform/screens/discovery/NewsTrendsScreen').NewsTrendsScreen,

  ProductScreen: () => require('@/platform/screens/content/ProductScreen').ProductScreen,
  ResourceDetailsScreen: () => require('@/platform/screens/content/ResourceDetailsScreen').ResourceDetailsScreen,
  ArticleDetailsScreen: () => require('@/platform/screens/content/ArticleDetailsScreen').ArticleDetailsScreen,
  BrandScreen: () => require('@/platform/screens/content/BrandScreen').BrandScreen,
  RetailOperationsScreen: () => require('@/platform/screens/content/RetailOperationsScreen').RetailOperationsScreen,
  PdfSimpleViewScreen: () => require('@/platform/screens/content/PdfSimpleViewScreen').PdfSimpleViewScreen,
  VideoPlayerScreen: () => require('@/platform/screens/video/VideoPlayerScreen').VideoPlayerScreen,
  OfflineVideoPlayerScreen: () => require('@/platform/screens/video/OfflineVideoPlayerScreen').OfflineVideoPlayerScreen,

  LessonDetailsScreen: () => require('@/platform/screens/lesson/LessonDetailsScreen').LessonDetailsScreen,
  EventDetailsScreen: () => require('@/platform/screens/learning/EventDetailsScreen').EventDetailsScreen,
  EventsListScreen: () => require('@/platform/screens/learning/EventsListScreen').EventsListScreen,
  PeriodScreen: () => require('@/platform/screens/learning/PeriodScreen').PeriodScreen,
  WebViewScreen: () => require('@/platform/screens/web-view/WebViewScreen').WebViewScreen,
  ProgressSyncScreen: () => require('@/platform/screens/progress-sync/ProgressSyncScreen').ProgressSyncScreen,
  MicrolearningScreen: () => require('@/platform/screens/learning/MicrolearningScreen').MicrolearningScreen,

  MyLibraryScreen: () => require('@/platform/screens/library/MyLibraryScreen').MyLibraryScreen,

  ProfileScreen: () => require('@/platform/screens/community/ProfileScreen').ProfileScreen,
  AllRanksScreen: () => require('@/platform/screens/community/AllRanksScreen').AllRanksScreen,
  LeaderboardScreen: () => require('@/platform/screens/community/LeaderboardScreen').LeaderboardScreen,
  EditProfileScreen: () => require('@/platform/screens/community/EditProfileScreen').EditProfileScreen,
  MyBadgesScreen: () => require('@/platform/screens/community/MyBadgesScreen').MyBadgesScreen,
  MyBadgesScreenFlat: () => require('@/platform/screens/community/MyBadgesScreenFlat').MyBadgesScreenFlat,
  MyCertificatesScreen: () => require('@/platform/screens/community/MyCertificatesScreen').MyCertificatesScreen,
  BadgeDetailsScreen: () => require('@/platform/screens/community/BadgeDetailsScreen').BadgeDetailsScreen,

  NotificationCenterScreen: () => require('@/platform/screens/notifications/NotificationCenterScreen').NotificationCenterScreen,
} satisfies Record<string, LazyScreen>;
