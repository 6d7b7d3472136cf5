import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, type ScrollViewInstance, View } from 'react-native';
import { toOffset, toPage } from './pageOffsets';

export type CarouselHandle = {
  scrollToIndex: (index: number) => void;
  scrollToNext: () => void;
  scrollToPrev: () => void;
};

type RenderPage<Item> = (info: { item: Item; index: number }) => ReactElement | null;

type Props<Item> = {
  data: readonly Item[];
  initialScrollIndex?: number;
  itemWidth: number;
  renderItem: RenderPage<Item>;
  /** Called for each page that is reached */
  onScrollToItem?: (index: number) => void;
  ref?: Ref<CarouselHandle>;
};

/** Pages side by side, one at a time in sight */
export function CustomCarousel<Item extends { id?: string | null }>({
  data,
  initialScrollIndex = 0,
  itemWidth,
  renderItem,
  onScrollToItem,
  ref,
}: Props<Item>) {
  const list = useRef<ScrollViewInstance>(null);
  const current = useRef(initialScrollIndex);
  /** While the pages change their width, offsets say nothing of the page. */
  const settledWidth = useRef<number>(undefined);
  const count = data.length;

  const scrollTo = (index: number, animated: boolean) => list.current?.scrollTo({ x: toOffset(index, count, itemWidth), animated });

  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      if (index >= 0 && index < count) scrollTo(index, true);
    },
    scrollToNext: () => scrollTo(Math.min(current.current + 1, count - 1), true),
    scrollToPrev: () => scrollTo(Math.max(current.current - 1, 0), true),
  }));

  function settle() {
    const page = Math.min(current.current, Math.max(count - 1, 0));
    scrollTo(page, false);
    // A browser may carry on what was left of a glide, by as much as the pages have moved.
    requestAnimationFrame(() => {
      settledWidth.current = itemWidth;
      scrollTo(page, false);
    });
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (settledWidth.current !== itemWidth) return;
    const page = toPage(nativeEvent.contentOffset.x, count, nativeEvent.layoutMeasurement.width);
    if (page === undefined || page === current.current) return;
    current.current = page;
    onScrollToItem?.(page);
  }

  return (
    <ScrollView
      ref={list}
      horizontal
      keyboardShouldPersistTaps="handled"
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={60}
      onScroll={follow}
      onContentSizeChange={settle}
      style={{ width: itemWidth, flexGrow: 0 }}
    >
      {data.map((item, index) => (
        <View key={item.id ?? index} style={{ width: itemWidth }}>
          {renderItem({ item, index })}
        </View>
      ))}
    </ScrollView>
  );
}
