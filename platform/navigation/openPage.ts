import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import type { Page } from '@/platform/constants/routeParams';
import { commonProfileRoutes, homeRoutes, moreRoutes, type RouteName, routes, tabs } from '@/platform/constants/routes';

/*
 * Which to take: `pushPage` for an item's page, which may lie on top of another of its kind; `openPage` for lists, links and
 * notifications, from wherever the user is; `openInTab` only where the page has to open in a certain tab.
 */

export type Navigation = Pick<NavigationProp<ParamListBase>, 'navigate' | 'getState' | 'getParent'>;

const firstPages = { [tabs.HOME]: homeRoutes.HOME, [tabs.MORE_TAB]: moreRoutes.MORE };

/** Where people find what a build has no page for: their posts are in their profile. */
const standIns: Partial<Record<RouteName, Page>> = { [routes.POST_DETAILS]: { route: commonProfileRoutes.PROFILE } };

const getStates = (navigation: Navigation | undefined): ReturnType<Navigation['getState']>[] =>
  navigation ? [navigation.getState(), ...getStates(navigation.getParent())] : [];

const isReachable = (navigation: Navigation, route: string): boolean =>
  getStates(navigation).some(({ routeNames }) => routeNames.includes(route));

export const getExistingPage = (navigation: Navigation, page: Page): Page =>
  isReachable(navigation, page.route) ? page : (standIns[page.route] ?? page);

/** Opens a page in a tab, above the tab's first page if that tab opens only now. */
export function openInTab(navigation: Navigation, tab: keyof typeof firstPages, { route, params }: Page): void {
  const first = firstPages[tab];
  // Links to a tab's first page lead back to it, others go on from where the user is.
  const pop = route === first;
  const dashboard = getStates(navigation)
    .at(-1)
    ?.routes.find(({ name }) => name === routes.DASHBOARD);
  // A stack given whole would replace one that has just opened, with all that its first page has loaded.
  const stack = dashboard?.state
    ? { screen: route, params, pop, initial: false }
    : { state: { routes: [{ name: first }, ...(pop ? [] : [{ name: route, params }])] } };
  navigation.navigate(routes.DASHBOARD, { screen: tab, params: stack }, { pop: true });
}

/** Opens a page in the tab that the build has for it, else where the user is or in the Home tab, which holds them all. */
export function openPage(navigation: Navigation, wanted: Page, tab?: string): void {
  const page = getExistingPage(navigation, wanted);
  const { route, params }: { route: string; params?: object } = page;
  if (tab && isReachable(navigation, tab)) return navigation.navigate(tab, { screen: route, params });
  if (isReachable(navigation, page.route)) navigation.navigate(route, params, { pop: route === homeRoutes.HOME });
  else openInTab(navigation, tabs.HOME, page);
}

/** Puts a page on top of the calling one; false in builds that leave it out. */
export function pushPage(navigation: Navigation & Pick<NavigationProp<ParamListBase>, 'dispatch'>, { route, params }: Page): boolean {
  if (!isReachable(navigation, route)) {
    console.warn(`There is no screen for ${route}`);
    return false;
  }
  navigation.dispatch(StackActions.push(route, params));
  return true;
}
