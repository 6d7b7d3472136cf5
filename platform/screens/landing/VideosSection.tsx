/*
 * Shows the videos of one category in a carousel and opens the video listing with the same
 * category id on view-all. A failed query is thrown by orThrow during render, for withPartError to
 * catch.
 */
import { PageType } from '@/platform/api/generated/schema';
import { useCategoryVideosQuery } from '@/platform/api/operations';
import { VideosCarousel } from '@/platform/components/carousels/VideosCarousel';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { FilterItems } from '@/platform/constants/filters';
import { homeRoutes } from '@/platform/constants/routes';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { orThrow } from '@/platform/utils/orThrow';
import type { SectionProps } from './section';

function Videos({ category: { id }, title, isLast, testID }: SectionProps) {
  const openPage = useOpenPage();
  const answer = useCategoryVideosQuery({
    variables: { facets: { [FilterItems.VideoCategory]: [id] } },
    fetchPolicy: 'no-cache',
  });
  const { data, loading } = orThrow(answer);
  const params = { pageType: PageType.VideoListing, typeId: id };
  // Before an answer arrives the carousel gets an empty list and an undefined total, so it needs
  // no check for missing videos. The total comes from the metadata, not from the number of items
  // loaded.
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

export const VideosSection = withPartError(Videos);
