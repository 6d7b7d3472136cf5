import { isSameDay } from 'date-fns/isSameDay';
import { parseISO } from 'date-fns/parseISO';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { formatDate, formatLocaleForDates, localeShortDate } from './format';
import { getDateLocale } from './locale';

const zone = /(Z|[+-]\d\d(:?\d\d)?)$/i;

/** The moment that an event's start or end names: the backend writes them as UTC without saying so. */
export const readEventTime = (text: string): Date => parseISO(/[T ]/.test(text) && !zone.test(text) ? `${text}Z` : text);

/** Patterns for languages that name the half of the day first */
const timePatterns: Partial<Record<string, string>> = { ko: 'aaa hh:mm', ja: 'aaahh:mm', zh: 'aaahh:mm' };

/** The dates and the times of day of an event, as clocks show them here on its own day */
export function getEventTimeRangeString(start: string, end: string, language?: string): [date: string, time: string] {
  const locale = getDateLocale(formatLocaleForDates(language));
  const pattern = timePatterns[locale.code.slice(0, 2)] ?? 'hh:mmaaa';
  const moments = [readEventTime(start), readEventTime(end)] as const;
  const dates = isSameDay(...moments) ? [moments[0]] : moments;
  const times = [...new Set(moments.map((moment) => formatDate(moment, pattern, locale)))];
  return [dates.map(localeShortDate).join(' - '), (isRightToLeft() ? times.reverse() : times).join(' - ')];
}

/** How long an event takes, in its two largest units that follow each other */
export function getEventDurationString(translate: (key: string) => string, start: string, end: string): string {
  const allMinutes = Math.floor((readEventTime(end).getTime() - readEventTime(start).getTime()) / 60_000);
  const allDays = Math.floor(allMinutes / (24 * 60));
  const weeks = Math.floor(allDays / 7);
  const days = allDays % 7;
  const hours = Math.floor(allMinutes / 60) % 24;
  const minutes = allMinutes % 60;
  const parts = {
    weeks,
    days,
    hours: weeks ? 0 : hours,
    minutes: allDays ? 0 : minutes,
  };
  return Object.entries(parts)
    .filter(([, count]) => count > 0)
    .map(([unit, count]) => `${count} ${translate(`pages.event.duration.${unit}`)}`)
    .join(' ');
}
