import type { PageType } from '@/platform/api/generated/schema';
import type { LessonConfig } from './lessonConfig';
import type { RouteName } from './routes';
import type { AuthErrorType, SublistingType, TechnicalInfoScreens } from './screens';

type PageParams = { pageType: PageType };
type SublistingParams = { sublistingType: SublistingType };

type AuthErrorParams = {
  type: AuthErrorType;
  /** A mail address or an employee id */
  email?: string;
  userId?: string | null;
  isEmployeeId?: boolean;
  biometryType?: string;
  password?: string;
};

type WebViewParams = {
  url: string;
  /** The view closes when its page arrives here. */
  redirectUrl?: string;
  /** Whether the page may have the user's token; without a word, only a launched module may. */
  authorized?: boolean;
  /** Goes with a module that the app launches, and with no other page. */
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

/** The parameters of each route. A route that is not listed takes none. */
export type RouteParams = {
  Dashboard: { deeplink?: string } | undefined;
  'Progress sync': { overlay?: boolean } | undefined;

  LoginPassword: { isSso: boolean; email: string };
  'Auth error': AuthErrorParams;
  Registration: RegistrationParams;
  'Web view': WebViewParams;
  'Technical info': { screen: TechnicalInfoScreens };

  'Brands overlay': SublistingParams;
  'Consumers overlay': SublistingParams;
  'SellingTips overlay': SublistingParams;
  Leadership: SublistingParams;

  Events: { topic?: string[]; timestamp?: number } | undefined;
  'Products list': PageParams;
  'Product landing': PageParams;
  'Lessons screen': PageParams;
  'Lessons List': PageParams;
  'Articles List': PageParams;
  'Videos listing': PageParams;
  'Videos landing': PageParams;
  'Resources listing': PageParams;
  'Resources landing': PageParams;
  'Collection listing': PageParams;
  'Consumer List': PageParams;
  'Selling Tips List': PageParams;
  'Leadership list': PageParams;
};

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** Every route with its parameters, as navigators and screens declare them. */
export type AllRoutes = { [Name in RouteName]: ParamsOf<Name> };
