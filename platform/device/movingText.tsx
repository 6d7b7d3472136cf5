import type { TextProps, TextStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

export type MovingTextProps = Pick<TextProps, 'aria-hidden' | 'children' | 'onLayout' | 'style' | 'testID'> & {
  /** Milliseconds per move */
  duration: number;
};

/** A text that glides to a new height and size, except for people who want no motion */
export function MovingText({ duration, style, ...props }: MovingTextProps) {
  const move = { transitionProperty: ['top', 'fontSize'], transitionDuration: useReducedMotion() ? 0 : duration } as TextStyle;
  return <Animated.Text {...props} style={[move, style]} />;
}
