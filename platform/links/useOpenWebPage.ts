import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { showsPagesInside } from '@/platform/device/links';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { withScheme } from './address';
import { openLink } from './openLink';

type Page = Omit<AllRoutes[typeof routes.WEB_VIEW], 'authorized' | 'lessonConfig'>;

/** Opens an address outside the app. On a shared device, the web view's screen first tells what a browser's tab leaves behind. */
export function useOpenOutside(): (link: string, isPublicDevice?: boolean) => void {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (link, isPublicDevice = sessionStorage.getItem('isPublicDevice')) => {
    const staysInBrowser = !showsPagesInside && /^http/i.test(withScheme(link));
    if (isPublicDevice && staysInBrowser) navigation.navigate(routes.WEB_VIEW, { url: link, authorized: false });
    else void openLink(link);
  };
}

/**
 * Opens other people's pages, which get no rights: inside the app, or in a browser's tab of their own. Most forbid frames, or miss
 * their cookies there.
 */
export function useOpenWebPage(): (page: Page, isPublicDevice?: boolean) => void {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const openOutside = useOpenOutside();
  return (page, isPublicDevice) => {
    if (showsPagesInside) navigation.navigate(routes.WEB_VIEW, { ...page, authorized: false });
    else openOutside(page.url, isPublicDevice);
  };
}
