import { type LessonsQueryVariables, useLessonsLazyQuery } from '@/platform/api/operations';
import { toListResult, warnOfFailure } from './listResult';

export function useLessons(variables: LessonsQueryVariables) {
  const [loadLessons, { data, previousData, loading, refetch: refetchLessons }] = useLessonsLazyQuery({
    variables,
    fetchPolicy: 'no-cache',
    onError: warnOfFailure,
  });
  // What was loaded stays on show while it is loaded again.
  return { loadLessons, refetchLessons, data: toListResult((data ?? previousData)?.nextPage), loading };
}
