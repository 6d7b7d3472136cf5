import type { RouteName } from './routes';

/** The parameters of each route. A route that is not listed takes none. */
export type RouteParams = {
  Dashboard: { deeplink?: string } | undefined;
};

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** Every route with its parameters, as navigators and screens declare them. */
export type AllRoutes = { [Name in RouteName]: ParamsOf<Name> };
