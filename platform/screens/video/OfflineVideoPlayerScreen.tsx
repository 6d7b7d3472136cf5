/*
 * Finds the local file of the video named in the route and plays it, without asking the network
 * for an address. When there is no file, or the player fails on it, the error page replaces the
 * player.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useVideoAnalytics } from '@/platform/analytics/useVideoAnalytics';
import { ErrorBoundaryContent } from '@/platform/components/errors/ErrorBoundaryContent';
import { VideoPlayer } from '@/platform/components/video/VideoPlayer';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { tryGetLocalVideoURL } from '@/platform/offline/localFiles';
import { useClosePlayer } from './useClosePlayer';

/** Plays the downloaded file of a video. */
export function OfflineVideoPlayerScreen() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { video } = useRoute<RouteProp<AllRoutes, 'Offline video player'>>().params;
  const analytics = useVideoAnalytics();
  const close = useClosePlayer(analytics);
  // The lookup is passed as a function, so it runs on the first render only. Clearing the state in
  // `onError` is therefore final for this visit: nothing looks the file up again.
  const [uri, setUri] = useState(() => tryGetLocalVideoURL(video.brightcoveId));

  if (!uri) return <ErrorBoundaryContent errorCode="unknown" navigation={navigation} />;
  return (
    <VideoPlayer
      uri={uri}
      onClosePress={close}
      onError={() => setUri(undefined)}
      unlockOrientations
      analytics={analytics}
      testID="video-player"
    />
  );
}
