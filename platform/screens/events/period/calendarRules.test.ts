/*
 * Checks the rules behind the calendar without rendering it: bounds made from a day and read back,
 * the marks on days, and the days and arrows that a tab disables. Each reading gets its own
 * current time, so the results don't depend on when the tests run.
 */
import { PERIOD_OPTIONS } from '@/platform/constants/filters';
import { getDisabledArrows, getMarkedDays, getPeriod, isDayDisabled, readPeriod } from './calendarRules';

const { ALL_TIME, DAY, WEEK, MONTH } = PERIOD_OPTIONS;

// Clocks go back on 25 October 2026.
test.each([
  ['2026-10-25', DAY, '2026-10-25', '2026-10-25'],
  ['2026-10-25', WEEK, '2026-10-19', '2026-10-25'],
  ['2026-10-26', WEEK, '2026-10-26', '2026-11-01'],
  ['2026-10-31', MONTH, '2026-10-01', '2026-10-31'],
  ['2026-02-10', MONTH, '2026-02-01', '2026-02-28'],
])('around %s, %s is from %s to %s, and is read as such again', (day, option, first, last) => {
  // The first case has a day of 25 hours. Its bounds are 24:59:59 apart, yet must count as 0 full
  // days, since a span of 1 would be read as a month.
  const period = getPeriod(day, option);
  expect(period).toEqual({ dateMin: `${first}T00:00:00`, dateMax: `${last}T23:59:59` });
  // With the current time inside the period, the calendar opens on today, here noon of the last
  // day.
  expect(readPeriod(period, new Date(`${last}T12:00:00`))).toEqual({ option, day: last });
  // Once the period is over, its first day is taken instead.
  expect(readPeriod(period, new Date('2027-01-01T00:00:00'))).toEqual({ option, day: first });
});

test('all time has no bounds, and begins with today', () => {
  expect(getPeriod('2026-10-25', ALL_TIME)).toEqual({ dateMin: null, dateMax: null });
  // Bounds that are missing and bounds that are null must both be read as all time.
  for (const filters of [{}, getPeriod('2026-10-25', ALL_TIME)])
    expect(readPeriod(filters, new Date('2026-10-26T00:30:00'))).toEqual({ option: ALL_TIME, day: '2026-10-26' });
});

test('a chosen week reaches from Monday to Sunday, over the days with events', () => {
  // The first start is UTC and already falls on the 24th in local time, so both events mark that
  // day and the 23rd stays without a mark.
  const days = getMarkedDays(WEEK, '2026-10-25', ['2026-10-23T22:30:00', '2026-10-24T08:00:00']);
  expect(Object.keys(days)).toHaveLength(7);
  expect(days['2026-10-19']).toMatchObject({ selected: true, startingDay: true, endingDay: false });
  expect(days['2026-10-24']).toMatchObject({ selected: true, marked: true });
  expect(days['2026-10-23']).not.toHaveProperty('marked');
  expect(days['2026-10-25']).toMatchObject({ endingDay: true });
  // Whole months show no days, so even an event leaves no marks.
  expect(getMarkedDays(MONTH, '2026-10-25', ['2026-10-24T08:00:00'])).toEqual({});
});

const none = { isUpcomingTab: false, isRecordingTab: false, isMyEventsTab: false };

// The flags stand for yesterday, today and tomorrow, then for the left and the right arrow. Today
// is open in every case.
test.each([
  ['events to come', { ...none, isUpcomingTab: true }, [true, false, false], [true, false]],
  ['recordings', { ...none, isRecordingTab: true }, [false, false, true], [false, true]],
  ['own events', { ...none, isMyEventsTab: true }, [false, false, false], [false, false]],
  ['no tab', none, [false, false, false], [true, true]],
])('among %s, the calendar ends where nothing can be', (_, tab, days, arrows) => {
  const today = '2026-10-25';
  expect(['2026-10-24', today, '2026-10-26'].map((day) => isDayDisabled(tab, day, today))).toEqual(days);
  expect(Object.values(getDisabledArrows(tab, '2026-10', today))).toEqual(arrows);
  // The arrows are limited only in the month of today. From November both work, so one can always
  // come back.
  expect(Object.values(getDisabledArrows(tab, '2026-11', today))).toEqual([false, false]);
});
