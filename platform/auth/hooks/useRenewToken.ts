import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { renewToken } from '@/platform/auth/renewal';
import { getTokens } from '@/platform/auth/tokenStore';
import { hideSplashScreen } from '@/platform/device/splashScreen';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useNavigationAfterLogin } from './useNavigationAfterLogin';

/** Whether the device holds a session that still serves; makes it the app's. */
async function adoptStoredSession(): Promise<boolean> {
  const tokens = await getTokens(true);
  return Boolean(tokens?.access_token && (!tokens.expires_at || Date.parse(tokens.expires_at) > Date.now()));
}

/** Brings the last session back without asking anybody. */
export function useRenewToken() {
  const client = useApolloClient();
  const { isInternetReachable } = useInternetContext();
  const [renewLoading, setRenewLoading] = useState(true);
  const [renewFailed, setRenewFailed] = useState(false);
  const navigateAfterLogin = useNavigationAfterLogin(true);

  const renewRequest = async (): Promise<void> => {
    setRenewLoading(true);
    try {
      if (isInternetReachable && (await getTokens())?.refresh_token) {
        // A backend in trouble is like no backend: the tokens of yesterday may still do.
        await renewToken(client, true).catch((error: unknown) => console.warn('The session is not renewed', error));
      }
      if (!(await adoptStoredSession())) throw new Error('There is no session to restore');
      await navigateAfterLogin();
    } catch (error) {
      console.debug('The user has to sign in', error);
      setRenewFailed(true);
      setRenewLoading(false);
    }
    await hideSplashScreen();
  };

  return { renewLoading, renewFailed, renewRequest };
}
