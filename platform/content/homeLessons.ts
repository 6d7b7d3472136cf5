import { useEffect, useEffectEvent, useRef } from 'react';
import { SortBy, SortOrder } from '@/platform/api/generated/schema';
import { useHomePageLessonsLazyQuery, useHomePageLessonsQuery, useWelcomeBannerQuery } from '@/platform/api/operations';
import { BFF_FACET, type StatusFilterOption } from '@/platform/constants/filters';
import { LESSONS_CARDS_LIMIT } from '@/platform/constants/limits';
import { toListResult } from './listResult';

const toOptions = (status: StatusFilterOption) => ({
  variables: {
    facets: { [BFF_FACET]: [status] },
    page: { limit: LESSONS_CARDS_LIMIT },
    sorting: { by: SortBy.PromoteHome, dir: SortOrder.Desc },
  },
});

/** The first lessons of a status, for a carousel */
export function useHomeLessons(status: StatusFilterOption) {
  const { data, refetch, loading, error } = useHomePageLessonsQuery(toOptions(status));
  return { data: toListResult(data?.nextPage), refetch, loading, error };
}

/** The same, once the caller asks for them */
export function useHomeLazyLessons(status: StatusFilterOption) {
  const [load, { data, refetch, loading, error }] = useHomePageLessonsLazyQuery(toOptions(status));
  const hasInProgressIds = Boolean(data?.nextPage?.ids?.inProgress?.length);
  return { data: toListResult(data?.nextPage), refetch, load, loading, error, hasInProgressIds };
}

/** Calls back when the user has begun or completed a lesson since the home screen last asked for the figures of its greeting. */
export function useLearningNews(callback: () => void): void {
  const { data } = useWelcomeBannerQuery({ fetchPolicy: 'cache-only', nextFetchPolicy: 'cache-only' });
  const banner = data?.welcomeBanner;
  const figures = banner && `${banner.lessonsInProgress} ${banner.lessonsCompleted}`;
  const known = useRef(figures);
  const tell = useEffectEvent(callback);
  useEffect(() => {
    if (!figures) return;
    if (known.current && known.current !== figures) tell();
    known.current = figures;
  }, [figures]);
}
