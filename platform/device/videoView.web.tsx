/*
 * Plays a video in the browser's own element and turns its media events into the callbacks of the
 * shared props. The isPaused prop drives play and pause from an effect, while the events report
 * what really happened, so a stop that nobody asked for reaches onInterrupt.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoViewProps } from './videoView';

export type { VideoViewHandle, VideoViewProps } from './videoView';

export function VideoView(props: VideoViewProps) {
  const { ref, uri, isPaused, onLoad, onProgress, onDurationChange, onPlaying, onInterrupt, onEnd, onError, style, testID } = props;
  const view = useRef<HTMLVideoElement>(null);
  // The promise of play may reject after later renders; an effect event still calls the newest
  // onInterrupt.
  const refuse = useEffectEvent((error: unknown) => {
    // A pause or another video that comes in between is no refusal.
    if ((error as Error).name === 'NotAllowedError') onInterrupt();
  });

  // A new address stops the element, so play has to be asked for again.
  useEffect(() => {
    if (isPaused) view.current?.pause();
    else view.current?.play().catch((error: unknown) => refuse(error));
  }, [isPaused, uri]);
  useImperativeHandle(ref, () => ({
    seekTo: (seconds) => {
      if (view.current) view.current.currentTime = seconds;
    },
  }));

  return (
    <video
      ref={view}
      src={uri}
      playsInline
      data-testid={testID}
      onLoadedMetadata={({ currentTarget: { duration, currentTime } }) => onLoad({ duration, currentTime })}
      onTimeUpdate={({ currentTarget }) => onProgress(currentTarget.currentTime)}
      onDurationChange={({ currentTarget }) => onDurationChange(currentTarget.duration)}
      onPlaying={({ currentTarget }) => currentTarget.paused || onPlaying()}
      onPause={({ currentTarget }) => isPaused || currentTarget.ended || onInterrupt()}
      onEnded={onEnd}
      onError={onError}
      style={{ objectFit: 'contain', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}

/**
 * Asked once, as the module loads, so a document must exist by then.
 */
export const playsStreams = document.createElement('video').canPlayType('application/x-mpegURL') !== '';
