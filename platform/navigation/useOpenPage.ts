/*
 * Binds openPage to the navigation of the calling component, so callers pass just a page and
 * perhaps a tab.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { Page } from '@/platform/constants/routeParams';
import { openPage } from './openPage';

export function useOpenPage(): (page: Page, tab?: string) => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (page, tab) => openPage(navigation, page, tab);
}
