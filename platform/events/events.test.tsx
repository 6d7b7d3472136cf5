import '@/testing/brand';
import { act, renderHook } from '@testing-library/react';
import { getButtonsShowRules, isEventRegistrationAvailable, type TimedEvent } from './timing';
import { useEventProgress } from './useEventProgress';

const START = Date.parse('2026-10-26T10:00:00Z');
const MINUTE = 60_000;
const date = { start: '2026-10-26T10:00:00', end: '2026-10-26T11:00:00' };

const booked: TimedEvent = { bundle: 'Webinar', date, subscribed: true, joinLink: '/', recording: {} };
const open: TimedEvent = { ...booked, subscribed: false };
const platform: TimedEvent = { bundle: 'Dizirove23', date, recordingLink: '/' };

test.each<[string, TimedEvent, number, boolean, string[]]>([
  ['a booked webinar', booked, -16, false, ['Exclude']],
  ['a booked webinar', booked, -15, false, []],
  ['a booked webinar', booked, -14, false, ['Join']],
  ['a booked webinar', booked, 59, false, ['Join']],
  ['a booked webinar', booked, 60, false, []],
  ['a booked webinar', booked, 61, false, ['Recording']],
  ['a booked webinar without a link', { ...booked, joinLink: null }, 5, false, []],
  ['a booked event in a shop', { ...booked, bundle: 'LiveEvent' }, 61, false, []],
  ['an open webinar', open, 60, true, ['RegistrationButtonOrMessage']],
  ['an open webinar', open, 61, true, ['Recording']],
  ['an event on a platform', platform, -60, false, ['Link']],
  ['an event on a platform', platform, -60, true, ['RegistrationButtonOrMessage']],
  ['an event on a platform', platform, 61, true, ['Recording']],
])('%s (%#) offers %4$j at minute %2$d', (_, event, minutes, isClosed, offered) => {
  const { isDizirove23Event: _kind, ...rules } = getButtonsShowRules(event, isClosed, START + minutes * MINUTE);
  expect(Object.entries(rules).flatMap(([name, shown]) => (shown ? [name.replace('show', '').replace(/Button$/, '')] : []))).toEqual(
    offered,
  );
});

test.each([
  ['an hour before the start', 3600, '2026-10-26T09:00:00Z'],
  ['at the start', undefined, '2026-10-26T10:00:00Z'],
  ['at the end', null, '2026-10-26T11:00:00Z'],
])('registration that closes %s is open until that very moment', (_, secondsBefore, moment) => {
  const isOpen = (now: number) => isEventRegistrationAvailable(date.start, date.end, secondsBefore, now);
  expect([isOpen(Date.parse(moment)), isOpen(Date.parse(moment) + 1)]).toEqual([true, false]);
});

test('an event moves on by itself, also over a change of the clocks', () => {
  // Summer time ends here on the 25th, between now and the event.
  jest.useFakeTimers({ now: START - 3 * 24 * 60 * MINUTE });
  const { result } = renderHook(() => useEventProgress(date.start, date.end, 3600, 'blue'));
  const wait = (minutes: number) => {
    // One step for each of the moments on the way, as the next timer starts only after a rendering.
    for (let step = 0; step < 4; step++) act(() => void jest.advanceTimersByTime((minutes * MINUTE) / 4));
  };
  expect(result.current).toMatchObject({ isInProgress: false, isArchived: false, isRegistrationClosed: false });

  wait(3 * 24 * 60 - 60);
  expect(result.current.isRegistrationClosed).toBe(false);
  wait(1);
  expect(result.current.isRegistrationClosed).toBe(true);
  wait(60);
  expect(result.current).toMatchObject({ isInProgress: true, chipLabel: 'Live' });
  wait(60);
  expect(result.current).toMatchObject({ isInProgress: false, isArchived: true, chipLabel: 'Archived', chipColor: 'blue' });
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
