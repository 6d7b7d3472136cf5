/*
 * Checks the helpers for visits, shown features, taps, settings, phone numbers, photos and events
 * through their common index. Only the photo library is mocked in these lines, so the tests on
 * visits and features go through the storage module. Several tests write to the shared config
 * store or session storage and do not put the old values back, so a new test has to set whatever
 * it depends on.
 */
import { act, renderHook } from '@testing-library/react';
import { platformConfigStore, setApplicationType } from '@/platform/config';
import { openLibrary } from '@/platform/device/imagePicker';
import { getUsersLastVisit, sessionStorage } from '@/platform/storage';
import { createEventBus } from '../eventBus';
import {
  addShownFeatures,
  checkIsVisited,
  DOWNLOADS_KEY,
  filterSettingsTabs,
  getPhoneCodeOptions,
  getPhonePrefix,
  getPhoneWithoutCode,
  getShownFeatures,
  getUserInitPhoneCountry,
  PASSWORD_KEY,
  PERSONAL_DATA_KEY,
  selectPhotoFromLibrary,
  shouldnotShowUserSettingPopup,
  useThrottledCall,
} from './index';

jest.mock('@/platform/device/imagePicker', () => ({ openLibrary: jest.fn() }));

test('a visit is reported once a calendar day, and again when the report failed', async () => {
  // The clock is faked while the listed timers stay real, so that asynchronous work can still
  // finish. Months count from 0, so 4 is May.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'setTimeout', 'queueMicrotask', 'nextTick'], now: new Date(2024, 4, 9, 12) });
  const report = jest.fn(async () => undefined);
  const visit = (key: string) => checkIsVisited(key, report);
  expect(await visit('')).toBe(false);
  report.mockRejectedValueOnce(new Error('Offline'));
  await expect(visit('ana')).rejects.toThrow('Offline');
  // Both calls for "ana" start before either has finished, and still only one of them may count as
  // the first.
  expect(await Promise.all([visit('ana'), visit('ana'), visit('ben')])).toEqual([true, false, true]);
  jest.setSystemTime(new Date(2024, 4, 9, 23, 59));
  expect(await visit('ana')).toBe(false);
  // Only two minutes have passed since 23:59, but calendar days decide, not spans of 24 hours.
  jest.setSystemTime(new Date(2024, 4, 10, 0, 1));
  expect(await visit('ana')).toBe(true);
  expect(report).toHaveBeenCalledTimes(4);
  const visits = await getUsersLastVisit();
  expect(Object.keys(visits)).toEqual(['ana', 'ben']);
  // The day is left open because the time is stored in UTC: 00:01 on 10 May in Berlin is 22:01 on
  // 9 May.
  expect(visits.ana).toMatch(/^2024-05-\d\dT\d\d:\d\d:\d\dZ$/);
  jest.useRealTimers();
});

test('features shown at the same time are all remembered, in order', async () => {
  // These writes overlap on purpose. If each read the list before another had saved it, features
  // would get lost.
  await Promise.all([
    addShownFeatures('ana', ['a', 'b']),
    addShownFeatures('ana', 'c'),
    addShownFeatures('ben', 'd'),
    addShownFeatures('ana', 'a'),
  ]);
  // The second "a" stays, as the list is not freed of duplicates.
  expect(await getShownFeatures('ana')).toEqual(['a', 'b', 'c', 'a']);
  expect(await getShownFeatures('nobody')).toEqual([]);
});

test('a second tap is dropped, and a later one does what the last render says', () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const { result, rerender } = renderHook(({ name }) => useThrottledCall((tap: number) => calls.push(name + tap)), {
    initialProps: { name: 'old' },
  });
  act(() => result.current(1));
  rerender({ name: 'new' });
  jest.advanceTimersByTime(500);
  act(() => result.current(2));
  // The third tap comes 500 + 1600 = 2100 ms after the first and goes through. The second, at 500
  // ms, is dropped for good and not run later.
  jest.advanceTimersByTime(1600);
  act(() => result.current(3));
  expect(calls).toEqual(['old1', 'new3']);
  jest.useRealTimers();
});

test('the settings show the tabs that the user can use', () => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  expect(filterSettingsTabs(true, true)).toEqual([PERSONAL_DATA_KEY]);
  expect(filterSettingsTabs(false, false)).toEqual([PERSONAL_DATA_KEY, DOWNLOADS_KEY, PASSWORD_KEY]);
});

test('the workplace is asked for after a sign-in by hand where it is missing', () => {
  const user = { door: { id: '1' } };
  sessionStorage.setItem('shouldCheckUserSettings', true);
  platformConfigStore.featureToggle = {};
  // The name is negative: true means that the popup stays away. It shows only with the toggle on
  // and a user who lacks a retailer.
  expect(shouldnotShowUserSettingPopup(user)).toBe(true);
  platformConfigStore.featureToggle = { userSettingsPopup: true };
  expect(shouldnotShowUserSettingPopup(user)).toBe(false);
  expect(shouldnotShowUserSettingPopup({ ...user, retailer: { id: '2' } })).toBe(true);
  expect(shouldnotShowUserSettingPopup(undefined)).toBe(true);
});

test('calling codes', () => {
  const france = { id: '7', code: 'FR', phoneCode: '33' };
  const countries = [france, { id: '8', code: '', phoneCode: '1' }];
  // The country with an empty code is left out of the options.
  expect(getPhoneCodeOptions(countries)).toEqual([{ id: '7', name: '(FR) +33' }]);
  // An id matches as a number or as text. An unknown id leaves a bare plus sign, while an empty
  // list or no id at all gives an empty text.
  expect([getPhonePrefix(countries)(7), getPhonePrefix(countries)('9'), getPhonePrefix([])('7'), getPhonePrefix(countries)()]).toEqual([
    '+33 ',
    '+ ',
    '',
    '',
  ]);
  const user = { phone: '+33612345678', telephone: { code: '33', country: 'FR' } };
  expect(getPhoneWithoutCode(user)).toBe('612345678');
  expect(getPhoneWithoutCode({ phone: '+1 2' })).toBe('+1 2');
  // toBe asks for the very object from the list, not for an equal copy.
  expect(getUserInitPhoneCountry(user, countries)).toBe(france);
  expect(getUserInitPhoneCountry({}, countries)).toBe('');
});

test('photos are cropped, videos are not', async () => {
  const video = { path: 'file:///a.mp4', mime: 'video/mp4', size: 1, width: 1, height: 1 };
  jest.mocked(openLibrary).mockResolvedValue([video]);
  expect(await selectPhotoFromLibrary({ mediaType: 'video' })).toEqual({ ...video, isVideo: true });
  // Nothing in this call speaks of videos, so isVideo has to come from the picked file. A single
  // choice gives one object, a multiple one an array.
  expect(await selectPhotoFromLibrary({ multiple: true, width: 640 })).toEqual([{ ...video, isVideo: true }]);
  expect(jest.mocked(openLibrary).mock.calls).toMatchObject([[{ cropping: false }], [{ cropping: true, width: 640, height: 320 }]]);
});

test('a listener hears its own events until it is removed', () => {
  const bus = createEventBus<{ show: number; clear: undefined }>();
  const heard: number[] = [];
  const remove = bus.addListener('show', (data) => heard.push(data));
  bus.emit('show', 1);
  // Nobody listens to this name, which must neither throw nor reach the listener of "show".
  bus.emit('clear');
  remove();
  bus.emit('show', 2);
  expect(heard).toEqual([1]);
});
