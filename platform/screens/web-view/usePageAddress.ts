import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { getSetting } from '@/platform/device/settings';

/** Hosts that content sends people to who are done with it */
const EXIT_HOSTS = [getSetting('WEB_VIEW_EXIT_HOST') ?? 'www.google.com'];

/** The address as a page tells it: one that is only a host has a slash behind it there. */
const toldAs = (address: string): string => (URL.canParse(address) ? new URL(address).href : address);

/** Leaves the web view when its page arrives at an address that ends the visit. */
export function usePageAddress(url: string, redirectUrl?: string) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const isLaunched = useRef(false);

  return (address: string, isLoading: boolean): void => {
    if (!isLaunched.current && address === url) {
      isLaunched.current = !isLoading;
      return;
    }
    const host = URL.canParse(address) ? new URL(address).host : '';
    const isExit = EXIT_HOSTS.includes(host) || (redirectUrl !== undefined && address === toldAs(redirectUrl));
    // Android tells each address twice, and the second time another screen may be in front.
    if (isExit && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    if (address === toldAs(`${getSetting('FR_URL')}#login`)) navigation.navigate(routes.LOGIN);
  };
}
