import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView as NativeVideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsInFront } from './appFront';

export type VideoViewHandle = { seekTo: (seconds: number) => void };

export type VideoViewProps = {
  ref?: Ref<VideoViewHandle>;
  /** Address of a local file or a stream */
  uri: string;
  isPaused: boolean;
  onLoad: (video: { duration: number; currentTime: number }) => void;
  /** Called twice a second while the video plays */
  onProgress: (seconds: number) => void;
  /** Called when the picture starts to move, whoever started it */
  onPlaying: () => void;
  onEnd: () => void;
  /** Called when the video can't be shown */
  onError: () => void;
  /** Called when the browser wants a press of its own before it plays */
  onRefuse: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Left to itself, a player keeps the screen on also before its film has begun and after the end. */
function keepScreenOn(player: VideoPlayer, isOn: boolean): void {
  player.keepScreenOnWhilePlaying = isOn;
}

/** A video without controls, in its own proportions */
export function VideoView({ ref, uri, isPaused, onLoad, onProgress, onPlaying, onEnd, onError, style, testID }: VideoViewProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.5;
    created.keepScreenOnWhilePlaying = false;
  });

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad({ duration, currentTime: player.currentTime }));
  // Android tells the time before there is a film, too.
  useEventListener(player, 'timeUpdate', ({ currentTime }) => player.duration !== 0 && onProgress(currentTime));
  useEventListener(player, 'playingChange', ({ isPlaying }) => isPlaying && onPlaying());
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError());

  // Android pauses only what plays when the app leaves the front: a film that is still loading would begin there.
  const isStill = !useIsInFront() || isPaused;
  useEffect(() => {
    keepScreenOn(player, !isStill);
    if (isStill) player.pause();
    else if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
    else player.play();
  }, [player, isStill]);
  useImperativeHandle(ref, () => ({ seekTo: (seconds) => player.seekBy(seconds - player.currentTime) }));

  return <NativeVideoView player={player} nativeControls={false} contentFit="contain" style={style} testID={testID} />;
}

/** Streams fit themselves to the connection. */
export const playsStreams = true;
