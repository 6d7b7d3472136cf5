/*
 * Works out the top left corner of a card from plain boxes, in physical coordinates. The right
 * side is tried only if asked for; without room there, the card goes below or above, and within
 * then keeps it inside the margins.
 */
import type { LayoutRectangle } from 'react-native';

export type Placement = 'top' | 'bottom' | 'right';

type Size = Pick<LayoutRectangle, 'width' | 'height'>;

const GAP = 8;
const SCREEN_MARGIN = 10;

/**
 * The start is applied last, so a card larger than the room sticks out at its end, not at its
 * start.
 */
const within = (value: number, size: number, start: number, end: number) =>
  Math.max(start + SCREEN_MARGIN, Math.min(value, end - size - SCREEN_MARGIN));

/** The corner of a card that opens beside its anchor, or on the other side where the room on the screen ends */
export function placeBeside(anchor: LayoutRectangle, card: Size, room: LayoutRectangle, side: Placement): { x: number; y: number } {
  const [end, foot] = [room.x + room.width, room.y + room.height];
  const beyond = anchor.x + anchor.width + GAP;
  if (side === 'right' && beyond + card.width + SCREEN_MARGIN <= end) {
    return { x: beyond, y: within(anchor.y + (anchor.height - card.height) / 2, card.height, room.y, foot) };
  }
  const below = anchor.y + anchor.height + GAP;
  const above = anchor.y - GAP - card.height;
  // 'top' gives way to below if the card doesn't fit above; the other sides go above if it doesn't
  // fit below. In a room that ends at 796, a card 90 high under an anchor 24 high at y 700 would
  // need 732 + 90 + 10 = 832, so it goes up to 700 - 8 - 90 = 602.
  const isBelow = side === 'top' ? above < room.y + SCREEN_MARGIN : below + card.height + SCREEN_MARGIN <= foot;
  return {
    x: within(anchor.x + (anchor.width - card.width) / 2, card.width, room.x, end),
    y: within(isBelow ? below : above, card.height, room.y, foot),
  };
}
