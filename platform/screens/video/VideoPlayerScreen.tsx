import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVideoAnalytics } from '@/platform/analytics/useVideoAnalytics';
import { Loading } from '@/platform/components/elementary/Loading';
import { ErrorBoundaryContent } from '@/platform/components/errors/ErrorBoundaryContent';
import { getVideoSource } from '@/platform/media/videoSource';
import { CloseButton } from '@/platform/components/video/player/CloseButton';
import { VideoPlayer } from '@/platform/components/video/VideoPlayer';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { useVideoSecrets } from '@/platform/media/videoSecrets';
import { useClosePlayer } from './useClosePlayer';

/** Plays a video from the video service. */
export function VideoPlayerScreen() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { video } = useRoute<RouteProp<AllRoutes, 'Video player'>>().params;
  const analytics = useVideoAnalytics();
  const close = useClosePlayer(analytics);
  const { source, fail } = useVideoSource(video.brightcoveId ?? '', video.brightcoveAccountId);
  // Of what is streamed, only whole seconds are reported.
  const wholeSeconds = {
    ...analytics,
    onProgress: (position: number) => analytics.onProgress(Math.trunc(position)),
    onChangeDuration: (duration: number) => analytics.onChangeDuration(Math.trunc(duration)),
  };

  if (source === null) return <ErrorBoundaryContent errorCode="unknown" navigation={navigation} />;
  return (
    <View style={styles.screen}>
      {source ? (
        <VideoPlayer
          uri={source}
          autoPlay
          audioOnly={video.audioOnly ?? false}
          onClosePress={close}
          onError={fail}
          unlockOrientations
          analytics={wholeSeconds}
          testID="video-player"
        />
      ) : (
        <>
          <CloseButton onPress={close} testID="video-player" />
          <Loading color="light-content" testID="video-player-loading" />
        </>
      )}
    </View>
  );
}

/** Nothing while the service is asked; null where it has no answer */
function useVideoSource(videoId: string, accountId: string | null | undefined) {
  const secrets = useVideoSecrets(accountId);
  const [source, setSource] = useState<string | null>();
  const fail = () => setSource(null);

  useEffect(() => {
    if (!secrets) return;
    let isAwaited = true;
    void getVideoSource(secrets, videoId)
      .catch((error: unknown) => {
        console.warn('A video does not open', error);
        return null;
      })
      .then((found) => isAwaited && setSource(found));
    return () => {
      isAwaited = false;
    };
  }, [secrets, videoId]);
  return { source, fail };
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.blackAbsolute } });
