import { type NavigationProp, type NavigationState, useNavigation } from '@react-navigation/native';
import { biometryStore, refreshBiometry } from '@/platform/auth/biometry';
import { readCredentials } from '@/platform/auth/credentials';
import { markFirstLaunch } from '@/platform/auth/firstLaunch';
import { interruptionVar } from '@/platform/auth/interruption';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { getInitialDeepLink } from '@/platform/links/initialLink';
import { useRequestBrandInfo } from '@/platform/settings/brandInfo';
import { getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { hasUntriedRecords } from '@/platform/tracker/offlineProgress';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { within } from '@/platform/utils/within';

const BRAND_PATIENCE = 5_000;

/** Whether there is a login to put behind a finger, and its user has not said yet whether to. */
async function isBiometryOpen(): Promise<boolean> {
  const credentials = await readCredentials();
  return Boolean(credentials?.password) && credentials?.isBiometryUsed === undefined;
}

const withoutLink = (route: NavigationState['routes'][number]) =>
  route.name === routes.DASHBOARD ? { ...route, params: undefined } : route;

/**
 * Opens the first screen of a session in place of all others. A restored session asks for no missing details of the profile, and
 * who has just answered the question for the fingerprint does not meet it again, though the device may not have kept the answer.
 */
export function useNavigationAfterLogin(isRestored = false): (password?: string, hasChosen?: boolean) => Promise<void> {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const requestBrandInfo = useRequestBrandInfo();
  const { isInternetReachable } = useInternetContext();

  return async (password, hasChosen = false) => {
    // The brand is the same for everybody, and the start has usually found it.
    if (platformConfigStore.monobrand === undefined) {
      await within(BRAND_PATIENCE, requestBrandInfo()).catch((error: unknown) => console.warn('The brand info comes later', error));
    } else if (!isRestored) {
      // The login has emptied the cache, in which a start without internet finds the brand.
      void requestBrandInfo();
    }
    await markFirstLaunch().catch((error: unknown) => console.warn('The next launch counts as the first again', error));

    const email = sessionStorage.getItem('email') ?? '';
    const biometry = biometryStore() ?? (await refreshBiometry().catch(() => undefined));
    if (!hasChosen && biometry?.available && !sessionStorage.getItem('isPublicDevice') && (await isBiometryOpen())) {
      const offer = { type: AuthErrorType.BiometricToggle, biometryType: biometry.biometryType, email, password };
      return navigation.reset({ index: 0, routes: [{ name: routes.AUTH_ERROR, params: offer }] });
    }
    const { owner, pages } = interruptionVar() ?? {};
    interruptionVar(undefined);
    const deeplink = await getInitialDeepLink();
    if (isInternetReachable && (await hasUntriedRecords(getOwner() ?? ''))) {
      return navigation.reset({ index: 0, routes: [{ name: routes.PROGRESS_SYNC, params: { deeplink } }] });
    }
    if (!isRestored) sessionStorage.setItem('shouldCheckUserSettings', true);
    // Whoever was signed out in the middle of something goes on there, unless a link has opened the app since.
    if (!deeplink && pages && owner === getOwner()) navigation.reset({ ...pages, routes: pages.routes.map(withoutLink) } as never);
    else navigation.reset({ index: 0, routes: [{ name: routes.DASHBOARD, params: { deeplink } }] });
  };
}
