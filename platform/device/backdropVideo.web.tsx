import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { BackdropVideoProps } from './backdropVideo';

export type { BackdropVideoProps } from './backdropVideo';

export function BackdropVideo({ uri, isPaused, onReady, style, testID }: BackdropVideoProps) {
  const view = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isPaused) view.current?.pause();
    // A browser that saves power may refuse: then the first picture stands.
    else view.current?.play().catch(() => undefined);
  }, [isPaused, uri]);
  return (
    <video
      ref={view}
      src={uri}
      muted
      loop
      playsInline
      aria-hidden
      data-testid={testID}
      onLoadedData={onReady}
      style={{ width: '100%', height: '100%', objectFit: 'cover', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
