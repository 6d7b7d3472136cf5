/*
 * Opens a card beside an element, inside a modal over the whole screen. Placing it takes two
 * measurements: the anchor's box in the window, which lets the modal appear, and then the card's
 * own size, which its first layout reports. placeBeside turns both into a corner, and until then
 * the card stays transparent. Arrow works from the same two boxes.
 */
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
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { DimmedModal } from './DimmedModal';
import { placeBeside, type Placement } from './placeBeside';

type Props = {
  /** Element that the card opens beside */
  children: ReactNode;
  content: ReactNode;
  /** Name of the card for screen readers */
  label?: string;
  isVisible: boolean;
  /** Called on a press beside the card, the back key and Escape */
  onClose?: () => void;
  placement?: Placement;
  /** Whether an arrow leads from a card above or below to the element it speaks of */
  hasArrow?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
};

/**
 * These styles lie between the defaults below and those of the caller, so contentStyle and
 * backdropStyle win over them.
 */
const { tooltipContent, tooltipBackground } = platformConfigStore.platformStyles.popup ?? {};

/** A card beside what was pressed. It keeps within the screen by itself, in both reading directions. */
export function Popup({ children, content, label, isVisible, onClose, placement, hasArrow, contentStyle, backdropStyle }: Props) {
  // Refers to the wrapper around children. It is marked as not collapsable, because Android may
  // otherwise flatten it away and leave nothing to measure.
  const anchor = useRef<HostInstance>(null);
  // Undefined until the first measurement, which holds the modal back. Later openings start from
  // the last box until the new one arrives.
  const [anchorBox, setAnchorBox] = useState<LayoutRectangle>();
  const [cardBox, setCardBox] = useState<LayoutRectangle>();
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();

  // The anchor may have moved since the last time, so it is measured on each opening, and again if
  // the window changes its size while the card is open.
  useLayoutEffect(() => {
    if (!isVisible) return;
    anchor.current?.measureInWindow((x, y, anchorWidth, anchorHeight) => setAnchorBox({ x, y, width: anchorWidth, height: anchorHeight }));
  }, [isVisible, width, height]);

  // 'right' means the physical right. Where the card has no room there, placeBeside puts it below
  // or above instead.
  const side = placement ?? (isRightToLeft() ? 'right' : 'bottom');
  // The room leaves out the safe areas: a window 844 high with insets of 47 and 34 gives a room
  // that begins at y 47 and is 763 high.
  const place = anchorBox && cardBox && placeBeside(anchorBox, cardBox, { x: 0, y: top, width, height: height - top - bottom }, side);

  // place.x counts from the left, but start counts from the right in right-to-left layouts. In a
  // window 390 wide, a card 126 wide at x 254 therefore gets a start of 390 - 254 - 126 = 10.
  return (
    <>
      <View ref={anchor} collapsable={false}>
        {children}
      </View>
      <DimmedModal
        visible={isVisible && anchorBox !== undefined}
        onCancel={onClose}
        label={label}
        backdropStyle={[styles.backdrop, tooltipBackground, backdropStyle]}
      >
        <View
          onLayout={({ nativeEvent }) => setCardBox(nativeEvent.layout)}
          style={[
            styles.place,
            place ? { top: place.y, start: isRightToLeft() ? width - place.x - cardBox.width : place.x } : styles.unplaced,
          ]}
        >
          {hasArrow && place && <Arrow anchor={anchorBox} card={{ ...cardBox, ...place }} />}
          <View style={[styles.card, tooltipContent, contentStyle]}>{content}</View>
        </View>
      </DimmedModal>
    </>
  );
}

/**
 * Also half the arrow's width, since each of its two transparent side borders is as wide as this.
 */
const ARROW_HEIGHT = 8;

function Arrow({ anchor, card }: Record<'anchor' | 'card', LayoutRectangle>) {
  // A card that overlaps the anchor's height, as one on the right does, gets no arrow.
  const isBelow = card.y >= anchor.y + anchor.height;
  const isAbove = card.y + card.height <= anchor.y;
  if (!isBelow && !isAbove) return null;
  // Counted from the card's left edge: an anchor 24 wide at x 180 has its middle at 192, which is
  // 63 into a card at x 129. Taking off half the arrow gives a start of 55.
  const middle = anchor.x + anchor.width / 2 - card.x;
  const start = (isRightToLeft() ? card.width - middle : middle) - ARROW_HEIGHT;
  return <View style={[styles.arrow, isBelow ? styles.pointsUp : styles.pointsDown, { start }]} />;
}

/**
 * The unplaced card is transparent rather than left out, because only a card that is laid out
 * reports its size through onLayout.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.transparent },
  place: { position: 'absolute' },
  unplaced: { opacity: 0 },
  arrow: {
    position: 'absolute',
    borderStartWidth: ARROW_HEIGHT,
    borderEndWidth: ARROW_HEIGHT,
    borderStartColor: colors.transparent,
    borderEndColor: colors.transparent,
  },
  pointsUp: { top: -ARROW_HEIGHT, borderBottomWidth: ARROW_HEIGHT, borderBottomColor: colors.primaryWhite },
  pointsDown: { bottom: -ARROW_HEIGHT, borderTopWidth: ARROW_HEIGHT, borderTopColor: colors.primaryWhite },
  card: { width: 248, height: 90, borderRadius: 8, backgroundColor: colors.primaryWhite, ...commonStyles.tileShadowSmall },
});
