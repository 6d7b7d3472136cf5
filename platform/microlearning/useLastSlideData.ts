import { useMicrolearningProgressLazyQuery } from '@/platform/api/operations';

/** How a short lesson went, as the backend knows it */
export function useLastSlideData(uuid: string) {
  const [load, { data, loading, error }] = useMicrolearningProgressLazyQuery({ fetchPolicy: 'no-cache' });
  return {
    // The result carries the failure.
    loadLastSlide: () => void load({ variables: { uuid } }).catch(() => undefined),
    loading,
    outcome: data?.microlearningProgress,
    hasFailed: Boolean(error),
  };
}
