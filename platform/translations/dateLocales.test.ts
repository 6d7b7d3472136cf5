import { formatDate } from '@/platform/utils/dates/format';
import { changeLocaleForDependencies } from './dateLocales';

test('dates name their months in the language of the app, or in the last one that has such names', async () => {
  const february = () => formatDate('2026-02-01', 'LLLL');
  await changeLocaleForDependencies('frCA');
  expect(february()).toBe('février');
  await changeLocaleForDependencies('hu');
  expect(february()).toBe('février');
});
