import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView as NativeVideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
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
  /** Called when the length turns out to be another. Browsers learn that of some films only on the way. */
  onDurationChange: (seconds: number) => void;
  /** Called when the picture starts to move, whoever started it */
  onPlaying: () => void;
  /** Called when the film stands still though it should play: a call took the sound, or the browser wants a press of its own */
  onInterrupt: () => void;
  onEnd: () => void;
  /** Called when the video can't be shown */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Left to itself, a player keeps the screen on also before its film has begun and after the end. */
function keepScreenOn(player: VideoPlayer, isOn: boolean): void {
  player.keepScreenOnWhilePlaying = isOn;
}

/** A video without controls, in its own proportions */
export function VideoView(props: VideoViewProps) {
  const { ref, uri, isPaused, onLoad, onProgress, onPlaying, onInterrupt, onEnd, onError, style, testID } = props;
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.5;
    created.keepScreenOnWhilePlaying = false;
  });

  // Android pauses only what plays when the app leaves the front: a film that is still loading would begin there.
  const isStill = !useIsInFront() || isPaused;
  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad({ duration, currentTime: player.currentTime }));
  // Android tells the time before there is a film, too.
  useEventListener(player, 'timeUpdate', ({ currentTime }) => player.duration !== 0 && onProgress(currentTime));
  const interruption = useRef<ReturnType<typeof setTimeout>>(undefined);
  const findInterruption = () => {
    clearTimeout(interruption.current);
    // One that waits for its connection or is over has another status.
    const isInterrupted = !isStill && !player.playing && player.status === 'readyToPlay';
    // A film also stops where the app leaves the front, which is told only after it.
    if (isInterrupted) interruption.current = setTimeout(onInterrupt, 300);
  };
  useEventListener(player, 'playingChange', () => {
    // The event may be late: somebody has pressed the button since.
    if (player.playing) onPlaying();
    findInterruption();
  });
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({ status }) => (status === 'error' ? onError() : findInterruption()));

  useEffect(() => {
    keepScreenOn(player, !isStill);
    if (isStill) player.pause();
    else if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
    else player.play();
    return () => clearTimeout(interruption.current);
  }, [player, isStill]);
  useImperativeHandle(ref, () => ({ seekTo: (seconds) => player.seekBy(seconds - player.currentTime) }));

  return <NativeVideoView player={player} nativeControls={false} contentFit="contain" style={style} testID={testID} />;
}

/** Streams fit themselves to the connection. */
export const playsStreams = true;
