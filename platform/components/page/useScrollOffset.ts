import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { FLOATING_HEADER_THRESHOLD, HEADER_HEIGHT } from './constants';
import { isAtEnd } from './isAtEnd';

/** Brings the floating header in when somebody far down a page scrolls back up. */
export function useScrollOffset({ onEndReached }: { onEndReached?: () => unknown }) {
  const lastOffset = useRef(0);
  const [showFloating, setShowFloating] = useState(false);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset } = nativeEvent;
    // Browsers report the place where a scroll ends a second time.
    if (contentOffset.y !== lastOffset.current) {
      const isOnWayBack = contentOffset.y < lastOffset.current && lastOffset.current > FLOATING_HEADER_THRESHOLD;
      // A jump to the top is a single event, and the page's own header is in sight there.
      setShowFloating(isOnWayBack && contentOffset.y > HEADER_HEIGHT);
      lastOffset.current = contentOffset.y;
    }
    if (isAtEnd(nativeEvent)) onEndReached?.();
  };
  return { showFloating, handleScroll };
}
