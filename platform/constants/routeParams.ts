import type { Facet, PageType } from '@/platform/api/generated/schema';
import type { ColorName } from '@/platform/config/types/palette';
import type { FilterId, SelectedFacets } from './filters';
import type { ItemRouteParams, Way } from './itemPages';
import type { LessonConfig } from './lessonConfig';
import type { RouteName } from './routes';
import type { AuthErrorType, SublistingType, TechnicalInfoScreens } from './screens';

type PageParams = { pageType: PageType };

/** What a caller may ask of a list beside its page type */
export type ListingParams = {
  /** Type of the page, where the caller wants another than the route's own */
  pageType?: PageType;
  facets?: SelectedFacets;
  brandId?: string;
  typeId?: string;
  /** Values that replace those of the page type; the category is the one to begin with */
  filter?: { filterId?: FilterId; offset?: number; categoryId?: string };
  hero?: { pageType?: PageType; title?: string; titleColor?: ColorName };
  /** Filters that hold whatever is chosen on the page */
  defaultFilters?: object;
  customLandingCheck?: boolean;
  /** Whether the headers lead back; they do unless this is `false` */
  showBack?: boolean;
  /** Whether a press on the current tab scrolls the list to its top */
  tab?: unknown;
  emptyPageText?: string;
  testID?: string;
};

/** A list as it stands when its filters or its calendar open */
type FilteredList = { filterId: FilterId; initFacets: readonly Facet[]; initFilter: object; tag: string };
type SublistingParams = { sublistingType: SublistingType };

type AuthErrorParams = {
  type: AuthErrorType;
  /** Mail address or employee id */
  email?: string;
  userId?: string | null;
  isEmployeeId?: boolean;
  biometryType?: string;
  password?: string;
};

type WebViewParams = {
  url: string;
  /** Address that closes the view when its page arrives there */
  redirectUrl?: string;
  /** Whether the page may have the user's token; by default, only a launched module may */
  authorized?: boolean;
  /** Settings of a module that the app launches; no other page has any */
  lessonConfig?: LessonConfig;
  unlockOrientations?: boolean;
};

type RegistrationParams = {
  isSso: boolean;
  email?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  sub?: string | null;
  employeeID?: string | null;
  isHandledByEmployeeId?: boolean;
};

/** What the first page of a registration hands to the second */
export type SelectDoorParams = {
  isHandledByEmployeeId?: boolean;
  mail: string | null;
  eDemoId: number | null;
  sub: string;
  employeeID: string | null;
  code?: string;
  firstName?: string;
  lastName?: string;
  brand: number[];
  role?: string;
  pass?: string;
  phone: string;
  notification: boolean;
};

/** As the link of a mail gives them */
type MailLinkParams = { uid?: string | null; timestamp?: string | null; hash?: string | null };

type PdfParams = {
  document: { id?: string; type?: string | null; name?: string | null; size?: number | null; url?: string | null };
  /** Values reported with the document */
  analytics?: Partial<Record<string, string | null>>;
  trackingParams?: TrackingParams;
};

/** What the learning record says of content that was looked at */
type TrackingParams = { uuid?: string | null; brands?: string | null; bundle?: string; platform?: string | null };

type VideoPlayerParams = {
  video: Video;
  analytics?: { video_location?: string; video_brand?: string };
  screenType?: string;
  trackingParams?: TrackingParams;
};

/** What a player needs to know of a video at the video service */
export type Video = {
  id?: string | null;
  name?: string | null;
  brightcoveId?: string | null;
  brightcoveAccountId?: string | null;
  /** Whether to play the sound without the picture */
  audioOnly?: boolean | null;
};

/** A badge or a certificate */
export type Achievement = {
  id: string;
  name?: string | null;
  bundle?: string | null;
  brand?: { name?: string | null } | null;
  image?: { url?: string | null } | null;
  achievementDate?: string | null;
  isLocked?: boolean | null;
  /** Text on how to earn the badge */
  blockedDescription?: string | null;
  /** Text on what was earned */
  unblockedDescription?: string | null;
};

/** The parameters of each route. A route that is not listed takes none. */
export type RouteParams = ItemRouteParams & {
  Dashboard: { deeplink?: string } | undefined;
  /** Opened over another screen, or between the login and the dashboard, which then gets the link */
  'Progress sync': { overlay?: boolean; deeplink?: string } | undefined;

  LoginPassword: { isSso: boolean; email: string };
  'Auth error': AuthErrorParams;
  Registration: RegistrationParams;
  SelectDoor: SelectDoorParams;
  'Update password': MailLinkParams;
  'Email confirmation': MailLinkParams;
  Settings: { activeTab?: string } | undefined;
  'Web view': WebViewParams;
  Microlearning: { id: string; uuid?: string | null; label: string; points?: number | null };
  'Technical info': { screen: TechnicalInfoScreens };
  'My Library': { categoryId?: string; brandId?: string; timestamp?: number } | undefined;
  'My badges': { timestamp?: number } | undefined;
  'Social Posts Modal': { initial: number; brandId: string; media: readonly { id: string }[] };
  'Dev error': { statusCode?: string } | undefined;

  'Brands overlay': SublistingParams;
  'Consumers overlay': SublistingParams;
  'SellingTips overlay': SublistingParams;
  Leadership: SublistingParams;

  Brand: { brandId: string; activeTab?: string };
  'Retail Operations': { activeTab?: string } | undefined;
  'Create post': { postId?: string; prevScreenName?: string } | undefined;
  'Post details': { id: string; author?: string | null; refresh?: boolean } & Pick<Way, 'brandUUID' | 'scrollToComments'>;
  'Social assets list': ListingParams;
  'PDF simple view': PdfParams;
  'Video player': VideoPlayerParams;
  'Offline video player': VideoPlayerParams;

  Filter: FilteredList & { pageType?: PageType; previousRoute?: RouteName; categoryId?: string };
  Period: FilteredList;

  'Achievement details': { item: Achievement };

  /** Profile of the user with this id, or of the signed-in user without one */
  Profile: { id?: string | null; timestamp?: number } | undefined;

  Events: { topic?: string[]; timestamp?: number } | undefined;
  'Search results': { query: string; originalQuery?: string };
  'Products list': (ListingParams & { categoryId?: string }) | undefined;
  'Product landing': ListingParams | undefined;
  'Lessons screen': PageParams;
  'Lessons List': ListingParams | undefined;
  'Articles List': ListingParams | undefined;
  'Videos listing': ListingParams | undefined;
  'Videos landing': PageParams;
  'Resources listing': ListingParams | undefined;
  'Resources landing': PageParams;
  'Collection listing': ListingParams | undefined;
  'Consumer List': ListingParams | undefined;
  'Selling Tips List': ListingParams | undefined;
  'Leadership list': ListingParams | undefined;
};

type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** A route with parameters that belong to it */
export type Page = { [Name in RouteName]: { route: Name; params?: ParamsOf<Name> } }[RouteName];

/** Every route with its parameters, as navigators and screens declare them. */
export type AllRoutes = { [Name in RouteName]: ParamsOf<Name> };
