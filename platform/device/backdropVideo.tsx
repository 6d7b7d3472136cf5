import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsInFront } from './appFront';

export type BackdropVideoProps = {
  uri: string;
  isPaused: boolean;
  /** Called once the first picture is there */
  onReady: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A film without sound or controls that fills its place and begins again at its end */
export function BackdropVideo({ uri, isPaused, onReady, style, testID }: BackdropVideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = true;
    // Whoever listens to music goes on listening.
    created.audioMixingMode = 'mixWithOthers';
    // A phone that is put down on this page goes to sleep as usual.
    created.keepScreenOnWhilePlaying = false;
  });
  const isStill = !useIsInFront() || isPaused;
  useEffect(() => {
    if (isStill) player.pause();
    else player.play();
  }, [player, isStill]);
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // Other surfaces ignore the edges of a carousel.
      surfaceType="textureView"
      onFirstFrameRender={onReady}
      style={style}
      testID={testID}
    />
  );
}
