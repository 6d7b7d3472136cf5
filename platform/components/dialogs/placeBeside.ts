import type { LayoutRectangle } from 'react-native';

export type Placement = 'top' | 'bottom' | 'right';

type Size = Pick<LayoutRectangle, 'width' | 'height'>;

const GAP = 8;
const SCREEN_MARGIN = 10;

const within = (value: number, size: number, screen: number) => Math.max(SCREEN_MARGIN, Math.min(value, screen - size - SCREEN_MARGIN));

/** The corner of a card that opens beside its anchor, or on the other side where the screen ends */
export function placeBeside(anchor: LayoutRectangle, card: Size, screen: Size, side: Placement): { x: number; y: number } {
  const beyond = anchor.x + anchor.width + GAP;
  if (side === 'right' && beyond + card.width + SCREEN_MARGIN <= screen.width) {
    return { x: beyond, y: within(anchor.y + (anchor.height - card.height) / 2, card.height, screen.height) };
  }
  const below = anchor.y + anchor.height + GAP;
  const above = anchor.y - GAP - card.height;
  const isBelow = side === 'top' ? above < SCREEN_MARGIN : below + card.height + SCREEN_MARGIN <= screen.height;
  return {
    x: within(anchor.x + (anchor.width - card.width) / 2, card.width, screen.width),
    y: within(isBelow ? below : above, card.height, screen.height),
  };
}
