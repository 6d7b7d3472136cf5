import { PermissionsAndroid } from 'react-native';
import { cameraPermission, checkPermission, requestPermission } from './permissions';

test('a permission that may not be asked for again stays blocked until the person grants it in the settings', async () => {
  const isGranted = jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');
  expect(await checkPermission(cameraPermission)).toBe('denied');
  expect(await requestPermission(cameraPermission)).toBe('blocked');
  expect(await checkPermission(cameraPermission)).toBe('blocked');
  isGranted.mockResolvedValue(true);
  expect(await checkPermission(cameraPermission)).toBe('granted');
});
