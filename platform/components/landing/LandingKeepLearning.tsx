/*
 * Shows a carousel of the lessons in progress, sorted by title, and reloads them when the user
 * returns to the screen. The section takes no room once a finished load has brought no lessons.
 */
import { View } from 'react-native';
import { SortBy, SortOrder } from '@/platform/api/generated/schema';
import { Separator } from '@/platform/components/elementary/Separator';
import { platformConfigStore } from '@/platform/config/store';
import { BFF_FACET, StatusFilterOption } from '@/platform/constants/filters';
import { LESSONS_CARDS_LIMIT } from '@/platform/constants/limits';
import { useLessons } from '@/platform/content/useLessons';
import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { orThrow } from '@/platform/utils/orThrow';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';

const { keepLearningInverted, 'lessons-for-you': forYou } = platformConfigStore.platformConstants.lessons;
const look = platformConfigStore.platformStyles.lessons?.['keep-learning'];

/**
 * Asks for one lesson more than the limit handed to the carousel: a limit of 10 would request 11.
 */
const variables = {
  facets: { [BFF_FACET]: [StatusFilterOption.InProgress] },
  page: { limit: LESSONS_CARDS_LIMIT + 1 },
  sorting: { by: SortBy.Title, dir: SortOrder.Asc },
};

/** What the user has begun */
function KeepLearning({ title, testID }: { title: string; testID: string }) {
  const { loadLessons, data, loading } = orThrow(useLessons(variables));
  // Has to run before the early return below, as hooks need a fixed order. It also lets a hidden
  // section appear after a lesson has been begun elsewhere.
  useReloadOnReturn(loadLessons, true);
  if (!loading && data.lessons.length === 0) return null;
  return (
    <View style={look?.wrapper}>
      <PrimaryLandingCarousel
        data={{ entities: data.lessons, totalCount: data.totalCount }}
        title={title}
        loading={loading}
        showViewAll={false}
        cardsLimit={LESSONS_CARDS_LIMIT}
        invertedColors={keepLearningInverted}
        sliderName_AE="Keep Learning"
        sliderType_AE="lessonslandingkeeplearning"
        testID={testID}
      />
      {!forYou.showHeading && <Separator />}
    </View>
  );
}

/**
 * The boundary wraps from outside, because a React component can't catch errors of its own
 * rendering.
 */
export const LandingKeepLearning = withPartError(KeepLearning);
