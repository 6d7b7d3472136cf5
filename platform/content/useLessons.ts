import { type LessonsQueryVariables, useLessonsLazyQuery } from '@/platform/api/operations';
import { toListResult, warnOfFailure } from './listResult';

export function useLessons(variables: LessonsQueryVariables) {
  const [loadLessons, { data, loading, refetch: refetchLessons }] = useLessonsLazyQuery({
    variables,
    fetchPolicy: 'no-cache',
    onError: warnOfFailure,
  });
  return { loadLessons, refetchLessons, data: toListResult(data?.nextPage), loading };
}
