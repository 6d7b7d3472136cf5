import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusedStatusBar } from '@/platform/components/page/FocusedStatusBar';
import { colors } from '@/platform/config/assets';
import { IS_SMALL_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { defaultStatusBarParams, statusBarGround, type StatusBarParams, statusBarStyleMap } from './statusBar';

const shades = [45, 12, 0].map((percentage) => colors.opacity(colors.blackAbsolute, percentage)) as [string, string, string];

/** The icons of the phone's status bar, and what lies behind them */
export function FormStatusBar({ statusBarParams = defaultStatusBarParams }: { statusBarParams?: StatusBarParams }) {
  const { top } = useSafeAreaInsets();
  const type = statusBarParams.type ?? defaultStatusBarParams.type;
  const ground = statusBarGround(statusBarParams);
  return (
    <>
      <FocusedStatusBar barStyle={type && statusBarStyleMap[type]} />
      {statusBarParams.type === 'white-gradient' && top > 0 && <LinearGradient colors={shades} style={styles.gradient} />}
      {ground !== undefined && <View style={{ height: top, backgroundColor: ground }} />}
    </>
  );
}

const styles = StyleSheet.create({
  gradient: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: IS_SMALL_SCREEN() ? 64 : 88,
    zIndex: 10,
    pointerEvents: 'none',
  },
});
