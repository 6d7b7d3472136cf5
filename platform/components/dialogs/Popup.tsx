import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  type HostInstance,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { DimmedModal } from './DimmedModal';
import { placeBeside, type Placement } from './placeBeside';

type Props = {
  /** What the card opens beside */
  children: ReactNode;
  content: ReactNode;
  isVisible: boolean;
  /** A press beside the card, the back key and Escape */
  onClose?: () => void;
  placement?: Placement;
  contentStyle?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
};

const { tooltipContent, tooltipBackground } = platformConfigStore.platformStyles.popup ?? {};

/** A card beside what was pressed. It keeps within the screen by itself, in both reading directions. */
export function Popup({ children, content, isVisible, onClose, placement, contentStyle, backdropStyle }: Props) {
  const anchor = useRef<HostInstance>(null);
  const [anchorBox, setAnchorBox] = useState<LayoutRectangle>();
  const [cardBox, setCardBox] = useState<LayoutRectangle>();
  const { width, height } = useWindowDimensions();

  useLayoutEffect(() => {
    if (!isVisible) return;
    anchor.current?.measureInWindow((x, y, anchorWidth, anchorHeight) => setAnchorBox({ x, y, width: anchorWidth, height: anchorHeight }));
  }, [isVisible, width, height]);

  const side = placement ?? (isRightToLeft() ? 'right' : 'bottom');
  const place = anchorBox && cardBox && placeBeside(anchorBox, cardBox, { width, height }, side);

  return (
    <>
      <View ref={anchor} collapsable={false}>
        {children}
      </View>
      <DimmedModal
        visible={isVisible && anchorBox !== undefined}
        onCancel={onClose}
        backdropStyle={[styles.backdrop, tooltipBackground, backdropStyle]}
      >
        <View
          onLayout={({ nativeEvent }) => setCardBox(nativeEvent.layout)}
          style={[
            styles.place,
            place ? { top: place.y, start: isRightToLeft() ? width - place.x - cardBox.width : place.x } : styles.unplaced,
          ]}
        >
          <View style={[styles.card, tooltipContent, contentStyle]}>{content}</View>
        </View>
      </DimmedModal>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.transparent },
  place: { position: 'absolute' },
  unplaced: { opacity: 0 },
  card: { width: 248, height: 90, borderRadius: 8, backgroundColor: colors.primaryWhite, ...commonStyles.tileShadowSmall },
});
