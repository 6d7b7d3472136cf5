import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { platformConfigStore } from '@/platform/config';
import { commonDetailsRoutes, commonProfileRoutes, routes, tabs } from '@/platform/constants/routes';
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
      // Not the first screen of its tab, so that the way back leads to the menu.
      const target = { screen: route, params, initial: false };
      navigation.navigate(routes.DASHBOARD, { screen: tabs.MORE_TAB, params: target });
    }
  };
}
