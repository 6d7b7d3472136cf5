import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { showsPagesInside } from '@/platform/device/links';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { openLink } from './openLink';

type Page = Omit<AllRoutes[typeof routes.WEB_VIEW], 'authorized' | 'lessonConfig'>;

/**
 * Opens other people's pages, which get no rights: inside the app, or in a browser's tab of their own. Most forbid frames, or miss
 * their cookies there. On a shared device, the web view's screen first tells what the tab leaves behind.
 */
export function useOpenWebPage(): (page: Page) => void {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (page) => {
    if (showsPagesInside || sessionStorage.getItem('isPublicDevice')) navigation.navigate(routes.WEB_VIEW, { ...page, authorized: false });
    else void openLink(page.url);
  };
}
