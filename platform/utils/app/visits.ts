import { differenceInCalendarDays } from 'date-fns';
import { updateUsersLastVisit } from '@/platform/storage';

/** Whether this is the first visit of the day for the key. Asking counts as the visit. */
export async function checkIsVisited(key?: string | null): Promise<boolean> {
  if (!key) return false;
  const now = new Date();
  let isFirst = false;
  await updateUsersLastVisit((visits) => {
    const last = visits[key];
    isFirst = !last || !(differenceInCalendarDays(now, new Date(last)) < 1);
    return isFirst ? { ...visits, [key]: `${now.toISOString().slice(0, 19)}Z` } : visits;
  });
  return isFirst;
}
