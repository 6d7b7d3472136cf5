import { useRef } from 'react';
import { type FlatListProps, Platform } from 'react-native';

/** The quiet after which scrolling in a browser is another slide */
const PAUSE = 300;

/** Settings of a list that tell when the user begins to slide it. Browsers don't report the start of a drag. */
export function useSlideStart(onSlide?: () => void): Pick<FlatListProps<unknown>, 'onScroll' | 'onScrollBeginDrag'> {
  const lastScroll = useRef(-Infinity);
  if (Platform.OS !== 'web') return { onScrollBeginDrag: () => onSlide?.() };
  return {
    onScroll: ({ timeStamp }) => {
      if (timeStamp - lastScroll.current > PAUSE) onSlide?.();
      lastScroll.current = timeStamp;
    },
  };
}
