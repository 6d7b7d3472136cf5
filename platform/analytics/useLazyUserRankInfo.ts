import { useEffect } from 'react';
import { type UserRankInfoQuery, useUserRankInfoLazyQuery } from '@/platform/api/operations';

export function findRanks(data: UserRankInfoQuery | null | undefined) {
  const ranks = data?.ranks?.items ?? [];
  const currentIndex = ranks.findIndex(({ id }) => id === data?.userRankInfo?.currentRank?.id);
  // Whoever has no rank yet is on the way to the first.
  return { currentRankData: ranks[currentIndex], nextRankName: ranks[currentIndex + 1]?.name ?? '' };
}

/** The user's rank and the one after it. Callers that can do without it have errors only logged. */
export function useLazyUserRankInfo(cacheFirst = false, throwOnError = true) {
  const [loadRank, { data, error, loading }] = useUserRankInfoLazyQuery(cacheFirst ? { fetchPolicy: 'cache-first' } : undefined);
  useEffect(() => {
    if (error) console.error('User rank info loading error: ', error);
  }, [error]);
  if (error && throwOnError) throw error;
  return { loadRank, userRankInfo: data?.userRankInfo, loading, ...findRanks(data) };
}
