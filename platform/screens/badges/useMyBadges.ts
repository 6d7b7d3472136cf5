import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { BadgeTeaserFragmentFragment } from '@/platform/api/operations';
import { FilterId } from '@/platform/constants/filters';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonProfileRoutes } from '@/platform/constants/routes';
import { useFilters } from '@/platform/filters/useFilters';

const PAGE = 50;

/** All badges of the chosen brand: those that were earned may stand on any page of the list. */
export function useMyBadges() {
  const filters = useFilters<BadgeTeaserFragmentFragment>({ filterId: FilterId.Badges, itemsPerPage: PAGE });
  const { end, dataLoading, error, isFiltered, init, loadNextPage, refetchShown } = filters;

  const { timestamp } = useRoute<RouteProp<AllRoutes, typeof commonProfileRoutes.MY_BADGES>>().params ?? {};
  // The new badge may be of another brand than the chosen one.
  const begin = useEffectEvent(() => (end > 0 && !isFiltered ? refetchShown() : init({}, {})));
  useEffect(() => begin(), [timestamp]);

  const hasNextPage = !dataLoading && !error && filters.hasNextPage;
  const goOn = useEffectEvent(loadNextPage);
  useEffect(() => {
    if (hasNextPage) goOn();
  }, [hasNextPage, end]);

  return { ...filters, isComplete: !dataLoading && !error && !hasNextPage };
}
