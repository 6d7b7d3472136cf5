import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { getSetting } from '@/platform/device/settings';
import { isOwnSite } from '@/platform/links/address';
import { followLink, hasScreen, isHome } from '@/platform/links/followLink';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Hosts that content sends people to who are done with it */
const EXIT_HOSTS = [getSetting('WEB_VIEW_EXIT_HOST') ?? 'www.google.com'];

/** The address as a page tells it: one that is only a host has a slash behind it there. */
const toldAs = (address: string): string => (URL.canParse(address) ? new URL(address).href : address);

/** Leaves the web view when its page arrives at an address that ends the visit, or that the app itself has a screen for. */
export function usePageAddress(url: string, redirectUrl?: string) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  const isLaunched = useRef(false);

  return (address: string, isLoading: boolean): void => {
    if (!isLaunched.current && address === url) {
      isLaunched.current = !isLoading;
      return;
    }
    const page = URL.canParse(address) ? new URL(address) : undefined;
    const isLogin = address === toldAs(`${getSetting('FR_URL')}#login`);
    const isExit = EXIT_HOSTS.includes(page?.host ?? '') || (redirectUrl !== undefined && address === toldAs(redirectUrl));
    // Where the site is what visits end with, its home page means the end.
    const isEnd = isLogin || (isExit && page !== undefined && isHome(page));
    // It would open as an app within the app. Pages that the site holds itself may have addresses like those of screens.
    const isLink = page !== undefined && !isEnd && !redirectUrl && hasScreen(page) && !isOwnSite(new URL(url));
    // Android tells each address twice, and the second time another screen may be in front.
    if ((isExit || isLink) && navigation.isFocused() && navigation.canGoBack()) {
      navigation.goBack();
      if (isLink) followLink(page, navigation, f);
    }
    if (isLogin) navigation.navigate(routes.LOGIN);
  };
}
