/*
 * Shows the six newest resources on a topic in a carousel, whose view-all press opens the
 * resources listing with the same topic id. Failures go through orThrow to withPartError, as the
 * section itself draws no error.
 */
import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';
import { withPartError } from '@/platform/components/errors/ErrorBoundary';
import { FilterItems } from '@/platform/constants/filters';
import { moreRoutes } from '@/platform/constants/routes';
import { useResources } from '@/platform/content/useResources';
import { sortingNewest } from '@/platform/filters/sorting';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { orThrow } from '@/platform/utils/orThrow';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';
import type { SectionProps } from './section';

/** The newest resources on a topic */
function Resources({ category: { id }, title, isLast, testID }: SectionProps) {
  const openPage = useOpenPage();
  const answer = useResources({
    facets: { [FilterItems.Topics]: [id] },
    page: { limit: 6 },
    sorting: sortingNewest,
  });
  // The object in data is read below without a guard, so useResources has to supply one even while
  // it is loading.
  const { loadResources, data, loading } = orThrow(answer);
  // Comes after orThrow, so a render that fails ends before this hook. React drops such a render,
  // which keeps the order of hooks intact.
  useReloadOnReturn(loadResources, true);
  return (
    <PrimaryLandingCarousel
      data={{ entities: data.lessons, totalCount: data.totalCount }}
      title={title}
      loading={loading}
      onViewAllPress={() => openPage({ route: moreRoutes.RESOURCES_LISTING, params: { typeId: id } })}
      isLast={isLast}
      viewMoreTKey="pages.resourcesLanding.placeholders.viewMore.message"
      sliderName_AE={title}
      sliderType_AE="resourceslandingcategorysection"
      testID={testID}
    />
  );
}

export const ResourcesSection = withPartError(Resources);
