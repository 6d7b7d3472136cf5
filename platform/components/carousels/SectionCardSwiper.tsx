import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SliderAnalyticsProps } from '@/platform/analytics/wrappers/sliders';
import { Card } from '@/platform/components/cards/Card';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { platformConfigStore } from '@/platform/config/store';
import type { CardType } from '@/platform/config/types/fonts';
import { CardSwiperAE } from './CardSwiper';
import { SectionTitle, type SectionTitleProps } from './SectionTitle';

type Props<Item> = SectionTitleProps &
  SliderAnalyticsProps & {
    data: readonly Item[];
    cardType?: CardType;
    cardContainerStyle?: StyleProp<ViewStyle>;
    hideCardProgress?: boolean;
    /** Number of cards shown; hand in one item more for the card that leads to the others */
    cardsLimit?: number;
    ViewAllCard?: ReactElement;
    /** Card shown where there are no items */
    EmptyListCard?: ReactElement;
    loading?: boolean;
    /** Draws an item in place of the usual card. */
    renderSwiperItem?: (info: { item: Item; index: number }) => ReactElement | null;
    /** Style of the slot around each card */
    badgeStyle?: StyleProp<ViewStyle>;
    style?: StyleProp<ViewStyle>;
  };

const look = platformConfigStore.platformStyles['section-card-swiper'];

/** A row of cards under its title */
export function SectionCardSwiper<Item extends CardItem>({
  data,
  cardType = 'secondary',
  cardContainerStyle,
  hideCardProgress = false,
  cardsLimit,
  ViewAllCard,
  EmptyListCard,
  loading = false,
  renderSwiperItem,
  badgeStyle,
  style,
  sliderName_AE,
  sliderType_AE,
  sliderScreenSubtype_AE,
  ...head
}: Props<Item>) {
  const { title, onViewAllPress, invertedColors, testID = '' } = head;
  const isEmpty = data.length === 0;
  if (isEmpty && !loading && !EmptyListCard) return null;

  const hasMore = cardsLimit !== undefined && data.length > cardsLimit && !!onViewAllPress;
  const renderCard = ({ item, index }: { item: Item; index: number }) => (
    <Card
      type={cardType}
      data={item}
      containerStyle={cardContainerStyle}
      invertedColors={invertedColors}
      hideProgress={hideCardProgress}
      testID={`${testID}-item-${index}`}
    />
  );
  return (
    <View style={invertedColors && look?.invertedWrapper}>
      {!!title && <SectionTitle {...head} />}
      {isEmpty && !loading ? (
        EmptyListCard
      ) : (
        <CardSwiperAE
          data={data.slice(0, cardsLimit)}
          renderItem={renderSwiperItem ?? renderCard}
          ListFooterComponent={hasMore ? ViewAllCard : undefined}
          cardItemStyle={badgeStyle}
          style={style}
          sliderName_AE={sliderName_AE}
          sliderType_AE={sliderType_AE}
          sliderScreenSubtype_AE={sliderScreenSubtype_AE}
          testID={`${testID}-list`}
        />
      )}
    </View>
  );
}
