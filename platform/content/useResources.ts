import { type PageResourcesQueryVariables, usePageResourcesLazyQuery } from '@/platform/api/operations';
import { toListResult, warnOfFailure } from './listResult';

export function useResources(variables: PageResourcesQueryVariables) {
  const [loadResources, { data, loading, error }] = usePageResourcesLazyQuery({
    variables,
    fetchPolicy: 'no-cache',
    onError: warnOfFailure,
  });
  return { loadResources, data: toListResult(data?.nextPage), loading, error };
}
