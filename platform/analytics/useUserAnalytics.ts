import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { recall } from '@/platform/api/client/PersistedCache';
import { useCurrentUserLazyQuery, UserRankInfoDocument } from '@/platform/api/operations';
import { getConnectivity } from '@/platform/device/connectivity';
import { takeEarlyRank } from '@/platform/profile/earlyRank';
import { getUserRank } from '@/platform/profile/ranks';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { within } from '@/platform/utils/within';
import { useAE_NavigationUsed1 } from './navigationEvents';
import { useAE_ScreenViewed } from './screenViews';
import { sendAE_SessionStart, setUserAnalyticsParams } from './session';
import { useLazyUserRankInfo } from './useLazyUserRankInfo';

/** Milliseconds that the dashboard waits for what the analytics want to know of the user */
const PATIENCE = 5000;
/** Milliseconds that it waits for a rank which the device knows */
const RANK_PATIENCE = 1000;

const dataOf = <Data>(query: Promise<{ data?: Data }>): Promise<Data | undefined> =>
  query.then(
    ({ data }) => data,
    () => undefined,
  );

/**
 * Tells the analytics who the user is, then starts their session. The dashboard waits for `isInitiated`; where the user can't be
 * loaded it opens all the same, and the session starts once they are known.
 */
export function useUserAnalytics() {
  const client = useApolloClient();
  const [loadUser, { data: userData }] = useCurrentUserLazyQuery({ fetchPolicy: 'cache-first' });
  const { loadRank } = useLazyUserRankInfo(false, false);
  const [isInitiated, setIsInitiated] = useState(false);
  const hasStarted = useRef(false);

  async function startSession() {
    if (hasStarted.current) return;
    const loadedRank = takeEarlyRank() ?? dataOf(loadRank());
    const knownRank = () => recall(client.cache, { query: UserRankInfoDocument }) ?? loadedRank;
    const [userResult, rankResult] = await Promise.all([dataOf(loadUser()), within(RANK_PATIENCE, loadedRank).catch(knownRank)]);
    const user = userResult?.currentUser;
    const rank = getUserRank(rankResult).currentRankData;
    if (!user || !rank) {
      const { isInternetReachable } = await getConnectivity();
      if (!isInternetReachable) console.debug('no internet, skip analytic initialization');
      // Not everybody has a rank, so online it isn't waited for.
      if (!user || !isInternetReachable) return setIsInitiated(true);
    }
    if (hasStarted.current) return;
    hasStarted.current = true;

    console.debug('initialize analytic');
    await setUserAnalyticsParams(user, rank?.name).catch((error: unknown) => console.warn('The analytics do not know the user', error));
    // The screens that appear next report their first views in this session.
    void sendAE_SessionStart();
    setIsInitiated(true);
  }
  useFocusedScreen(() => void startSession());
  useInternetReachable(startSession);

  useEffect(() => {
    const timer = setTimeout(() => setIsInitiated(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return { isInitiated, userData };
}

/** For the first screen of each tab */
export function useDashboardAnalytics(): void {
  useAE_NavigationUsed1();
  useAE_ScreenViewed();
}
