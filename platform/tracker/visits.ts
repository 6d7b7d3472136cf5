import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { uuidOf } from '@/platform/device/uuid';
import { getUsersLastVisit, updateUsersLastVisit } from '@/platform/storage/secureStorage';

export const today = (): string => format(new Date(), 'yyyy-MM-dd');

const underWay = new Set<string>();
/** Days on which visits were taken, by key: a full device may not note them. */
const taken = new Map<string, string>();

/**
 * Reports the first visit of the day for the key, and says whether it did. A visit that nobody heard of is reported again, under
 * the same id: the record store may have taken it although its answer was lost, or from another tab.
 */
export async function checkIsVisited(key: string | null | undefined, report: (id: string) => Promise<unknown>): Promise<boolean> {
  if (!key || underWay.has(key) || taken.get(key) === today()) return false;
  underWay.add(key);
  try {
    const now = new Date();
    const day = today();
    const last = (await getUsersLastVisit())[key];
    // A clock that was ahead may have left a day that is yet to come.
    if (last && isSameDay(now, last)) return false;
    await report(await uuidOf(`visit ${key} ${day}`));
    taken.set(key, day);
    await updateUsersLastVisit((visits) => ({ ...visits, [key]: `${now.toISOString().slice(0, 19)}Z` }));
    return true;
  } finally {
    underWay.delete(key);
  }
}
