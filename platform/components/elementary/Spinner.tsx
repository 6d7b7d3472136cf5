import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

type Props = {
  /** Milliseconds per turn */
  duration?: number;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

const turn = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const fade = { '50%': { opacity: 0.3 } };

export function Spinner({ duration = 1000, containerStyle, style, testID, children }: Props) {
  const isStill = useReducedMotion();
  return (
    <View style={containerStyle} testID={testID && `${testID}-spinner`}>
      <Animated.View
        style={[
          {
            animationName: isStill ? fade : turn,
            animationDuration: duration,
            animationTimingFunction: 'linear',
            animationIterationCount: 'infinite',
          },
          style,
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}
