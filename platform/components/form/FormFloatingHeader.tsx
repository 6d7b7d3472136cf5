import type { ReactNode } from 'react';
import { type StatusBarStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Fading } from '@/platform/components/page/Fading';
import { FocusedStatusBar } from '@/platform/components/page/FocusedStatusBar';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

const brandStyle = platformConfigStore.platformStyles.header['black-header']?.containerStyle;

type Props = {
  renderContent: () => ReactNode;
  visible?: boolean;
  /** The phone's icons while the bar is hidden */
  defaultStatusBarColor?: StatusBarStyle;
  /** The phone's icons while it is shown */
  floatingStatusBarColor?: StatusBarStyle;
  floatingBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Fades a screen's bar in over its content. */
export function FormFloatingHeader({
  renderContent,
  visible = false,
  defaultStatusBarColor = 'dark-content',
  floatingStatusBarColor = 'dark-content',
  floatingBackgroundColor = colors.primaryWhite,
  style,
}: Props) {
  const { top } = useSafeAreaInsets();
  const content = renderContent();
  if (!content) return null;
  return (
    <>
      <FocusedStatusBar barStyle={visible ? floatingStatusBarColor : defaultStatusBarColor} />
      <Fading visible={visible} style={[styles.bar, { backgroundColor: floatingBackgroundColor }, brandStyle, style]}>
        <View style={{ height: top }} />
        {content}
      </Fading>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 20, ...commonStyles.headerBottomBorder },
});
