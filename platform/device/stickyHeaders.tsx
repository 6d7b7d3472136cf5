import { memoize } from 'es-toolkit/function';
import { type ComponentType } from 'react';
import { Animated } from 'react-native';
// @ts-expect-error The library has no types for it.
import ScrollViewStickyHeader from 'react-native/Libraries/Components/ScrollView/ScrollViewStickyHeader';

type Props = { scrollAnimatedValue: Animated.Value };

const StickyHeader = ScrollViewStickyHeader as ComponentType<{ scrollAnimatedValue: Animated.AnimatedAddition }>;

/** List settings that let its sticky headers stop below a bar of this height. */
export const stickBelow = memoize((height: number) => ({
  // As if the list were scrolled further by the height of the bar
  StickyHeaderComponent: ({ scrollAnimatedValue, ...props }: Props) => (
    <StickyHeader {...props} scrollAnimatedValue={Animated.add(scrollAnimatedValue, height)} />
  ),
}));
