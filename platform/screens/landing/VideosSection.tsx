import { PageType } from '@/platform/api/generated/schema';
import { useCategoryVideosQuery } from '@/platform/api/operations';
import { VideosCarousel } from '@/platform/components/carousels/VideosCarousel';
import { SectionFailure } from '@/platform/components/landing/SectionFailure';
import { FilterItems } from '@/platform/constants/filters';
import { homeRoutes } from '@/platform/constants/routes';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { SectionProps } from './section';

export function VideosSection({ category: { id, name, translationKey }, isLast, testID }: SectionProps) {
  const { synonymsF } = useTranslations();
  const openPage = useOpenPage();
  const { data, loading, error, refetch } = useCategoryVideosQuery({
    variables: { facets: { [FilterItems.VideoCategory]: [id] } },
    fetchPolicy: 'no-cache',
  });
  const title = synonymsF(translationKey, name) ?? '';
  const params = { pageType: PageType.VideoListing, typeId: id };
  if (error) return <SectionFailure title={title} onRetry={refetch} testID={testID} />;
  return (
    <VideosCarousel
      data={{ videos: data?.blogBFF?.items ?? [], totalCount: data?.blogBFF?.meta?.total }}
      title={title}
      loading={loading}
      onViewAllPress={() => openPage({ route: homeRoutes.VIDEOS_LIST, params })}
      isLast={isLast}
      sliderName_AE={title}
      sliderType_AE="videoslandingsection"
      testID={testID}
    />
  );
}
