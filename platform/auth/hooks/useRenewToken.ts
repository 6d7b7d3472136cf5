import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { doServe, getServingTokens, renewalsVar, renewToken } from '@/platform/auth/renewal';
import { getTokens } from '@/platform/auth/tokenStore';
import { getConnectivity } from '@/platform/device/connectivity';
import { hideSplashScreen } from '@/platform/device/splashScreen';
import { getOwner } from '@/platform/storage/owner';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { useNavigationAfterLogin } from './useNavigationAfterLogin';

const report = (error: unknown): undefined => void console.warn('The session is not renewed', error);

/** Brings the last session back without asking anybody. Where that fails, it goes on once the internet or a late answer comes. */
export function useRenewToken() {
  const client = useApolloClient();
  const isFocused = useIsFocused();
  const renewals = useReactiveVar(renewalsVar);
  const navigateAfterLogin = useNavigationAfterLogin(true);
  const [stage, setStage] = useState<'restoring' | 'restored' | 'failed'>('restoring');
  // Until there is internet, nobody knows whether the session goes on.
  const [isPending, setPending] = useState(false);

  const renewRequest = async (): Promise<void> => {
    // A backend in trouble is like no backend: the tokens of yesterday may still do.
    if ((await getTokens())?.refresh_token) await getServingTokens(client, true);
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
    if (isWaiting() && doServe(await getTokens())) await navigateAfterLogin();
  });
  // The answer may have come while the next page of the login was open.
  useEffect(() => void goOn().catch(report), [renewals, isFocused]);

  return { renewLoading: stage !== 'failed', renewFailed: stage === 'failed' && !isPending, renewRequest };
}
