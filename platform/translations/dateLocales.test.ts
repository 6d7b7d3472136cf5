/*
 * Checks that changing the app's language also changes the month and weekday names that the date
 * helpers give. The date locale is shared by all callers, so each change is awaited before
 * anything is formatted.
 */
import { formatDate, getWeekdayNames, localeMonth } from '@/platform/utils/dates/format';
import { changeLocaleForDependencies } from './dateLocales';

test('dates name their months in the language of the app, or in the last one that has such names', async () => {
  const february = () => formatDate('2026-02-01', 'LLLL');
  await changeLocaleForDependencies('frCA');
  expect(february()).toBe('février');
  // Hungarian has no entry in the table of date locales, so this call changes nothing.
  await changeLocaleForDependencies('hu');
  expect(february()).toBe('février');
});

test.each([
  ['en', 'February 2026', 'Mo Tu We Th Fr Sa Su'],
  ['es', 'Febrero 2026', 'Lu Ma Mi Ju Vi Sá Do'],
  ['ko', '2026년 2월', '월 화 수 목 금 토 일'],
  ['zhHans', '2026年2月', '一 二 三 四 五 六 日'],
] as const)('in %s, a calendar is headed %s, %s', async (language, month, weekdays) => {
  await changeLocaleForDependencies(language);
  expect([localeMonth('2026-02-01'), getWeekdayNames().join(' ')]).toEqual([month, weekdays]);
});
