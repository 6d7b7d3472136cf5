import { usePaginatedRankBffsQuery, type UserRankInfoQuery, useUserRankInfoQuery } from '@/platform/api/operations';
import { orThrow } from '@/platform/utils/orThrow';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';

/** Where the user stands in the list of ranks. Whoever has no rank yet is on the way to the first. */
export function getUserRank(data?: UserRankInfoQuery) {
  const ranks = data?.ranks?.items ?? [];
  const position = ranks.findIndex(({ id }) => id === data?.userRankInfo?.currentRank?.id);
  return { currentRankData: ranks[position], nextRankName: ranks[position + 1]?.name ?? '' };
}

export function useUserRankInfo(canUseCache = false) {
  const answer = useUserRankInfoQuery(canUseCache ? { fetchPolicy: 'cache-first' } : {});
  const { data, loading, refetch } = orThrow(answer, '1 User rank info loading error: ');
  useReloadOnReturn(refetch);
  return { userRankInfo: data?.userRankInfo, loading, ...getUserRank(data) };
}

/** All ranks, the lowest first */
export function useRanks() {
  const { data, loading } = orThrow(usePaginatedRankBffsQuery(), 'Ranks info loading error: ');
  const ranks = [...(data?.ranks?.items ?? [])].sort((one, other) => (one.threshold ?? 0) - (other.threshold ?? 0));
  return { loading, ranks };
}
