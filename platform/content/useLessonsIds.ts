import { useLessonsStatusIdsQuery } from '@/platform/api/operations';
import { warnOfFailure } from './listResult';

/** The ids of the lessons that the user has begun and finished */
export function useLessonsIds() {
  const { data, loading, refetch } = useLessonsStatusIdsQuery({ onError: warnOfFailure });
  const ids = data?.lessonsIds?.ids;
  const statusIds = ids && { inProgress: ids.inProgress, completed: ids.completed };
  return { data: { statusIds, hasInProgress: Boolean(ids?.inProgress?.length) }, loading, refetchData: refetch };
}
