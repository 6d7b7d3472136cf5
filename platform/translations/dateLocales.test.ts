import { formatDate, localeMonth } from '@/platform/utils/dates/format';
import { changeLocaleForDependencies } from './dateLocales';

test('dates name their months in the language of the app, or in the last one that has such names', async () => {
  const february = () => formatDate('2026-02-01', 'LLLL');
  await changeLocaleForDependencies('frCA');
  expect(february()).toBe('février');
  await changeLocaleForDependencies('hu');
  expect(february()).toBe('février');
});

test.each([
  ['en', 'February 2026'],
  ['ko', '2026년 2월'],
  ['zhHans', '2026年2月'],
] as const)('in %s, a month and its year are %s', async (language, text) => {
  await changeLocaleForDependencies(language);
  expect(localeMonth('2026-02-01')).toBe(text);
});
