import type { ReactNode } from 'react';
import type { StatusBarStyle, StyleProp, ViewStyle } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { FloatingBar } from '@/platform/components/page/FloatingBar';
import { FocusedStatusBar } from '@/platform/components/page/FocusedStatusBar';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

const brandStyle = platformConfigStore.platformStyles.header['black-header']?.containerStyle;

type Props = {
  renderContent: () => ReactNode;
  visible?: boolean;
  /** Colour of the phone's icons while the bar is hidden */
  defaultStatusBarColor?: StatusBarStyle;
  /** Colour of the phone's icons while the bar is shown */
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
  const content = renderContent();
  if (!content) return null;
  return (
    <>
      <FocusedStatusBar barStyle={visible ? floatingStatusBarColor : defaultStatusBarColor} />
      <FloatingBar
        visible={visible}
        style={[commonStyles.headerBottomBorder, { backgroundColor: floatingBackgroundColor }, brandStyle, style]}
      >
        {content}
      </FloatingBar>
    </>
  );
}
