/*
 * Turns scroll events into a direction, a single report of the end, and a flag for being past a
 * threshold. The last offset and the report live in refs, so they outlast renders without causing
 * any.
 */
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { isAtEnd } from '@/platform/components/page/isAtEnd';
import { FLOATING_HEADER_THRESHOLD } from '@/platform/utils/responsive/screenConstants';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

type Options = {
  onScrollDirectionChange?: (isUp: boolean, offset: number) => void;
  /** Called once when the end comes into view; without this, no arrival there is remembered */
  onEndReached?: () => void;
  enableScrollDetection?: boolean;
};

export function useScrollDirection({ onScrollDirectionChange, onEndReached, enableScrollDetection = true }: Options) {
  const lastOffset = useRef(0);
  const isEndReported = useRef(false);

  return ({ nativeEvent }: ScrollEvent) => {
    const { contentOffset } = nativeEvent;
    if (!enableScrollDetection) return;
    // Runs before the offset is stored, or it would compare the position with itself. An unchanged
    // offset counts as up.
    onScrollDirectionChange?.(contentOffset.y <= lastOffset.current, contentOffset.y);
    lastOffset.current = contentOffset.y;

    if (!onEndReached || isEndReported.current || !isAtEnd(nativeEvent)) return;
    isEndReported.current = true;
    onEndReached();
  };
}

/** Whether the content is scrolled past a threshold */
export function useScrollDirectionChange(enableScrollDetection = true, threshold = FLOATING_HEADER_THRESHOLD) {
  const [active, setActive] = useState(false);
  const onScroll = useScrollDirection({
    enableScrollDetection,
    // The threshold itself is not past it: with 300, an offset of 300 gives false and 301 true. A
    // new threshold takes effect at the next scroll event.
    onScrollDirectionChange: (_, offset) => setActive(offset > threshold),
  });
  return { active, onScroll };
}
