import type { ReactNode } from 'react';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';

const DURATION = 180;
/** Points from which letting go sends it off, and the seconds for which a throw counts on */
const THRESHOLD = 100;
const THROW = 0.15;

/** Something that people can push off the screen, to either side */
export function SwipeAway({ onSwipedAway, children }: { onSwipedAway: () => void; children: ReactNode }) {
  const { screenWidth } = useOrientationContext();
  const offset = useSharedValue(0);

  const pan = usePanGesture({
    activeOffsetX: [-12, 12],
    failOffsetY: [-16, 16],
    onUpdate: ({ translationX }) => offset.set(translationX),
    onDeactivate: ({ translationX, velocityX, canceled }) => {
      const reach = translationX + velocityX * THROW;
      if (canceled || Math.abs(reach) < THRESHOLD) {
        offset.set(withSpring(0));
        return;
      }
      const outside = Math.sign(reach) * screenWidth;
      offset.set(withTiming(outside, { duration: DURATION }, () => scheduleOnRN(onSwipedAway)));
    },
  });

  const moved = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(1, Math.abs(offset.get()) / screenWidth),
    transform: [{ translateX: offset.get() }],
  }));
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <Animated.View style={moved}>{children}</Animated.View>
    </GestureDetector>
  );
}
