import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useBffProviderLinks } from '@/platform/auth/hooks/useBffProviderLinks';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';

export function useUnlockAccount() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { MFA_UNLOCK_ACCOUNT_URL: url, MFA_UNLOCK_ACCOUNT_SUCCESS_URL: redirectUrl } = useBffProviderLinks();
  return {
    availableLinks: Boolean(url && redirectUrl),
    unlockAccount: () => {
      if (url) navigation.navigate(routes.WEB_VIEW, { url, redirectUrl, authorized: false });
    },
  };
}
