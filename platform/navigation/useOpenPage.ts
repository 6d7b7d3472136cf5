import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { Page } from '@/platform/constants/routeParams';
import { openPage } from './openPage';

export function useOpenPage(): (page: Page) => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (page) => openPage(navigation, page);
}
