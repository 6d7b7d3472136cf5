import { type LessonsQueryVariables, useLessonsLazyQuery } from '@/platform/api/operations';
import { toListResult, warnOfFailure } from './listResult';

export function useLessons(variables: LessonsQueryVariables) {
  const [loadLessons, { data, loading, refetch }] = useLessonsLazyQuery({ variables, fetchPolicy: 'network-only', onError: warnOfFailure });
  return { loadLessons, refetchLessons: refetch, data: toListResult(data?.nextPage), loading };
}
