import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { useComposerOpen } from '@/platform/community/comments/useComposerOpen';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useOwner } from '@/platform/storage/owner';
import { hasUntriedRecords } from '@/platform/tracker/offlineProgress';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { useInternetContext } from '@/platform/utils/InternetContext';

function useProgressCheck() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const isFocused = useIsFocused();
  const owner = useOwner();
  const { isInternetReachable } = useInternetContext();
  const { isOnlineTracker } = useTracker();
  const isWriting = useComposerOpen();

  const openSync = useEffectEvent(() => navigation.navigate(routes.PROGRESS_SYNC, { overlay: true }));
  useEffect(() => {
    // The page would close the box in which somebody writes a comment.
    if (!isFocused || isWriting || !isInternetReachable || !isOnlineTracker || !owner) return;
    let isCurrent = true;
    void hasUntriedRecords(owner).then((isWaiting) => isWaiting && isCurrent && openSync());
    return () => {
      isCurrent = false;
    };
  }, [isFocused, isWriting, isInternetReachable, isOnlineTracker, owner]);
}

/** Lets people send what they learned offline as soon as that is possible. */
export const withProgressSync = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithProgressSync(props: Props) {
    useProgressCheck();
    return <Screen {...props} />;
  };
