import { useEffect } from 'react';
import { useUserRankInfoLazyQuery } from '@/platform/api/operations';
import { getUserRank } from '@/platform/profile/ranks';

/** The user's rank and the one after it. Callers that can do without it have errors only logged. */
export function useLazyUserRankInfo(cacheFirst = false, throwOnError = true) {
  const [loadRank, { data, error, loading }] = useUserRankInfoLazyQuery(cacheFirst ? { fetchPolicy: 'cache-first' } : undefined);
  useEffect(() => {
    if (error) console.error('User rank info loading error: ', error);
  }, [error]);
  if (error && throwOnError) throw error;
  return { loadRank, userRankInfo: data?.userRankInfo, loading, ...getUserRank(data) };
}
