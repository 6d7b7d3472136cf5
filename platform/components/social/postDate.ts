/*
 * Turns a post's time into 'today', 'yesterday' or a localized date, by the device's own time
 * zone.
 */
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
import { getLocalizedDate } from '@/platform/utils/dates/format';

export function formatPostDate(
  seconds: number | null | undefined,
  language: string | null | undefined,
  f: (key: string) => string,
): string {
  // A time of 0 counts as missing too.
  if (!seconds) return '';
  // The date functions expect milliseconds.
  const time = seconds * 1000;
  if (isToday(time)) return f('pages.socialFeed.post.created.today').toLowerCase();
  if (isYesterday(time)) return f('pages.socialFeed.post.created.yesterday').toLowerCase();
  return getLocalizedDate(language, time).format();
}
