import { PageType, SortBy, SortOrder } from '@/platform/api/generated/schema';
import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { platformConfigStore } from '@/platform/config/store';
import { BFF_FACET, FilterItems, StatusFilterOption } from '@/platform/constants/filters';
import { LESSONS_CARDS_LIMIT } from '@/platform/constants/limits';
import { lessonsRoutes } from '@/platform/constants/routes';
import { useLessons } from '@/platform/content/useLessons';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { orThrow } from '@/platform/utils/orThrow';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';
import type { SectionProps } from './section';

const withArrow = platformConfigStore.platformConstants.landing['lessons-section']?.withArrow;

/** What is left to learn of a brand or a topic */
function Lessons({ category: { id }, title, viewMode, isLast, testID }: SectionProps) {
  const openPage = useOpenPage();
  const answer = useLessons({
    facets: {
      [BFF_FACET]: [StatusFilterOption.NotStarted, StatusFilterOption.InProgress],
      [viewMode === 'brand' ? FilterItems.Brand : FilterItems.LessonCategory]: [id],
    },
    page: { limit: LESSONS_CARDS_LIMIT + 1 },
    sorting: { by: SortBy.Title, dir: SortOrder.Asc },
  });
  const { loadLessons, data, loading } = orThrow(answer);
  useReloadOnReturn(loadLessons, true);
  const params = { pageType: PageType.LessonListing, customLandingCheck: false, [viewMode === 'brand' ? 'brandId' : 'typeId']: id };
  return (
    <PrimaryLandingCarousel
      data={{ entities: data.lessons, totalCount: data.totalCount }}
      title={title}
      loading={loading}
      onViewAllPress={() => openPage({ route: lessonsRoutes.LESSONS_LIST, params })}
      isLast={isLast}
      withArrow={withArrow}
      cardsLimit={LESSONS_CARDS_LIMIT}
      sliderName_AE={title}
      sliderType_AE="lessonslandingsection"
      testID={testID}
    />
  );
}

export const LessonsSection = withPartError(Lessons);
