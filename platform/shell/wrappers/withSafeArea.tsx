import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type SafeAreaViewProps, SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '@/platform/config/assets';

/** Keeps a screen clear of the phone's own bars; the space behind them is black. */
export const withSafeArea = <Props extends object>(Screen: ComponentType<Props>, options?: SafeAreaViewProps) =>
  function ScreenInSafeArea(props: Props & { style?: StyleProp<ViewStyle> }) {
    return (
      <SafeAreaView testID="safe-area" edges={['left', 'right']} {...options} style={[styles.area, options?.style, props.style]}>
        <Screen {...props} />
      </SafeAreaView>
    );
  };

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: colors.blackAbsolute } });
