import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import type { Language } from '@/platform/api/generated/schema';
import { getServingTokens } from '@/platform/auth/renewal';
import { getOwner, useOwner } from '@/platform/storage/owner';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { getRetryPause } from '@/platform/utils/retryPause';
import type { GetTokens } from './LRSTracker';
import { requestLRSTracker } from './requestLRSTracker';
import { getOnlineTracker, idleTracker, offlineTracker, type Tracker, waitingTracker } from './trackers';
import { useResending } from './useResending';

/** The tracker of the session: the online one as soon as the backend has named a record store, until then the queue of this device. */
export function useSessionTracker(getTokens: GetTokens): Tracker {
  const client = useApolloClient();
  const { tokens, language, email } = useSessionContext().sessionState;
  const owner = useOwner();
  // The store knows people by it: what is learned under an old one would count for nobody. Until the profile has come, the key of
  // most people tells it.
  const address = email === undefined && owner?.includes('@') ? owner : email || null;
  const { isInternetReachable } = useInternetContext();
  const [online, setOnline] = useState<{ owner: string; tracker: Tracker }>();
  const currentGetTokens = useRef(getTokens);
  useEffect(() => {
    currentGetTokens.current = getTokens;
  });

  const isSignedIn = Boolean(tokens?.access_token && owner);
  useEffect(() => {
    if (!isInternetReachable || !isSignedIn || !owner) return;
    let isStale = false;
    let failures = 0;
    let retry: ReturnType<typeof setTimeout> | undefined;

    const getOwnTokens = async () => {
      await getServingTokens(client, false);
      // With another user's token, the store would record this learning for that user.
      if (getOwner() !== owner) throw new Error('Somebody else is signed in');
      return currentGetTokens.current();
    };
    const attempt = async () => {
      try {
        const lrsTracker = await requestLRSTracker(client, language as Language | undefined, getOwnTokens);
        if (isStale) return;
        setOnline(lrsTracker ? { owner, tracker: getOnlineTracker(owner, lrsTracker) } : undefined);
        if (lrsTracker) return;
      } catch (error) {
        console.debug('The record store is not known yet', error);
      }
      if (!isStale) retry = setTimeout(() => void attempt(), getRetryPause(++failures));
    };
    void attempt();
    return () => {
      isStale = true;
      clearTimeout(retry);
    };
  }, [client, owner, address, isInternetReachable, isSignedIn, language]);

  const current = isInternetReachable && isSignedIn && online?.owner === owner ? online?.tracker : undefined;
  useResending(owner, current?.lrsTracker);

  if (!tokens && !owner) return idleTracker;
  return current ?? (isInternetReachable === false ? offlineTracker : waitingTracker);
}
