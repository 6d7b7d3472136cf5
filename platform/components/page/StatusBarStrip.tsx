/*
 * Paints a strip in the header's background colour and puts a small spinner at its lower edge
 * while `isRefreshing` is true. Strip and status bar take their look from one theme, so a custom
 * theme changes both together.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { FocusedStatusBar } from './FocusedStatusBar';
import { headerThemeOf, type PageHeaderProps } from './headers/headerTheme';
import { useSafeAreaStyles } from './useSafeAreaStyles';

type Props = Pick<PageHeaderProps, 'headerThemeType' | 'headerCustomTheme'> & { isRefreshing: boolean; testID: string };

/** The ground of the phone's status bar, where a page shows that it refreshes */
export function StatusBarStrip({ isRefreshing, testID, ...theme }: Props) {
  // `barStyle` settles the spinner's colour too: 'light-content' makes it white, every other value
  // black.
  const { headerBackgroundColor: backgroundColor, barStyle } = headerThemeOf(theme);
  return (
    <View style={[styles.strip, useSafeAreaStyles().statusBarAbsoluteView, { backgroundColor }]}>
      <FocusedStatusBar barStyle={barStyle} />
      {isRefreshing && (
        <ActivityIndicator
          size="small"
          color={barStyle === 'light-content' ? colors.whiteAbsolute : colors.blackAbsolute}
          testID={`${testID}-refresh-control-indicator`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ strip: { width: '100%', justifyContent: 'flex-end', alignItems: 'center' } });
