import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties, useReducedMotion } from 'react-native-reanimated';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

const photoSize = platformConfigStore.platformConstants['profile-section']?.photoSize ?? 68;

const filled = (percentage: number) => ({ backgroundColor: colors.opacity(colors.inactive1, percentage) });

const pulsing: CSSAnimationProperties = {
  animationName: { '0%': filled(30), '20%': filled(50), '30%': filled(60), '50%': filled(60), '70%': filled(50), '100%': filled(30) },
  animationDuration: 950,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

/** Stands for photo, name and link of a user whose data still loads. */
export function ProfileSkeletonView() {
  const fill = useReducedMotion() ? filled(50) : pulsing;
  return (
    <View style={styles.profile} aria-busy>
      <Animated.View style={[styles.photo, fill]} />
      <View style={styles.texts}>
        <Animated.View style={[styles.text, { width: 200 }, fill]} />
        <Animated.View style={[styles.text, { width: 100 }, fill]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  photo: { width: photoSize, height: photoSize, borderRadius: 100 },
  texts: { gap: 5, flexShrink: 1 },
  text: { minHeight: 24, maxWidth: '100%', borderRadius: 4 },
});
