import { format } from 'date-fns/format';
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { toDate } from 'date-fns/toDate';
import { capitalizeFirst } from '@/platform/utils/text';
import { getDateLocale } from './locale';

export type DateInput = Date | string | number;

/** Patterns of date-fns */
export const DATE_FORMAT = 'MM/dd/yy';
export const CALENDAR_DATE_FORMAT = 'yyyy-MM-dd';

/** The date locales of app locales that have none of their own name */
export const DATE_LOCALES_MAP: Partial<Record<string, string>> = {
  'zh-hans': 'zh-cn',
  'zh-hant': 'zh-cn',
  'zh-hanthk': 'zh-hk',
  'zh-hant-hk': 'zh-hk',
  'es-la': 'es',
  'es-419': 'es',
};

export function formatLocaleForDates(locale: string): string;
export function formatLocaleForDates(locale: string | null | undefined): string | null | undefined;
export function formatLocaleForDates(locale: string | null | undefined) {
  return DATE_LOCALES_MAP[locale ?? ''] ?? locale;
}

/** Texts without a time zone are times of this device. */
export const readDate = (date: DateInput): Date => (typeof date === 'string' ? parseISO(date) : toDate(date));

/** The date in the app's language; an empty text where there is no date to read */
export function formatDate(date: DateInput | null | undefined, pattern: string, locale = getDateLocale()): string {
  const value = readDate(date ?? NaN);
  return isValid(value) ? format(value, pattern, { locale }) : '';
}

/** Patterns for languages that name the year first */
const monthPatterns: Partial<Record<string, string>> = { ko: 'yyyy년 M월', ja: 'yyyy年M月', zh: 'yyyy年M月' };

/** The month with its year */
export const localeMonth = (date: DateInput): string =>
  capitalizeFirst(formatDate(date, monthPatterns[getDateLocale().code.slice(0, 2)] ?? 'LLLL yyyy'));

// 2024 began on a Monday.
const week = Array.from({ length: 7 }, (_, index) => new Date(2024, 0, 1 + index));

/** The days from Monday to Sunday, as short as calendars of the language have them */
export const getWeekdayNames = (): string[] => week.map((day) => capitalizeFirst(formatDate(day, 'EEEEEE')));

export const localeShortDate = (date: DateInput | null | undefined): string => formatDate(date, DATE_FORMAT);
export const localeFullDate = localeShortDate;

type LocalizedDate = {
  format: (pattern?: string) => string;
  /** Says how long ago it was, or how far ahead it lies. */
  fromNow: () => string;
};

export function getLocalizedDate(locale: string | null | undefined, date: DateInput): LocalizedDate {
  const dateLocale = getDateLocale(formatLocaleForDates(locale));
  return {
    format: (pattern = DATE_FORMAT) => formatDate(date, pattern, dateLocale),
    fromNow: () => formatDistanceToNow(readDate(date), { addSuffix: true, locale: dateLocale }),
  };
}

export const getLocalizedDateFromTimestamp = (locale: string | null | undefined, timestamp: number): LocalizedDate =>
  getLocalizedDate(locale, timestamp);
