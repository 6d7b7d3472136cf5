import { type LessonsQueryVariables, useLessonsLazyQuery } from '@/platform/api/operations';
import { toListResult, warnOfFailure } from './listResult';

export function useLessons(variables: LessonsQueryVariables) {
  const [loadLessons, { data, loading, error }] = useLessonsLazyQuery({
    variables,
    fetchPolicy: 'no-cache',
    onError: warnOfFailure,
  });
  return { loadLessons, data: toListResult(data?.nextPage), loading, error };
}
