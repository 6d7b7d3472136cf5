/*
 * Opens a small card beside its children. The children serve as the anchor, and `content` fills
 * the card. Defaults for placement, animation and backdrop come before the caller's props and can
 * be replaced, while the anchor, the close handler and the card's style come after them.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Popover, { PopoverPlacement } from 'react-native-popover-view';
import { useReducedMotion } from 'react-native-reanimated';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { commonStyles } from '../elementary/commonStyles';

/**
 * The omitted props are those the component sets itself; the others, such as `placement`, pass
 * through.
 */
type Props = Omit<ComponentProps<typeof Popover>, 'from' | 'onRequestClose' | 'popoverStyle'> & {
  /** What the card opens beside */
  children: ReactNode;
  content: ReactNode;
  isVisible: boolean;
  /** A press beside the card, the back key and Escape */
  onClose?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
};

/**
 * The configuration may have no popup entry; both styles are then undefined and the defaults below
 * stand.
 */
const { tooltipContent, tooltipBackground } = platformConfigStore.platformStyles.popup ?? {};

export function Popup({ children, content, onClose, contentStyle, ...props }: Props) {
  // With reduced motion the card appears without a transition; otherwise the library's own
  // animation applies.
  const isStill = useReducedMotion();
  return (
    <Popover
      arrowSize={{ width: 0, height: 0 }}
      backgroundStyle={[styles.backdrop, tooltipBackground]}
      placement={isRightToLeft() ? PopoverPlacement.RIGHT : PopoverPlacement.BOTTOM}
      animationConfig={isStill ? { duration: 0 } : undefined}
      {...props}
      from={<View collapsable={false}>{children}</View>}
      onRequestClose={onClose}
      popoverStyle={[styles.card, tooltipContent, contentStyle]}
    >
      {content}
    </Popover>
  );
}

const styles = StyleSheet.create({
  card: { width: 248, height: 90, padding: 0, borderRadius: 8, ...(Platform.OS === 'ios' ? { marginTop: 28 } : { top: 8 }) },
  backdrop: { backgroundColor: colors.transparent, ...commonStyles.tileShadowSmall },
});
