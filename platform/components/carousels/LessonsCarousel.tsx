import type { CardItem } from '@/platform/components/cards/cardItem';
import { platformConfigStore } from '@/platform/config/store';
import { LESSONS_CARDS_LIMIT } from '@/platform/constants/limits';
import { PrimaryLandingCarousel, type PrimaryLandingCarouselProps } from './PrimaryLandingCarousel';

type Props = Omit<PrimaryLandingCarouselProps, 'data' | 'cardsLimit' | 'separatorStyle' | 'swiperTestID'> & {
  data: { lessons?: readonly CardItem[]; totalCount?: number };
};

const look = platformConfigStore.platformStyles.lessons?.['lessons-carousel'];

/** A row of lessons */
export const LessonsCarousel = ({
  data: { lessons, totalCount },
  showEmptyListCard = true,
  viewMoreTKey = 'pages.lessonsLanding.placeholders.viewMore.message',
  testID = '',
  ...props
}: Props) => (
  <PrimaryLandingCarousel
    {...props}
    data={{ entities: lessons, totalCount }}
    showEmptyListCard={showEmptyListCard}
    viewMoreTKey={viewMoreTKey}
    cardsLimit={LESSONS_CARDS_LIMIT}
    separatorStyle={look?.separator}
    testID={testID}
    swiperTestID={`${testID}-lessons`}
  />
);
