/*
 * Asks the video service for a film's address and plays it, with a spinner while asking and a
 * retry when there is no source. `useVideoSource` holds the address and the second reached. A
 * break in playback clears the first and keeps the second, so the player is taken down and the
 * next one starts where the film stopped. Closing goes through `useClosePlayer`, with or without a
 * player on screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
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
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { useClosePlayer } from './useClosePlayer';

/** Plays a video from the video service. */
export function VideoPlayerScreen() {
  const { video } = useRoute<RouteProp<AllRoutes, 'Video player'>>().params;
  const analytics = useVideoAnalytics();
  const close = useClosePlayer(analytics);
  const { source, reached, isLoading, breakOff, retry } = useVideoSource(video.brightcoveId ?? '', video.brightcoveAccountId);
  // Of what is streamed, only whole seconds are reported.
  const wholeSeconds = {
    ...analytics,
    // This and the next handler replace those spread above, so they must come after the spread: a
    // position of 12.9 is reported as 12.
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
          {isLoading ? (
            <Loading color="light-content" testID="video-player-loading" />
          ) : (
            <LoadFailure color="whiteAbsolute" onRetry={retry} testID="video-player-failure" />
          )}
        </>
      )}
    </View>
  );
}

/** Where the film plays from: nothing before the service has said so, and once the film has broken off */
function useVideoSource(videoId: string, accountId: string | null | undefined) {
  const secrets = useVideoSecrets(accountId);
  const [source, setSource] = useState<string>();
  const [reached, setReached] = useState(0);
  const { activity, error, ask, retry } = useLatestRequest('loading');
  // As an effect event it sees the current secrets and id without being a dependency itself. Until
  // the secrets are there it does nothing, and the effect below calls it again once they change.
  const load = useEffectEvent(() => {
    if (!secrets) return;
    const find = () =>
      getVideoSource(secrets, videoId).catch((failure: unknown) => {
        // The app may not know yet that the line has died.
        const kept = tryGetLocalVideoURL(videoId);
        // A downloaded copy counts as a success. Without one the first failure is thrown on, so
        // that `ask` learns of it and the retry is offered.
        if (kept) return kept;
        throw failure;
      });
    void ask('loading', find, setSource);
  });
  useEffect(() => load(), [secrets, videoId]);

  const isLoading = activity !== undefined;
  // No source, no request and no error together mean that a film was playing and stopped. After a
  // failed request `error` is set, so this is false and the listener below leaves that case alone.
  const hasBrokenOff = !source && !isLoading && !error;
  useInternetReachable(() => {
    if (hasBrokenOff) void retry();
  });
  // Starts no new request: the effect depends only on secrets and id. The film waits for a press
  // or for the connection, and then `reached` becomes the new player's `startAt`.
  const breakOff = (second: number) => {
    setReached(second);
    setSource(undefined);
  };
  return { source, reached, isLoading, breakOff, retry };
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.blackAbsolute } });
