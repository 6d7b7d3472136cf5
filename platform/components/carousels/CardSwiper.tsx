import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type SliderAnalyticsProps, withCarouselAnalyticsContext, withSliderAnalyticsContext } from '@/platform/analytics/wrappers/sliders';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useSlideStart } from './useSlideStart';

/** Space between a card and the edge of its slot, so half of the gap between two cards */
export const SWIPER_CONTENT_SPACING = 8;

const PAGE_MARGIN = IS_TABLET_SCREEN ? 48 : 24;
const EDGE = PAGE_MARGIN - SWIPER_CONTENT_SPACING;

type SwiperItem = { uuid?: string | null };

type CardSwiperProps<Item> = Partial<Omit<FlatListProps<Item>, 'data' | 'renderItem' | 'ListFooterComponent' | 'onScroll'>> & {
  data: readonly Item[];
  renderItem?: (info: { item: Item; index: number }) => ReactElement | null;
  /** Card after the last one, as wide as the others; not shown beside a single card on a phone */
  ListFooterComponent?: ReactElement;
  /** Called when the user begins to slide */
  onSlide?: () => void;
  /** Style of the slot around each card */
  cardItemStyle?: StyleProp<ViewStyle>;
};

const { landscapeItemFactor } = platformConfigStore.platformConstants.carousel['card-swiper'];
const look = platformConfigStore.platformStyles.carousel['card-swiper'];

function useSlotWidth(): number {
  const { screenWidth, isLandscape } = useOrientationContext();
  const tabletFactor = isLandscape ? landscapeItemFactor : 0.425;
  return Math.round(screenWidth * (IS_TABLET_SCREEN ? tabletFactor : 0.73)) + 2 * SWIPER_CONTENT_SPACING;
}

/** A row of cards that shows there is more to come */
export function CardSwiper<Item extends SwiperItem>({
  data,
  renderItem,
  ListFooterComponent,
  onSlide,
  cardItemStyle,
  style,
  contentContainerStyle,
  ...list
}: CardSwiperProps<Item>) {
  const cardSlotWidth = useSlotWidth();
  const ownWidth = StyleSheet.flatten(cardItemStyle)?.width;
  const slotWidth = typeof ownWidth === 'number' ? ownWidth : cardSlotWidth;
  const slideStart = useSlideStart(onSlide);
  const slot = [styles.slot, { width: slotWidth }, look.itemSpacing, cardItemStyle];
  const [only] = data;

  if (!IS_TABLET_SCREEN && data.length === 1 && only && renderItem) {
    return <View style={[styles.single, look.itemSingle, style]}>{renderItem({ item: only, index: 0 })}</View>;
  }
  return (
    <FlatList
      keyExtractor={({ uuid }, index) => uuid ?? String(index)}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      // The browser's list takes offsets from right to left for none at all, and would not render what comes next.
      initialNumToRender={Platform.OS === 'web' && isRightToLeft() ? data.length : 3}
      // Otherwise the list would measure every card.
      getItemLayout={(_, index) => ({ length: slotWidth, offset: EDGE + index * slotWidth, index })}
      snapToInterval={IS_TABLET_SCREEN ? undefined : slotWidth}
      snapToAlignment="center"
      // Only a row that snaps may stop at once.
      decelerationRate={IS_TABLET_SCREEN ? undefined : 0}
      scrollEventThrottle={16}
      {...list}
      {...slideStart}
      data={data}
      renderItem={({ item, index }) => <View style={slot}>{renderItem?.({ item, index })}</View>}
      ListFooterComponent={ListFooterComponent && <View style={[slot, styles.footer]}>{ListFooterComponent}</View>}
      style={[styles.list, style, styles.wide]}
      contentContainerStyle={[contentContainerStyle, styles.content]}
    />
  );
}

/** Reports when the user slides, and that a card inside was pressed. The wrappers lose the type of the items. */
export const CardSwiperAE = withSliderAnalyticsContext(withCarouselAnalyticsContext(CardSwiper), 'Carousel') as <Item extends SwiperItem>(
  props: CardSwiperProps<Item> & SliderAnalyticsProps,
) => ReactElement;

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  wide: { width: '100%' },
  // A few cards on a wide screen
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: EDGE },
  slot: { paddingHorizontal: SWIPER_CONTENT_SPACING },
  single: { width: '100%', paddingHorizontal: PAGE_MARGIN },
  footer: { flex: 1, overflow: 'hidden' },
});
