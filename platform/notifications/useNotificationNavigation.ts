import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { platformConfigStore } from '@/platform/config/store';
import type { Page } from '@/platform/constants/routeParams';
import { commonDetailsRoutes, commonProfileRoutes, routes, tabs } from '@/platform/constants/routes';
import { getExistingPage, openInTab, openPage } from '@/platform/navigation/openPage';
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
    const page = getExistingPage(navigation, link);
    const { route, params } = page;
    if (pagesOverTabs.includes(route)) {
      openPage(navigation, { route, params: { ...params, brandUUID: platformConfigStore.monobrand?.uuid } } as Page);
    } else if (route === commonProfileRoutes.PROFILE && params && 'id' in params) openPage(navigation, page);
    else openInTab(navigation, tabs.MORE_TAB, page);
  };
}
