import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { platformConfigStore } from '@/platform/config/store';
import { commonDetailsRoutes, commonProfileRoutes, moreRoutes, routes, tabs } from '@/platform/constants/routes';
import type { NotificationLink } from './events';

const pagesOverTabs: string[] = [
  commonDetailsRoutes.LESSON_DETAILS,
  commonDetailsRoutes.SPP,
  commonDetailsRoutes.ARTICLE_DETAILS,
  commonDetailsRoutes.RESOURCE_DETAILS,
  routes.POST_DETAILS,
];

/** Follows the link of a toast: single items open over the tabs, everything else in the More tab. */
export function useNotificationNavigation(): (link?: NotificationLink) => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  return (link) => {
    if (!link) return;
    const { route, params }: { route: string; params?: object } = link;
    if (pagesOverTabs.includes(route)) {
      navigation.navigate(route, { ...params, brandUUID: platformConfigStore.monobrand?.uuid });
    } else if (route === commonProfileRoutes.PROFILE && params) {
      navigation.navigate(route, params);
    } else {
      const tabsState = navigation.getState().routes.find(({ name }) => name === routes.DASHBOARD)?.state;
      const isMenuOpen = tabsState?.routes.some(({ name, state }) => name === tabs.MORE_TAB && state);
      // A tab that opens only now gets its menu too, for the way back.
      const newStack = { state: { routes: [{ name: moreRoutes.MORE }, { name: route, params }] } };
      navigation.navigate(routes.DASHBOARD, { screen: tabs.MORE_TAB, params: isMenuOpen ? { screen: route, params } : newStack });
    }
  };
}
