/*
 * Tests how Android's answers become `granted`, `denied` or `blocked`. `answer` fakes both the
 * system's reply and the time its question stays open, since the same `never_ask_again` counts as
 * `denied` after two seconds and as `blocked` after a fifth of one.
 */
import { PermissionsAndroid } from 'react-native';
import { cameraPermission, checkPermission, requestPermission } from './permissions';

const { READ_MEDIA_IMAGES } = PermissionsAndroid.PERMISSIONS;

/** The system's answer, and for how long its question is open */
const answer = (status: 'denied' | 'never_ask_again', seconds: number) =>
  jest.spyOn(PermissionsAndroid, 'request').mockImplementation(async () => {
    // Moves the clock instead of waiting, which works only with the fake timers set up below.
    jest.setSystemTime(Date.now() + seconds * 1000);
    return status;
  });

beforeEach(() => {
  // Spies of an earlier test would otherwise keep their answers and their counted calls.
  jest.restoreAllMocks();
  jest.useFakeTimers();
});

test('a permission that may not be asked for again stays blocked until the person grants it in the settings', async () => {
  const isGranted = jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  // Who closes the question without an answer is asked again.
  answer('never_ask_again', 2);
  expect(await requestPermission(cameraPermission)).toBe('denied');
  expect(await checkPermission(cameraPermission)).toBe('denied');
  answer('never_ask_again', 0.2);
  expect(await requestPermission(cameraPermission)).toBe('blocked');
  expect(await checkPermission(cameraPermission)).toBe('blocked');
  // What the system grants outweighs the block remembered from before.
  isGranted.mockResolvedValue(true);
  expect(await checkPermission(cameraPermission)).toBe('granted');
});

test('nobody is asked for the photos of a phone that needs no permission for them', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  const ask = answer('never_ask_again', 0);
  // The system's check says no here, and the permission still counts as granted.
  expect(await checkPermission(READ_MEDIA_IMAGES)).toBe('granted');
  expect(await requestPermission(READ_MEDIA_IMAGES)).toBe('granted');
  expect(ask).not.toHaveBeenCalled();
});
