import { PageType, SortBy, SortOrder } from '@/platform/api/generated/schema';
import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';
import { SectionFailure } from '@/platform/components/landing/SectionFailure';
import { useSectionLoad } from '@/platform/components/landing/useSectionLoad';
import { platformConfigStore } from '@/platform/config/store';
import { BFF_FACET, FilterItems, StatusFilterOption } from '@/platform/constants/filters';
import { LESSONS_CARDS_LIMIT } from '@/platform/constants/limits';
import { lessonsRoutes } from '@/platform/constants/routes';
import { useLessons } from '@/platform/content/useLessons';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { SectionProps } from './section';

const withArrow = platformConfigStore.platformConstants.landing['lessons-section']?.withArrow;

/** What is left to learn of a brand or a topic */
export function LessonsSection({ category: { id, name, translationKey }, viewMode, isLast, testID }: SectionProps) {
  const { synonymsF } = useTranslations();
  const openPage = useOpenPage();
  const { loadLessons, data, loading, error } = useLessons({
    facets: {
      [BFF_FACET]: [StatusFilterOption.NotStarted, StatusFilterOption.InProgress],
      [viewMode === 'brand' ? FilterItems.Brand : FilterItems.LessonCategory]: [id],
    },
    page: { limit: LESSONS_CARDS_LIMIT + 1 },
    sorting: { by: SortBy.Title, dir: SortOrder.Asc },
  });
  useSectionLoad(loadLessons, loading);
  const title = synonymsF(translationKey, name) ?? '';
  const params = { pageType: PageType.LessonListing, customLandingCheck: false, [viewMode === 'brand' ? 'brandId' : 'typeId']: id };
  if (error) return <SectionFailure title={title} onRetry={loadLessons} testID={testID} />;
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
