import { endOfISOWeek } from 'date-fns/endOfISOWeek';
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { startOfMonth } from 'date-fns/startOfMonth';
import { CALENDAR_DATE_FORMAT, type DateInput, formatDate, readDate } from './format';

/** Times of this device; an absent bound sets no limit. */
export type Period = { dateMin: string | null; dateMax: string | null };

/** A day as calendars and the backend name it */
export const toDay = (date: DateInput): string => formatDate(date, CALENDAR_DATE_FORMAT);
const wholeDays = (first: DateInput, last: DateInput): Period => ({
  dateMin: `${toDay(first)}T00:00:00`,
  dateMax: `${toDay(last)}T23:59:59`,
});

const toUtc = (date: string) => readDate(date).toISOString().slice(0, 19);

/** The same moments as the backend writes its times: as UTC without saying so */
export const toUtcPeriod = <Filters extends Partial<Period>>(filters: Filters): Filters => ({
  ...filters,
  ...(filters.dateMin && { dateMin: toUtc(filters.dateMin) }),
  ...(filters.dateMax && { dateMax: toUtc(filters.dateMax) }),
});

export const isAllTimePeriod = (oneBound: string | null | undefined, otherBound: string | null | undefined): boolean =>
  !oneBound && !otherBound;

export const getAllTimePeriod = (): Period => ({ dateMin: null, dateMax: null });
export const getFuturePeriod = (): Period => ({ dateMin: toDay(new Date()), dateMax: null });
export const getDayPeriod = (date: DateInput = new Date()): Period => wholeDays(date, date);

export function getWeekPeriod(date: DateInput = new Date()): Period {
  const day = readDate(date);
  return wholeDays(startOfISOWeek(day), endOfISOWeek(day));
}

export function getMonthPeriod(date: DateInput = new Date()): Period {
  const day = readDate(date);
  return wholeDays(startOfMonth(day), endOfMonth(day));
}
