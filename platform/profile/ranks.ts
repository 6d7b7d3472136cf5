import { usePaginatedRankBffsQuery, type UserRankInfoQuery, useUserRankInfoQuery } from '@/platform/api/operations';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';

/** Where the user stands in the list of ranks. Whoever has no rank yet is on the way to the first. */
export function getUserRank(data?: UserRankInfoQuery) {
  const ranks = data?.ranks?.items ?? [];
  const position = ranks.findIndex(({ id }) => id === data?.userRankInfo?.currentRank?.id);
  return { currentRankData: ranks[position], nextRankName: ranks[position + 1]?.name ?? '' };
}

export function useUserRankInfo(canUseCache = false) {
  const { data, loading, error, refetch } = useUserRankInfoQuery(canUseCache ? { fetchPolicy: 'cache-first' } : {});
  useReloadOnReturn(refetch);
  if (error) {
    console.error('1 User rank info loading error: ', error);
    throw error;
  }
  return { userRankInfo: data?.userRankInfo, loading, ...getUserRank(data) };
}

/** All ranks, the lowest first */
export function useRanks() {
  const { data, loading, error } = usePaginatedRankBffsQuery();
  if (error) {
    console.error('Ranks info loading error: ', error);
    throw error;
  }
  const ranks = [...(data?.ranks?.items ?? [])].sort((one, other) => (one.threshold ?? 0) - (other.threshold ?? 0));
  return { loading, ranks };
}
