import { Activity, type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { ANIMATION_FADE_IN_OUT } from '@/platform/constants/limits';

type Props = {
  visible: boolean;
  /** Distance above its place that the layer comes from */
  slide?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/**
 * Fades a layer in and out. While it is out of sight its content keeps its state, but nobody can press, focus or read it, and its
 * effects rest: a second back button in it does not hear the phone's back key.
 */
export function Fading({ visible, slide = 0, style, testID, children }: Props) {
  const isStill = useReducedMotion();
  const [isDrawn, setDrawn] = useState(visible);
  // What nobody has seen yet need not be drawn: most pages are left before their second header comes in.
  const [wasDrawn, setWasDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);
  if (visible && !wasDrawn) setWasDrawn(true);

  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setDrawn(false), ANIMATION_FADE_IN_OUT);
    return () => clearTimeout(timer);
  }, [visible]);

  return (
    <Animated.View
      testID={testID}
      pointerEvents={visible ? 'box-none' : 'none'}
      style={[
        style,
        {
          opacity: visible ? 1 : 0,
          transform: [{ translateY: visible || isStill ? 0 : -slide }],
          transitionProperty: ['opacity', 'transform'],
          transitionDuration: ANIMATION_FADE_IN_OUT,
          transitionTimingFunction: 'ease-out',
        },
      ]}
    >
      {wasDrawn && <Activity mode={isDrawn ? 'visible' : 'hidden'}>{children}</Activity>}
    </Animated.View>
  );
}
