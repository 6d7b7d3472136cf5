import { StyleSheet, View } from 'react-native';
import type { SliderAnalyticsProps } from '@/platform/analytics/wrappers/sliders';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { ViewAllCardAE } from '@/platform/components/cards/ViewAllCard';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { platformConfigStore } from '@/platform/config/store';
import { LESSONS_CARDS_LIMIT } from '@/platform/constants/limits';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { LessonsAwesomeCard } from './LessonsAwesomeCard';
import { SectionCardSwiper } from './SectionCardSwiper';

type Props = SliderAnalyticsProps & {
  /** One lesson more than are shown brings the card that leads to the others. */
  data: { lessons?: readonly CardItem[]; totalCount?: number };
  title: string;
  loading?: boolean;
  onViewAllPress?: () => void;
  showViewAll?: boolean;
  showEmptyListCard?: boolean;
  /** Otherwise a line follows */
  isLast?: boolean;
  /** The message with the number of the other lessons */
  viewMoreTKey?: string;
  invertedColors?: boolean;
  testID?: string;
};

const look = platformConfigStore.platformStyles.lessons?.['lessons-carousel'];

/** A row of lessons */
export function LessonsCarousel({
  data: { lessons = [], totalCount = 0 },
  title,
  loading = false,
  onViewAllPress,
  showViewAll = true,
  showEmptyListCard = true,
  isLast = true,
  viewMoreTKey = 'pages.lessonsLanding.placeholders.viewMore.message',
  invertedColors = false,
  testID = '',
  ...slider
}: Props) {
  const { f } = useTranslations();
  if (!lessons.length && loading) {
    return (
      <View style={styles.loading}>
        <Loading testID={`${testID}-loading`} />
      </View>
    );
  }
  if (!lessons.length && !showEmptyListCard) return null;

  // Messages for all kinds of content want to be told what they count.
  const entity = f('pages.home.welcomeBanner.lessons.counter').toLocaleLowerCase();
  const viewMoreCard = showViewAll && totalCount > 0 && (
    <ViewAllCardAE
      title={title}
      description={f(viewMoreTKey, { count: totalCount - LESSONS_CARDS_LIMIT, entity })}
      onPress={onViewAllPress}
      analyticsID="section-card-swiper-all"
      testID={`${testID}-view-all-card`}
    />
  );
  const emptyCard = showEmptyListCard && (
    <LessonsAwesomeCard
      message={f('landingSlider.placeholders.completed.message', { name: title })}
      subMessage={f('landingSlider.placeholders.completed.subMessage', { entity })}
      invertedColors={invertedColors}
      testID={`${testID}-awesome-card`}
    />
  );
  return (
    <>
      <SectionCardSwiper
        {...slider}
        data={lessons}
        title={title}
        titleType="all-caps"
        cardsLimit={LESSONS_CARDS_LIMIT}
        showViewAll={showViewAll}
        onViewAllPress={onViewAllPress}
        ViewAllCard={viewMoreCard || undefined}
        EmptyListCard={emptyCard || undefined}
        loading={loading}
        invertedColors={invertedColors}
        testID={`${testID}-lessons`}
      />
      {!isLast && <Separator style={[styles.separator, look?.separator]} />}
    </>
  );
}

const styles = StyleSheet.create({
  loading: { minHeight: screenSized({ small: 188, default: 275 }), justifyContent: 'center' },
  separator: {
    marginHorizontal: screenSized({ tablet: 48, default: 24 }),
    marginBottom: screenSized({ small: 64, default: 78 }),
  },
});
