import { useEffect, useState } from 'react';
import { type StatusBarStyle, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '@/platform/components/elementary/Loading';
import { colors } from '@/platform/config/assets';
import { OUTSIDE_UNREACHABLE_MARGIN } from '@/platform/constants/limits';
import { REFRESH_BAR_HEIGHT } from '@/platform/utils/responsive/screenConstants';

type Props = {
  isRefreshing: boolean;
  loaderColor?: StatusBarStyle;
  underlayColor?: string;
  useTopSafeArea?: boolean;
  testID?: string;
};

const CLOSING_TIME = 400;

/** Opens above the content while a refresh runs. */
export function FormRefreshBar({
  isRefreshing,
  loaderColor = 'light-content',
  underlayColor = colors.blackAbsolute,
  useTopSafeArea = true,
  testID = '',
}: Props) {
  const { top } = useSafeAreaInsets();
  const space = useSharedValue(0);
  const spaceStyle = useAnimatedStyle(() => ({ height: Math.max(0, space.get()) }));
  // A spinner out of sight would keep the phone busy.
  const [isOpen, setOpen] = useState(isRefreshing);
  if (isRefreshing && !isOpen) setOpen(true);

  useEffect(() => {
    if (isRefreshing) {
      space.set(REFRESH_BAR_HEIGHT);
      return;
    }
    space.set(withTiming(0, { duration: CLOSING_TIME, easing: Easing.elastic(1.3) }));
    const timer = setTimeout(() => setOpen(false), CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [isRefreshing, space]);

  return (
    <View style={[styles.underlay, { backgroundColor: underlayColor }]}>
      {isOpen && (
        <View style={[styles.spinner, useTopSafeArea && { paddingTop: top }]}>
          <Loading color={loaderColor === 'dark-content' ? 'dark-content' : 'light-content'} testID={`${testID}-loading`} />
        </View>
      )}
      <Animated.View style={spaceStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  underlay: { paddingBottom: OUTSIDE_UNREACHABLE_MARGIN, marginBottom: -OUTSIDE_UNREACHABLE_MARGIN },
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, height: REFRESH_BAR_HEIGHT },
});
