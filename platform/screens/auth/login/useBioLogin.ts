import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { UserStatus } from '@/platform/api/generated/schema';
import { getFailureKey } from '@/platform/auth/failureKey';
import { markFirstLaunch } from '@/platform/auth/firstLaunch';
import { useBiometric } from '@/platform/auth/hooks/useBiometric';
import { LoginRefused, useLoginRequest } from '@/platform/auth/hooks/useLoginRequest';
import { useNavigationAfterLogin } from '@/platform/auth/hooks/useNavigationAfterLogin';
import { getUserInfo } from '@/platform/auth/userInfo';
import { platformConfigStore } from '@/platform/config/store';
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
    // Nothing is wrong with the password. How else an account stands, those are told who type their address.
    if (user.status === UserStatus.Blocked || user.status === UserStatus.Rejected) return 'pages.login.blocked.message';
    if (user.status !== UserStatus.Registered) return '';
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
