import { useEffect } from 'react';
import { useSearchTrendsQuery } from '@/platform/api/operations';
import { useInternetReachable } from '@/platform/utils/InternetContext';

/** What others search for these days */
export function useSearchingTrends() {
  const { data, loading, error, refetch } = useSearchTrendsQuery();
  useEffect(() => {
    if (error) console.warn('Error while searching trends', error);
  }, [error]);
  useInternetReachable(() => {
    // A second failure is told above.
    if (error) refetch().catch(() => undefined);
  });
  return { loading, searchTrends: data?.searchTrends ?? undefined, error };
}
