/*
 * Checks how event times, durations, periods and dates come out where clocks change twice a year.
 * Inputs are mostly UTC texts as the backend writes them, and the expected values hold for Berlin,
 * so one test guards the time zone itself. Language and text direction are global and are put back
 * after each test.
 */
import { getEventDurationString, getEventTimeRangeString } from './eventTimes';
import { getLocalizedDate, localeShortDate } from './format';
import { changeDateLocale } from './locale';
import { getAllTimePeriod, getDayPeriod, getMonthPeriod, getWeekPeriod, isAllTimePeriod, toUtcPeriod } from './periods';

afterEach(async () => {
  document.documentElement.dir = '';
  await changeDateLocale('en');
});

test('the tests run where clocks change', () => expect(Intl.DateTimeFormat().resolvedOptions().timeZone).toBe('Europe/Berlin'));

// Clocks go forward on 29 March 2026 and back on 25 October 2026.
test.each([
  ['2026-03-28T10:00:00', '2026-03-28T11:30:00', '03/28/26', '11:00am - 12:30pm'],
  ['2026-03-30T10:00:00', '2026-03-30T11:30:00', '03/30/26', '12:00pm - 01:30pm'],
  ['2026-03-29T00:30:00', '2026-03-29T01:30:00', '03/29/26', '01:30am - 03:30am'],
  ['2026-10-24 10:00:00', '2026-10-26 10:00:00', '10/24/26 - 10/26/26', '12:00pm - 11:00am'],
  ['2026-07-01T21:00:00', '2026-07-01T23:00:00', '07/01/26 - 07/02/26', '11:00pm - 01:00am'],
  ['2026-07-01T10:00:00Z', '2026-07-01T10:00:00Z', '07/01/26', '12:00pm'],
])('an event from %s to %s UTC is on %s at %s', (start, end, date, time) => {
  // Berlin is one hour ahead of UTC in winter and two in summer. On 29 March 00:30 UTC is 01:30,
  // but 01:30 UTC is already 03:30, as the clock skips from 02:00 to 03:00. Equal start and end
  // times are shown once.
  expect(getEventTimeRangeString(start, end)).toEqual([date, time]);
});

test.each([
  ['ko', '오전 11:00 - 오후 12:30'],
  ['zh-hk', '上午11:00 - 下午12:30'],
  ['en', '11:00am - 12:30pm'],
] as const)('the half of the day stands where %s has it', async (code, time) => {
  // The pattern is chosen by the first two letters of the locale's code, so "zh-hk" uses the one
  // for "zh".
  await changeDateLocale(code);
  expect(getEventTimeRangeString('2026-03-28T10:00:00', '2026-03-28T11:30:00')[1]).toBe(time);
});

test('the times of an event run from right to left with the rest of the app', () => {
  document.documentElement.dir = 'rtl';
  // The two times change places, so that the start stands on the right.
  expect(getEventTimeRangeString('2026-07-01T10:00:00', '2026-07-01T11:30:00')[1]).toBe('01:30pm - 12:00pm');
});

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

test.each([
  [59, ''],
  [45 * minute, '45 minutes'],
  [3 * hour + 30 * minute, '3 hours 30 minutes'],
  [2 * day + 3 * hour + 30 * minute, '2 days 3 hours'],
  [2 * day + 30 * minute, '2 days'],
  [10 * day + 3 * hour, '1 weeks 3 days'],
  [7 * day + 30 * minute, '1 weeks'],
  [14 * day, '2 weeks'],
  [40 * day, '5 weeks 5 days'],
  [-3 * hour, ''],
])('%d seconds are %j', (seconds, text) => {
  const start = '2026-03-20T10:00:00';
  // The end is worked out in UTC and written without a zone, as the backend does. The 40 days
  // cross the clock change and still make 5 weeks 5 days, because elapsed time is counted.
  const end = new Date(Date.parse(`${start}Z`) + seconds * 1000).toISOString().slice(0, 19);
  // The translator just returns the last part of the key, hence "1 weeks". Minutes are dropped
  // once there are whole days, and hours once there are weeks; a negative span leaves no unit
  // above zero.
  expect(getEventDurationString((key) => key.split('.').at(-1)!, start, end)).toBe(text);
});

test.each([
  ['week', getWeekPeriod, '2024-05-12', '2024-05-06', '2024-05-12'],
  ['week', getWeekPeriod, '2024-05-13', '2024-05-13', '2024-05-19'],
  ['month', getMonthPeriod, '2024-02-15', '2024-02-01', '2024-02-29'],
])('the %s around a day, %#', (_, getPeriod, date, first, last) => {
  // Weeks run from Monday to Sunday: 12 May 2024 is a Sunday and closes the week of the 6th.
  expect(getPeriod(date)).toEqual({ dateMin: `${first}T00:00:00`, dateMax: `${last}T23:59:59` });
});

test('the backend hears of a day here in its own times, also when clocks go back', () => {
  // This day lasts 25 hours. It begins two hours ahead of UTC and ends one hour ahead, so the
  // bounds shift by different amounts.
  expect(toUtcPeriod(getDayPeriod('2026-10-25'))).toEqual({ dateMin: '2026-10-24T22:00:00', dateMax: '2026-10-25T22:59:59' });
  expect(toUtcPeriod(getAllTimePeriod())).toEqual(getAllTimePeriod());
});

test('only a period without bounds is all time', () => {
  const { dateMin, dateMax } = getAllTimePeriod();
  // One real bound is enough to make it an ordinary period.
  expect([isAllTimePeriod(dateMin, dateMax), isAllTimePeriod(dateMin, '2024-05-09')]).toEqual([true, false]);
});

test('dates follow the language that was asked for last', async () => {
  // Both changes run at once, and the later call must win whichever finishes first.
  await Promise.all([changeDateLocale('ko'), changeDateLocale('es')]);
  expect(getLocalizedDate('es-la', '2024-05-09').format('MMMM')).toBe('mayo');
  expect(getLocalizedDate('ko', Date.now() - 2 * 86_400_000).fromNow()).toBe('2일 전');
  expect(localeShortDate('2024-05-09')).toBe('05/09/24');
  expect(localeShortDate('soon')).toBe('');
});
