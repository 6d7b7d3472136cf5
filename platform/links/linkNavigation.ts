import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { LinkNavigation } from '@/platform/config/types/links';
import { homeRoutes, routes, tabs } from '@/platform/constants/routes';

type Navigation = Pick<NavigationProp<ParamListBase>, 'navigate' | 'getState' | 'getParent'>;

const ancestors = (navigation: Navigation | undefined): Navigation[] =>
  navigation ? [navigation, ...ancestors(navigation.getParent())] : [];

/** Reaches the pages that only tabs hold from everywhere, by way of the Home tab, which holds them all. */
export const toLinkNavigation = (navigation: Navigation): LinkNavigation => ({
  navigate: (route, params) => {
    // Links home lead back to it, others go on from where the user is.
    const pop = route === homeRoutes.HOME;
    const states = ancestors(navigation).map((ancestor) => ancestor.getState());
    if (states.some(({ routeNames }) => routeNames.includes(route))) {
      navigation.navigate(route, params, { pop });
      return;
    }
    const areTabsOpen = states.at(-1)?.routes.some(({ name, state }) => name === routes.DASHBOARD && state);
    // Tabs that open only now would forget the home screen behind the page, or the page itself.
    const newStack = { state: { routes: [{ name: homeRoutes.HOME }, ...(pop ? [] : [{ name: route, params }])] } };
    const target = areTabsOpen ? { screen: route, params, pop } : newStack;
    navigation.navigate(routes.DASHBOARD, { screen: tabs.HOME, params: target }, { pop: true });
  },
});
