import { createElement, type SyntheticEvent, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoViewProps } from './videoView';

export type { VideoViewHandle, VideoViewProps } from './videoView';

type Report = SyntheticEvent<HTMLVideoElement>;

export function VideoView(props: VideoViewProps) {
  const { ref, uri, isPaused, onLoad, onProgress, onPlaying, onEnd, onError, style, testID } = props;
  const view = useRef<HTMLVideoElement>(null);
  const refuse = useEffectEvent((error: unknown) => {
    // A pause or another video that comes in between is no refusal.
    if ((error as Error).name === 'NotAllowedError') props.onRefuse();
  });

  useEffect(() => {
    if (isPaused) view.current?.pause();
    else view.current?.play().catch((error: unknown) => refuse(error));
  }, [isPaused, uri]);
  useImperativeHandle(ref, () => ({
    seekTo: (seconds) => {
      if (view.current) view.current.currentTime = seconds;
    },
  }));

  return createElement('video', {
    ref: view,
    src: uri,
    playsInline: true,
    'data-testid': testID,
    onLoadedMetadata: ({ currentTarget: { duration, currentTime } }: Report) => onLoad({ duration, currentTime }),
    onTimeUpdate: ({ currentTarget }: Report) => onProgress(currentTarget.currentTime),
    onPlaying,
    onEnded: onEnd,
    onError,
    style: { objectFit: 'contain', ...(StyleSheet.flatten(style) as object) },
  });
}

export const playsStreams = document.createElement('video').canPlayType('application/x-mpegURL') !== '';
