import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { LinkNavigation } from '@/platform/config/types/links';
import { homeRoutes, routes, tabs } from '@/platform/constants/routes';

type Navigation = Pick<NavigationProp<ParamListBase>, 'navigate' | 'getState' | 'getParent'>;

const knows = (navigation: Navigation | undefined, route: string): boolean =>
  navigation !== undefined && (navigation.getState().routeNames.includes(route) || knows(navigation.getParent(), route));

/** Reaches the pages that only tabs hold from everywhere, by way of the Home tab, which holds them all. */
export const toLinkNavigation = (navigation: Navigation): LinkNavigation => ({
  navigate: (route, params) => {
    // Links home lead back to it, others go on from where the user is.
    const pop = route === homeRoutes.HOME;
    if (knows(navigation, route)) navigation.navigate(route, params, { pop });
    else {
      const target = { screen: route, params, pop, initial: pop };
      navigation.navigate(routes.DASHBOARD, { screen: tabs.HOME, params: target }, { pop: true });
    }
  },
});
