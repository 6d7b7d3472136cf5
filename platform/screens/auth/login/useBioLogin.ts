import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { getFailureKey, getUserInfo, markFirstLaunch, useBiometric, useLoginRequest, useNavigationAfterLogin } from '@/platform/auth';
import { LoginRefused } from '@/platform/auth/hooks/useLoginRequest';
import { platformConfigStore } from '@/platform/config';
import { checkSensor } from '@/platform/device/biometrics';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** Signs in with the credentials behind the user's fingerprint, where the user chose that. */
export function useBioLogin() {
  const client = useApolloClient();
  const { isInternetReachable } = useInternetContext();
  const { initBiometry, askPermission, getCredentials, clearCredentials } = useBiometric();
  const requestLogin = useLoginRequest();
  const navigateAfterLogin = useNavigationAfterLogin();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState('');

  const signIn = async ({ email, password }: { email: string; password: string }): Promise<string> => {
    const user = await getUserInfo(client, platformConfigStore.applicationType.monobrandKey, email);
    if (!user) return getFailureKey();
    if (!user.hasAccess) return 'forms.user.fields.email.errors.userDontHavePermission';
    try {
      await requestLogin({ email, password, publicDevice: false });
      await navigateAfterLogin();
      return '';
    } catch (failure) {
      console.error('Error while bio login', failure);
      return failure instanceof LoginRefused ? 'pages.login.password.incorrect' : getFailureKey();
    }
  };

  const bioRequest = async (): Promise<void> => {
    if (!isInternetReachable) return;
    const { isBiometryUsed, credentialsStored } = await initBiometry();
    if (!isBiometryUsed || !credentialsStored || !(await checkSensor()).available) return;
    // An earlier installation left them; they are nobody's now.
    if (await markFirstLaunch()) return clearCredentials();

    const credentials = await askPermission()
      .then(getCredentials)
      .catch(() => undefined);
    if (!credentials) return;
    setLoading(true);
    setError(await signIn(credentials));
    setLoading(false);
  };

  return { bioRequest, loading, error };
}
