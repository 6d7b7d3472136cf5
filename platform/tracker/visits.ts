import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { getUsersLastVisit, updateUsersLastVisit } from '@/platform/storage/secureStorage';

const underWay = new Set<string>();

/** Reports the first visit of the day for the key, and says whether it did. A visit that nobody heard of is reported again. */
export async function checkIsVisited(key: string | null | undefined, report: () => Promise<unknown>): Promise<boolean> {
  if (!key || underWay.has(key)) return false;
  underWay.add(key);
  try {
    const now = new Date();
    const last = (await getUsersLastVisit())[key];
    if (last && differenceInCalendarDays(now, new Date(last)) < 1) return false;
    await report();
    await updateUsersLastVisit((visits) => ({ ...visits, [key]: `${now.toISOString().slice(0, 19)}Z` }));
    return true;
  } finally {
    underWay.delete(key);
  }
}
