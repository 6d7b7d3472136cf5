import { useApolloClient } from '@apollo/client/react';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { initHeroImagesStore } from '@/platform/components/heroes/heroImages';
import { showKnownBookmarks, syncOfflineBookmarks } from '@/platform/marks/bookmarks';
import { useUserSession } from '@/platform/profile/currentUser';
import { useIsProfileUpdating } from '@/platform/profile/profileUpdating';
import { useOwner } from '@/platform/storage/owner';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** Milliseconds that the first screens have the network and the processor for themselves */
const HEAD_START = 3000;

function useBackgroundWork() {
  const client = useApolloClient();
  const { tokens } = useSessionContext().sessionState;
  const owner = useOwner();
  const { isInitialized } = useTracker();
  const { isInternetReachable } = useInternetContext();
  const isProfileUpdating = useIsProfileUpdating();

  useEffect(() => {
    if (owner) void showKnownBookmarks(client, owner);
  }, [client, owner]);

  const isReady = Boolean(tokens?.access_token && isInitialized && !isProfileUpdating);
  const work = useEffectEvent((user: string) => {
    if (!isInternetReachable) return;
    void syncOfflineBookmarks(client, user);
    void initHeroImagesStore(client);
  });
  // A return of the internet starts it anew: what was done offline waits for that.
  useEffect(() => {
    if (!isReady || !owner) return;
    // An outage ends for all phones at once, and they must not all ask in the same moment.
    const timer = setTimeout(() => work(owner), HEAD_START * (1 + Math.random()));
    return () => clearTimeout(timer);
  }, [isReady, owner, isInternetReachable]);
}

/** Around the screen of a signed-in user: sends what was done offline, and fetches pictures before they are needed. */
export const withAuth = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithAuth(props: Props) {
    useUserSession();
    useBackgroundWork();
    return <Screen {...props} />;
  };
