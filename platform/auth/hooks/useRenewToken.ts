import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { renewingVar, renewToken } from '@/platform/auth/renewal';
import { getTokens } from '@/platform/auth/tokenStore';
import { getConnectivity } from '@/platform/device/connectivity';
import { hideSplashScreen } from '@/platform/device/splashScreen';
import { getOwner } from '@/platform/storage/owner';
import type { AuthTokens } from '@/platform/storage/types';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { within } from '@/platform/utils/within';
import { useNavigationAfterLogin } from './useNavigationAfterLogin';

/** Milliseconds that a session which still serves waits for its renewal: home is on the device, and the new tokens may come later. */
const PATIENCE = 2_000;

const doServe = (tokens?: AuthTokens | null): boolean => Boolean(tokens?.access_token && !(Date.parse(tokens.expires_at) <= Date.now()));

const report = (error: unknown): undefined => void console.warn('The session is not renewed', error);

/** Brings the last session back without asking anybody. Where that fails, it goes on once the internet or a late answer comes. */
export function useRenewToken() {
  const client = useApolloClient();
  const isFocused = useIsFocused();
  const isRenewing = useReactiveVar(renewingVar);
  const navigateAfterLogin = useNavigationAfterLogin(true);
  const [stage, setStage] = useState<'restoring' | 'restored' | 'failed'>('restoring');
  // Until there is internet, nobody knows whether the session goes on.
  const [isPending, setPending] = useState(false);

  const renewRequest = async (): Promise<void> => {
    const tokens = await getTokens();
    if (tokens?.refresh_token) {
      const renewal = renewToken(client, true);
      // A backend in trouble is like no backend: the tokens of yesterday may still do.
      await (doServe(tokens) ? within(PATIENCE, renewal) : renewal).catch(report);
    }
    const latest = await getTokens(true);
    if (doServe(latest)) return setStage('restored');
    setPending(Boolean(latest?.refresh_token) && !(await getConnectivity()).isInternetReachable);
    setStage('failed');
  };

  const leave = useEffectEvent(async () => {
    if (stage === 'restored') await navigateAfterLogin();
    await hideSplashScreen();
  });
  useEffect(() => {
    if (stage !== 'restoring') leave().catch(() => setStage('failed'));
  }, [stage]);

  // Whoever is signing in by now has no key yet.
  const isWaiting = () => stage === 'failed' && isFocused && getOwner() !== undefined;
  useInternetReachable(async () => setPending(isWaiting() && doServe(await renewToken(client, true).catch(report))));
  const goOn = useEffectEvent(async () => {
    if (isWaiting() && !isRenewing && doServe(await getTokens())) await navigateAfterLogin();
  });
  // The answer may have come while the next page of the login was open.
  useEffect(() => void goOn().catch(report), [isRenewing, isFocused]);

  return { renewLoading: stage !== 'failed', renewFailed: stage === 'failed' && !isPending, renewRequest };
}
