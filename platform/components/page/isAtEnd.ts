import type { NativeScrollEvent } from 'react-native';

/** So near to its end a page counts as scrolled through */
const MARGIN = 20;

export const isAtEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): boolean =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - MARGIN;
