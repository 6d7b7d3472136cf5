import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { endOfClicks } from '@/platform/components/elementary/endOfClicks';
import { colors } from '@/platform/config/assets';
import { coverPages } from '@/platform/device/focus';

type Props = {
  visible?: boolean;
  /** Called on a press beside the content, the back key and Escape */
  onCancel?: () => void;
  /** Called in its place on the back key and Escape */
  onBack?: () => void;
  /** Name of the dialog for screen readers */
  label?: string;
  children: ReactNode;
  /** Position of the content */
  style?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
  testID?: string;
  backdropTestID?: string;
};

const DOUBLE_TAP = 400;

/** Content over the darkened screen, clear of the phone's own bars */
export function DimmedModal({
  visible = false,
  onCancel,
  onBack = onCancel,
  label,
  children,
  style,
  backdropStyle,
  testID,
  backdropTestID,
}: Props) {
  const { top: paddingTop, bottom: paddingBottom } = useSafeAreaInsets();
  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = performance.now();
  }, [visible]);
  // Ended before the dialog gives the focus back
  useLayoutEffect(() => (visible ? coverPages() : undefined), [visible]);
  // The second press of a double tap would close what the first one opened.
  const leave = () => {
    if (performance.now() - openedAt.current > DOUBLE_TAP) onCancel?.();
  };
  return (
    <Modal
      {...endOfClicks}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      // In browsers a fading dialog would hold on to the focus, which may already belong to what it opened.
      animationType={visible ? 'fade' : 'none'}
      visible={visible}
      onRequestClose={() => onBack?.()}
      accessibilityLabel={label}
      testID={testID}
    >
      {/* Not a button: the focus would land on it first. */}
      <View
        style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={leave}
        testID={backdropTestID}
      />
      <View style={[styles.content, { paddingTop, paddingBottom }, style]}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.opacity(colors.blackAbsolute, 50) },
  content: { flex: 1, pointerEvents: 'box-none' },
});
