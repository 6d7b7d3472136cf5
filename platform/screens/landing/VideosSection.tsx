import { PageType } from '@/platform/api/generated/schema';
import { useCategoryVideosQuery } from '@/platform/api/operations';
import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';
import { platformConfigStore } from '@/platform/config/store';
import { FilterItems } from '@/platform/constants/filters';
import { VIDEO_CARDS_LIMIT } from '@/platform/constants/limits';
import { homeRoutes } from '@/platform/constants/routes';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { SectionProps } from './section';

const withArrow = platformConfigStore.platformConstants['videos-carousel']?.withArrow;

export function VideosSection({ category: { id, name, translationKey }, isLast, testID }: SectionProps) {
  const { synonymsF } = useTranslations();
  const openPage = useOpenPage();
  const { data, loading } = useCategoryVideosQuery({
    variables: { facets: { [FilterItems.VideoCategory]: [id] } },
    fetchPolicy: 'no-cache',
  });
  const title = synonymsF(translationKey, name) ?? '';
  const params = { pageType: PageType.VideoListing, typeId: id };
  return (
    <PrimaryLandingCarousel
      data={{ entities: data?.blogBFF?.items ?? [], totalCount: data?.blogBFF?.meta?.total }}
      title={title}
      loading={loading}
      onViewAllPress={() => openPage({ route: homeRoutes.VIDEOS_LIST, params })}
      isLast={isLast}
      withArrow={withArrow}
      cardsLimit={VIDEO_CARDS_LIMIT}
      sliderName_AE={title}
      sliderType_AE="videoslandingsection"
      testID={testID}
    />
  );
}
