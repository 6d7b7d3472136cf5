/*
 * Gathers the components of the screens that the first visit can do without. `index.tsx` loads
 * this module with a dynamic import, keeps `laterScreens` once it is there, and calls the getter
 * under the wanted name. The imports here are static, so the whole set is evaluated together, and
 * a single module that throws while loading keeps all of these screens away. An import added here
 * makes this part larger, but not the first script, as long as `index.tsx` goes on importing it on
 * demand.
 */
import type { ComponentType } from 'react';
import { AboveAllPages } from '@/app/navigation/AboveAllPages';
import { AllRanksScreen } from '@/platform/screens/ranks/AllRanksScreen';
import { ArticleDetailsScreen } from './ArticleDetailsScreen';
import { AuthErrorScreen } from '@/platform/screens/auth/status/AuthErrorScreen';
import { BadgeDetailsScreen } from '@/platform/screens/badges/BadgeDetailsScreen';
import { BrandScreen } from '@/platform/screens/brand/BrandScreen';
import { DashboardScreen } from '@/app/navigation/DashboardRoot';
import { DevErrorScreen } from '@/platform/screens/dev/DevErrorScreen';
import { DevLogsScreen } from '@/platform/screens/dev/DevLogsScreen';
import { DevOfflineScreen } from '@/platform/screens/dev/DevOfflineScreen';
import { DevSettingsScreen } from '@/platform/screens/dev/DevSettingsScreen';
import { EditProfileScreen } from '@/platform/screens/edit-profile/EditProfileScreen';
import { EmailConfirmationScreen } from '@/platform/screens/auth/mail-links/EmailConfirmationScreen';
import { EventDetailsScreen } from '@/platform/screens/events/EventDetailsScreen';
import { EventsListScreen } from '@/platform/screens/events/EventsListScreen';
import { FilterScreen } from './FilterScreen';
import { HomeScreen } from './HomeScreen';
import { LandingScreen } from '@/platform/screens/landing/LandingScreen';
import { LanguageScreen } from '@/platform/screens/language/LanguageScreen';
import { LeaderboardScreen } from '@/platform/screens/leaderboard/LeaderboardScreen';
import { LessonDetailsScreen } from './LessonDetailsScreen';
import { ListingScreen } from '@/platform/screens/listing/ListingScreen';
import { MicrolearningScreen } from '@/platform/screens/microlearning/MicrolearningScreen';
import { MoreScreen } from './MoreScreen';
import { MyBadgesScreen } from '@/platform/screens/badges/MyBadgesScreen';
import { MyBadgesScreenFlat } from '@/platform/screens/badges/MyBadgesScreenFlat';
import { MyCertificatesScreen } from '@/platform/screens/badges/MyCertificatesScreen';
import { MyLibraryScreen } from '@/platform/screens/library/MyLibraryScreen';
import { NewsTrendsScreen } from '@/platform/screens/landing/NewsTrendsScreen';
import { NotificationCenterScreen } from '@/platform/screens/notification-center/NotificationCenterScreen';
import { OfflineVideoPlayerScreen } from '@/platform/screens/video/OfflineVideoPlayerScreen';
import { PdfSimpleViewScreen } from '@/platform/screens/resource/PdfSimpleViewScreen';
import { PeriodScreen } from '@/platform/screens/events/period/PeriodScreen';
import { ProductScreen } from './ProductScreen';
import { ProfileScreen } from './ProfileScreen';
import { ProgressSyncScreen } from '@/platform/screens/progress-sync/ProgressSyncScreen';
import { RegistrationScreen } from '@/platform/screens/registration/RegistrationScreen';
import { ResourceDetailsScreen } from './ResourceDetailsScreen';
import { SearchResultsScreen } from '@/platform/screens/search/SearchResultsScreen';
import { SearchScreen } from '@/platform/screens/search/SearchScreen';
import { RetailOperationsScreen } from '@/platform/screens/retail-operations/RetailOperationsScreen';
import { SelectDoorScreen } from '@/platform/screens/registration/workplace/SelectDoorScreen';
import { SettingsScreen } from '@/platform/screens/settings/SettingsScreen';
import { SubListingScreen } from '@/platform/screens/listing/SubListingScreen';
import { SurveysScreen } from '@/platform/screens/surveys/SurveysScreen';
import { TechnicalInfoScreen } from '@/platform/screens/technical-info/TechnicalInfoScreen';
import { TrendsListScreen } from '@/platform/screens/listing/TrendsListScreen';
import { TrendsScreen } from '@/platform/screens/landing/TrendsScreen';
import { UpdatePasswordScreen } from '@/platform/screens/auth/mail-links/UpdatePasswordScreen';
import { VideoPlayerScreen } from '@/platform/screens/video/VideoPlayerScreen';
import { WebViewScreen } from '@/platform/screens/web-view/WebViewScreen';
import type { DetailsPageName } from '@/platform/constants/routes';
import { Gallery } from './gallery';

/**
 * All screens but those of `index.tsx`. Browsers get them and whatever only they need in a script of its own: whoever is signed in at
 * once, anybody else once the login form stands.
 */
export const laterScreens = {
  // Getters and not bare components, as `screen` in `index.tsx` calls what it finds, here as in
  // `firstScreens`. A getter also reads its import when it is called, so a module in an import
  // cycle with this one needn't be finished when the table is made.
  DashboardScreen: () => DashboardScreen,
  AboveAllPages: () => AboveAllPages,
  // Comes from this folder and not from the platform, as do the More, filter and profile pages and
  // the details pages except that of events.
  HomeScreen: () => HomeScreen,

  // This key is a route name and not the component's name. The `satisfies` below demands an entry
  // for every `DetailsPageName`, so a new kind of details page doesn't compile until it has one
  // here.
  SPP: () => ProductScreen,
  RESOURCE_DETAILS: () => ResourceDetailsScreen,
  ARTICLE_DETAILS: () => ArticleDetailsScreen,
  // Two route names lead to one component. `screen` remembers components by name: opened after the
  // load, both names give the very same function, while before it each gets a wrapper of its own.
  VIDEO_DETAILS: () => ArticleDetailsScreen,
  LESSON_DETAILS: () => LessonDetailsScreen,
  EVENT_DETAILS: () => EventDetailsScreen,

  // Opened before this script has arrived, a page gets a lazy wrapper from `screen`. The wrapper
  // stays under that name after the load too, so that the open page isn't mounted anew.
  RegistrationScreen: () => RegistrationScreen,
  SelectDoorScreen: () => SelectDoorScreen,
  UpdatePasswordScreen: () => UpdatePasswordScreen,
  EmailConfirmationScreen: () => EmailConfirmationScreen,
  // The two login pages have no entry in this table: `screen` asks `firstScreens` first, so an
  // entry of the same name would never be reached.
  AuthErrorScreen: () => AuthErrorScreen,
  SettingsScreen: () => SettingsScreen,

  MoreScreen: () => MoreScreen,
  TechnicalInfoScreen: () => TechnicalInfoScreen,
  SurveysScreen: () => SurveysScreen,
  LanguageScreen: () => LanguageScreen,

  // The developers' pages are imported without a condition, so whatever build loads this module
  // carries them.
  DevSettingsScreen: () => DevSettingsScreen,
  DevOfflineScreen: () => DevOfflineScreen,
  DevLogsScreen: () => DevLogsScreen,
  DevErrorScreen: () => DevErrorScreen,

  SearchScreen: () => SearchScreen,
  SearchResultsScreen: () => SearchResultsScreen,
  SubListingScreen: () => SubListingScreen,
  ListingScreen: () => ListingScreen,
  LandingScreen: () => LandingScreen,
  FilterScreen: () => FilterScreen,
  NewsTrendsScreen: () => NewsTrendsScreen,
  TrendsScreen: () => TrendsScreen,
  TrendsListScreen: () => TrendsListScreen,

  BrandScreen: () => BrandScreen,
  RetailOperationsScreen: () => RetailOperationsScreen,
  PdfSimpleViewScreen: () => PdfSimpleViewScreen,
  VideoPlayerScreen: () => VideoPlayerScreen,
  OfflineVideoPlayerScreen: () => OfflineVideoPlayerScreen,

  EventsListScreen: () => EventsListScreen,
  PeriodScreen: () => PeriodScreen,
  WebViewScreen: () => WebViewScreen,
  ProgressSyncScreen: () => ProgressSyncScreen,
  MicrolearningScreen: () => MicrolearningScreen,

  MyLibraryScreen: () => MyLibraryScreen,

  ProfileScreen: () => ProfileScreen,
  AllRanksScreen: () => AllRanksScreen,
  LeaderboardScreen: () => LeaderboardScreen,
  EditProfileScreen: () => EditProfileScreen,
  MyBadgesScreen: () => MyBadgesScreen,
  MyBadgesScreenFlat: () => MyBadgesScreenFlat,
  MyCertificatesScreen: () => MyCertificatesScreen,
  BadgeDetailsScreen: () => BadgeDetailsScreen,

  // A name added to this table becomes part of `ScreenName` by itself, because `satisfies` checks
  // the entries without widening the keys to any string.
  NotificationCenterScreen: () => NotificationCenterScreen,

  // The bundler picks `gallery.web.ts` for browsers and `gallery.ts` elsewhere, where the
  // component renders nothing. The key therefore exists on all platforms, and `ScreenName` needs
  // no exception.
  Gallery: () => Gallery,
} satisfies Record<DetailsPageName, () => ComponentType> & Record<string, () => ComponentType>;
