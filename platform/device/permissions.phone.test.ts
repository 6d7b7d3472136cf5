import { PermissionsAndroid } from 'react-native';
import { cameraPermission, checkPermission, requestPermission } from './permissions';

beforeEach(() => jest.restoreAllMocks());

test('a permission that may not be asked for again stays blocked until the person grants it in the settings', async () => {
  const isGranted = jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');
  expect(await checkPermission(cameraPermission)).toBe('denied');
  expect(await requestPermission(cameraPermission)).toBe('blocked');
  expect(await checkPermission(cameraPermission)).toBe('blocked');
  isGranted.mockResolvedValue(true);
  expect(await checkPermission(cameraPermission)).toBe('granted');
});

test('who allows some photos has allowed photos', async () => {
  const { READ_MEDIA_IMAGES, READ_MEDIA_VISUAL_USER_SELECTED } = PermissionsAndroid.PERMISSIONS;
  const isGranted = jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockImplementation(async () => {
    isGranted.mockImplementation(async (permission) => permission === READ_MEDIA_VISUAL_USER_SELECTED);
    return 'never_ask_again';
  });
  expect(await checkPermission(READ_MEDIA_IMAGES)).toBe('denied');
  expect(await requestPermission(READ_MEDIA_IMAGES)).toBe('granted');
  expect(await checkPermission(READ_MEDIA_IMAGES)).toBe('granted');
  expect(await checkPermission(cameraPermission)).not.toBe('granted');
});
