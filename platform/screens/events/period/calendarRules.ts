import { addDays } from 'date-fns/addDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { PERIOD_OPTIONS, type PeriodOption } from '@/platform/constants/filters';
import { readEventTime } from '@/platform/utils/dates/eventTimes';
import { type DateInput, readDate } from '@/platform/utils/dates/format';
import {
  getAllTimePeriod,
  getDayPeriod,
  getMonthPeriod,
  getWeekPeriod,
  isAllTimePeriod,
  type Period,
  toDay,
} from '@/platform/utils/dates/periods';

export const toMonth = (date: DateInput): string => toDay(date).slice(0, 7);

/** The day has events, or belongs to the chosen period, of which it may be an end. */
export type Marking = { marked?: boolean; selected?: boolean; startingDay?: boolean; endingDay?: boolean };
type MarkedDays = Partial<Record<string, Marking>>;

export type Tabs = { isUpcomingTab: boolean; isRecordingTab: boolean; isMyEventsTab: boolean };

export function getPeriod(date: string, option: PeriodOption): Period {
  if (option === PERIOD_OPTIONS.ALL_TIME) return getAllTimePeriod();
  if (option === PERIOD_OPTIONS.DAY) return getDayPeriod(date);
  return option === PERIOD_OPTIONS.WEEK ? getWeekPeriod(date) : getMonthPeriod(date);
}

/** What a list's filters look like in the calendar */
export function readPeriod({ dateMin, dateMax }: Partial<Period>, now = new Date()): { option: PeriodOption; day: string } {
  if (isAllTimePeriod(dateMin, dateMax) || !dateMin || !dateMax) return { option: PERIOD_OPTIONS.ALL_TIME, day: toDay(now) };
  const [first, last] = [readDate(dateMin), readDate(dateMax)];
  const span = differenceInDays(last, first);
  return {
    option: span === 0 ? PERIOD_OPTIONS.DAY : span === 6 ? PERIOD_OPTIONS.WEEK : PERIOD_OPTIONS.MONTH,
    day: toDay(now > first && now < last ? now : first),
  };
}

const markDay = (day: string): MarkedDays => ({ [day]: { selected: true, startingDay: true, endingDay: true } });

function markWeek(day: string): MarkedDays {
  const monday = startOfISOWeek(readDate(day));
  return Object.fromEntries(
    Array.from({ length: 7 }, (_, index) => [
      toDay(addDays(monday, index)),
      { selected: true, startingDay: index === 0, endingDay: index === 6 },
    ]),
  );
}

/** The days with events, and the chosen ones */
export function getMarkedDays(option: PeriodOption, selectedDay: string, starts: readonly string[]): MarkedDays {
  if (option !== PERIOD_OPTIONS.DAY && option !== PERIOD_OPTIONS.WEEK) return {};
  const marks: MarkedDays = Object.fromEntries(starts.map((start) => [toDay(readEventTime(start)), { marked: true }]));
  const selection = option === PERIOD_OPTIONS.DAY ? markDay(selectedDay) : markWeek(selectedDay);
  for (const [day, look] of Object.entries(selection)) marks[day] = { ...marks[day], ...look };
  return marks;
}

/** Events to come are not in the past, nor recordings in the future. */
export const isDayDisabled = ({ isUpcomingTab, isRecordingTab }: Tabs, day: string, today: string): boolean =>
  isUpcomingTab ? day < today : isRecordingTab && day > today;

/** The months beyond this one that the tab can't hold. Without a tab, none can be left. */
export function getDisabledArrows({ isUpcomingTab, isRecordingTab, isMyEventsTab }: Tabs, month: string, today: string) {
  const isThisMonth = month === today.slice(0, 7);
  return {
    disableArrowLeft: isThisMonth && !isRecordingTab && !isMyEventsTab,
    disableArrowRight: isThisMonth && !isUpcomingTab && !isMyEventsTab,
  };
}
