/*
 * Hands on the trends query's outcome, with null data turned into undefined, and logs an error
 * when it changes rather than at each rendering.
 */
import { useEffect } from 'react';
import { useSearchTrendsQuery } from '@/platform/api/operations';

/** What others search for these days */
export function useSearchingTrends() {
  const { data, loading, error } = useSearchTrendsQuery();
  useEffect(() => {
    if (error) console.warn('Error while searching trends', error);
  }, [error]);
  return { loading, searchTrends: data?.searchTrends ?? undefined, error };
}
