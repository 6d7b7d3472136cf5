/*
 * Maps each screen name to a getter for its component. A getter holds its `require` inside its own
 * body, so that building the table evaluates no screen module; the module system keeps what it has
 * evaluated, and later calls give the same component. Names without a page of their own share one
 * getter, and such a name is switched over by replacing its entry. The `satisfies` at the end
 * checks the getters' type but keeps the exact names for whoever looks one up.
 */
import type { ComponentType } from 'react';

/** Gives a screen's component. Its module is evaluated with the first call, when the screen is first opened. */
type LazyScreen = () => ComponentType;

/**
 * Whichever of the names sharing this getter is opened, the component is the same.
 */
const unbuilt: LazyScreen = () => require('@/platform/screens/UnbuiltScreen').UnbuiltScreen;

/** What the build shows under each screen name */
export const screens = {
  // The `require` has to stay inside the arrow: at the top of the module it would evaluate the
  // screen at start-up. Its result is untyped, so the compiler doesn't notice when the name after
  // it matches no export.
  LoginScreen: () => require('@/platform/screens/auth/login/LoginScreen').LoginScreen,
  LoginPasswordScreen: () => require('@/platform/screens/auth/password/LoginPasswordScreen').LoginPasswordScreen,
  RegistrationScreen: unbuilt,
  SelectDoorScreen: unbuilt,
  UpdatePasswordScreen: unbuilt,
  EmailConfirmationScreen: unbuilt,
  AuthErrorScreen: () => require('@/platform/screens/auth/status/AuthErrorScreen').AuthErrorScreen,
  SettingsScreen: unbuilt,

  HomeScreen: () => require('@/platform/screens/home/HomeScreen').HomeScreen,

  MoreScreen: () => require('@/platform/screens/more/MoreScreen').MoreScreen,
  TechnicalInfoScreen: unbuilt,
  SurveysScreen: unbuilt,
  LanguageScreen: () => require('@/platform/screens/language/LanguageScreen').LanguageScreen,

  DevSettingsScreen: unbuilt,
  DevOfflineScreen: unbuilt,
  DevLogsScreen: unbuilt,
  DevErrorScreen: unbuilt,

  SearchScreen: unbuilt,
  SearchResultsScreen: unbuilt,
  SubListingScreen: unbuilt,
  ListingScreen: unbuilt,
  LandingScreen: unbuilt,
  FilterScreen: unbuilt,
  NewsTrendsScreen: unbuilt,

  ProductScreen: unbuilt,
  ResourceDetailsScreen: unbuilt,
  ArticleDetailsScreen: unbuilt,
  BrandScreen: unbuilt,
  RetailOperationsScreen: unbuilt,
  PdfSimpleViewScreen: unbuilt,
  VideoPlayerScreen: () => require('@/platform/screens/video/VideoPlayerScreen').VideoPlayerScreen,
  OfflineVideoPlayerScreen: () => require('@/platform/screens/video/OfflineVideoPlayerScreen').OfflineVideoPlayerScreen,

  LessonDetailsScreen: () => require('@/platform/screens/lesson/LessonDetailsScreen').LessonDetailsScreen,
  EventDetailsScreen: unbuilt,
  EventsListScreen: unbuilt,
  PeriodScreen: unbuilt,
  WebViewScreen: () => require('@/platform/screens/web-view/WebViewScreen').WebViewScreen,
  ProgressSyncScreen: () => require('@/platform/screens/progress-sync/ProgressSyncScreen').ProgressSyncScreen,
  MicrolearningScreen: unbuilt,

  MyLibraryScreen: unbuilt,

  ProfileScreen: unbuilt,
  AllRanksScreen: unbuilt,
  LeaderboardScreen: unbuilt,
  EditProfileScreen: unbuilt,
  MyBadgesScreen: unbuilt,
  MyBadgesScreenFlat: unbuilt,
  MyCertificatesScreen: unbuilt,
  BadgeDetailsScreen: unbuilt,

  NotificationCenterScreen: unbuilt,
} satisfies Record<string, LazyScreen>;
