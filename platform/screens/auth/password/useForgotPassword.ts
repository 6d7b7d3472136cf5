/*
 * Chooses the way to a new password by isSso. SSO users go to the provider's page, with the
 * public-device flag passed along to useOpenWebPage, and others to the AUTH_ERROR route, which
 * gets their email.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useBffProviderLinks } from '@/platform/auth/hooks/useBffProviderLinks';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { useOpenWebPage } from '@/platform/links/useOpenWebPage';

/** The identity provider resets the passwords that it keeps; everybody else gets a mail. */
export function useForgotPassword(isSso: boolean, email: string, isPublicDevice: boolean) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const openWebPage = useOpenWebPage();
  const { MFA_RESET_PASSWORD_URL: url, MFA_RESET_PASSWORD_SUCCESS_URL: redirectUrl } = useBffProviderLinks();
  return {
    availableLinks: Boolean(url && redirectUrl),
    forgotPassword: () => {
      // This way needs no provider links, so it works even while availableLinks is false.
      if (!isSso) navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.UpdatePassword, email });
      else if (url) openWebPage({ url, redirectUrl }, isPublicDevice);
    },
  };
}
