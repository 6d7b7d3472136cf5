/*
 * Looks up an undefined build setting and expects undefined, not an error.
 */
import { getSetting } from '@/platform/device/settings';

test('a setting that the build does not define is absent', () => {
  expect(getSetting('NO_SUCH_SETTING')).toBeUndefined();
});
