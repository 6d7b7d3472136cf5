import { lowerCase } from 'es-toolkit/string';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SliderAnalyticsProps } from '@/platform/analytics/wrappers/sliders';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { ViewAllCardAE } from '@/platform/components/cards/ViewAllCard';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { LessonsAwesomeCard } from './LessonsAwesomeCard';
import { SectionCardSwiper } from './SectionCardSwiper';

const look = platformConfigStore.platformStyles.carousel?.['primary-landing-carousel'];

export type PrimaryLandingCarouselProps = SliderAnalyticsProps & {
  /** Items to show; one more than `cardsLimit` brings the card that leads to the others */
  data: { entities?: readonly CardItem[]; totalCount?: number };
  title: string;
  loading?: boolean;
  onViewAllPress?: () => void;
  showViewAll?: boolean;
  /** Whether to show a card of praise to those who have nothing left */
  showEmptyListCard?: boolean;
  /** Whether to leave out the line below, as under the last carousel of a page */
  isLast?: boolean;
  /** Key of the message with the number of the other items */
  viewMoreTKey?: MessageKey;
  invertedColors?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
  withArrow?: boolean;
  cardsLimit?: number;
  testID?: string;
  swiperTestID?: string;
};

/** The first items of a kind under its name */
export function PrimaryLandingCarousel({
  data: { entities = [], totalCount = 0 },
  title,
  loading = false,
  onViewAllPress,
  showViewAll = true,
  showEmptyListCard = false,
  isLast = true,
  viewMoreTKey = 'landingSlider.placeholders.viewMore.message',
  invertedColors = false,
  separatorStyle,
  withArrow = false,
  cardsLimit = 5,
  testID = '',
  swiperTestID = `${testID}-carousel`,
  ...slider
}: PrimaryLandingCarouselProps) {
  const { f, bundleLocale } = useTranslations();
  const [first] = entities;
  if (!first && loading) return <Loading style={styles.loading} testID={`${testID}-loading`} />;
  if (!first && !showEmptyListCard) return null;

  const count = totalCount - cardsLimit;
  const entity = first?.bundle ? bundleLocale({ ...first, bundle: first.bundle }, count).toLowerCase() : '';
  return (
    <View>
      <SectionCardSwiper
        {...slider}
        data={entities}
        title={title}
        titleType="all-caps"
        cardsLimit={cardsLimit}
        showViewAll={showViewAll}
        withArrow={withArrow}
        onViewAllPress={onViewAllPress}
        loading={loading}
        invertedColors={invertedColors}
        ViewAllCard={
          showViewAll && first && totalCount > 0 ? (
            <ViewAllCardAE
              title={title}
              description={f<string>(viewMoreTKey, { count, entity })}
              analyticsID="section-card-swiper-all"
              onPress={onViewAllPress}
              testID={`${testID}-view-all-card`}
            />
          ) : undefined
        }
        EmptyListCard={
          showEmptyListCard ? (
            <LessonsAwesomeCard
              title={f('landingSlider.placeholders.completed.title')}
              message={f('landingSlider.placeholders.completed.message', { name: title })}
              subMessage={f('landingSlider.placeholders.completed.subMessage', {
                entity: lowerCase(f('pages.home.welcomeBanner.lessons.counter')),
              })}
              invertedColors={invertedColors}
              testID={`${testID}-awesome-card`}
            />
          ) : undefined
        }
        testID={swiperTestID}
      />
      {!isLast && <Separator style={[styles.separator, look?.separator, separatorStyle]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 0, minHeight: screenSized({ small: 188, default: 275 }) },
  separator: { marginHorizontal: screenSized({ tablet: 48, default: 24 }), marginBottom: screenSized({ small: 64, default: 78 }) },
});
