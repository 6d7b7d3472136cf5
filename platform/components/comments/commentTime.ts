import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { getLocalizedDate } from '@/platform/utils/dates/format';

/** How long ago something was written, or the day where that is more than a week back */
export function formatCommentTime(seconds?: number | null, language?: string | null): string {
  if (!seconds) return '';
  // The device's clock may be behind the backend's.
  const time = Math.min(seconds * 1000, Date.now());
  const date = getLocalizedDate(language, time);
  return time >= subDays(startOfDay(new Date()), 6).getTime() ? date.fromNow() : date.format();
}
