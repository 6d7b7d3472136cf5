import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

export type EndlessMotionProps = {
  /** Milliseconds per turn */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const turn = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const fade = { '50%': { opacity: 0.3 } };

/** Turns its content, or lets it fade and return for people who want no motion. */
export function EndlessMotion({ duration, style, children }: EndlessMotionProps) {
  const look = {
    animationName: useReducedMotion() ? fade : turn,
    animationDuration: duration,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as const;
  return <Animated.View style={[look, style]}>{children}</Animated.View>;
}
