import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { type SliderAnalyticsProps, withCarouselAnalyticsContext, withSliderAnalyticsContext } from '@/platform/analytics/wrappers/sliders';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { useInterval } from '@/platform/utils/useInterval';
import { type CarouselHandle, CustomCarousel } from './CustomCarousel';
import { Pagination } from './Pagination';

type CarouselProps<Item> = {
  data?: readonly Item[] | null;
  renderItem: (info: { item: Item; index: number; activeIndex: number }) => ReactElement | null;
  /** Width of a page, by default that of the window */
  itemWidth?: number;
  /** Whether the pages change by themselves until somebody touches them */
  slideshow?: boolean;
  /** Called when the user has reached another page */
  onSlide?: (index: number) => void;
  style?: ViewStyle & { accentColor?: string };
  testID?: string;
};

const STEP = 8000;

/** Pages of full width over a row of bars */
export function Carousel<Item extends { id?: string | null }>({
  data,
  renderItem,
  itemWidth,
  slideshow = false,
  onSlide,
  style,
  testID = '',
}: CarouselProps<Item>) {
  const { screenWidth } = useOrientationContext();
  const carousel = useRef<CarouselHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  const isStill = useReducedMotion();
  const [isRunning, setIsRunning] = useState(slideshow && !isStill);
  const pages = data ?? [];
  const { accentColor, ...frame } = style ?? {};

  useInterval(() => carousel.current?.scrollToIndex((activeIndex + 1) % pages.length), STEP, isRunning && pages.length > 1);
  useFocusedScreen(undefined, () => {
    if (isRunning) carousel.current?.scrollToIndex(0);
  });

  function arrive(index: number) {
    setActiveIndex(index);
    if (!isRunning) onSlide?.(index);
  }

  /** Hears of every touch and leaves it to the pages. */
  function stopForGood(): false {
    setIsRunning(false);
    return false;
  }

  return (
    <View onStartShouldSetResponderCapture={stopForGood} style={slideshow && [styles.frame, frame]}>
      <CustomCarousel
        ref={carousel}
        data={pages}
        itemWidth={itemWidth ?? screenWidth}
        renderItem={(info) => renderItem({ ...info, activeIndex })}
        onScrollToItem={arrive}
      />
      <Pagination
        length={pages.length}
        active={activeIndex}
        activeColor={accentColor}
        onBarPress={(index) => carousel.current?.scrollToIndex(index)}
        testID={`${testID}-pagination`}
      />
    </View>
  );
}

/** Reports when the user slides, and that a card inside was pressed. The wrappers lose the type of the items. */
export const CarouselAE = withSliderAnalyticsContext(withCarouselAnalyticsContext(Carousel), 'Slider') as <
  Item extends { id?: string | null },
>(
  props: CarouselProps<Item> & SliderAnalyticsProps,
) => ReactElement;

const styles = StyleSheet.create({ frame: { width: '100%' } });
