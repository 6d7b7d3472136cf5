import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVideoAnalytics } from '@/platform/analytics/useVideoAnalytics';
import { Loading } from '@/platform/components/elementary/Loading';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { getVideoSource } from '@/platform/media/videoSource';
import { CloseButton } from '@/platform/components/video/player/CloseButton';
import { VideoPlayer } from '@/platform/components/video/VideoPlayer';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { tryGetLocalVideoURL } from '@/platform/offline/localFiles';
import { useVideoSecrets } from '@/platform/media/videoSecrets';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { useClosePlayer } from './useClosePlayer';

/** Plays a video from the video service. */
export function VideoPlayerScreen() {
  const { video } = useRoute<RouteProp<AllRoutes, 'Video player'>>().params;
  const analytics = useVideoAnalytics();
  const close = useClosePlayer(analytics);
  const { source, reached, breakOff, retry } = useVideoSource(video.brightcoveId ?? '', video.brightcoveAccountId);
  // Of what is streamed, only whole seconds are reported.
  const wholeSeconds = {
    ...analytics,
    onProgress: (position: number) => analytics.onProgress(Math.trunc(position)),
    onChangeDuration: (duration: number) => analytics.onChangeDuration(Math.trunc(duration)),
  };

  return (
    <View style={styles.screen}>
      {source ? (
        <VideoPlayer
          uri={source}
          autoPlay
          startAt={reached}
          audioOnly={video.audioOnly ?? false}
          onClosePress={close}
          onError={breakOff}
          unlockOrientations
          analytics={wholeSeconds}
          testID="video-player"
        />
      ) : (
        <>
          <CloseButton onPress={close} testID="video-player" />
          {source === null ? (
            <LoadFailure color="whiteAbsolute" onRetry={retry} testID="video-player-failure" />
          ) : (
            <Loading color="light-content" testID="video-player-loading" />
          )}
        </>
      )}
    </View>
  );
}

/** Where the film plays from: nothing while the service is asked; null where it has no answer, or the film broke off */
function useVideoSource(videoId: string, accountId: string | null | undefined) {
  const secrets = useVideoSecrets(accountId);
  const [source, setSource] = useState<string | null>();
  const [reached, setReached] = useState(0);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!secrets) return;
    let isAwaited = true;
    void getVideoSource(secrets, videoId)
      .catch((error: unknown) => {
        console.warn('A video does not open', error);
        // The app may not know yet that the line has died.
        return tryGetLocalVideoURL(videoId) ?? null;
      })
      .then((found) => isAwaited && setSource(found));
    return () => {
      isAwaited = false;
    };
  }, [secrets, videoId, attempt]);

  const retry = () => {
    setSource(undefined);
    setAttempt(attempt + 1);
  };
  useInternetReachable(() => {
    if (source === null) retry();
  });
  const breakOff = (second: number) => {
    setReached(second);
    setSource(null);
  };
  return { source, reached, breakOff, retry };
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.blackAbsolute } });
