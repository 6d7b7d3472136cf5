import type { CardItem } from '@/platform/components/cards/cardItem';
import { platformConfigStore } from '@/platform/config/store';
import { VIDEO_CARDS_LIMIT } from '@/platform/constants/limits';
import { PrimaryLandingCarousel, type PrimaryLandingCarouselProps } from './PrimaryLandingCarousel';

type Props = Omit<
  PrimaryLandingCarouselProps,
  'data' | 'showEmptyListCard' | 'cardsLimit' | 'separatorStyle' | 'withArrow' | 'swiperTestID'
> & { data: { videos?: readonly CardItem[]; totalCount?: number } };

const { platformConstants, platformStyles } = platformConfigStore;
const look = platformStyles.videos?.['video-carousel'];

/** A row of videos, which gives way to a ring whenever it loads */
export const VideosCarousel = ({ data: { videos, totalCount }, loading, testID = '', ...props }: Props) => (
  <PrimaryLandingCarousel
    {...props}
    data={{ entities: loading ? [] : videos, totalCount }}
    loading={loading}
    cardsLimit={VIDEO_CARDS_LIMIT}
    separatorStyle={look?.separator}
    withArrow={platformConstants['videos-carousel']?.withArrow}
    testID={testID}
    swiperTestID={`${testID}-videos`}
  />
);
