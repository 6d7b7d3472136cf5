import XDate from 'xdate';
import { changeLocaleForDependencies } from './dateLocales';

const calendar = () => XDate.locales[XDate.defaultLocale]!;

test('the calendar names months and days in the language of the app', async () => {
  await changeLocaleForDependencies('frCA');
  expect(calendar()).toMatchObject({ today: '', dayNames: expect.arrayContaining(['Dimanche']) });
  expect([calendar().monthNames[1], calendar().monthNamesShort[1], calendar().dayNamesShort[0]]).toEqual(['Février', 'Fév', 'Di']);

  await changeLocaleForDependencies('hu');
  expect([XDate.defaultLocale, calendar().monthNames[1]]).toEqual(['hu', 'Février']);

  await changeLocaleForDependencies('es');
  expect(calendar().monthNames[0]).toBe('Enero');
});

test('of two switches the last one holds, whichever is ready first', async () => {
  await Promise.all([changeLocaleForDependencies('ja'), changeLocaleForDependencies('en')]);
  expect([XDate.defaultLocale, calendar().monthNames[0]]).toEqual(['en', 'January']);
});
