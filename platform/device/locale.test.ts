/*
 * Checks how the browser's language tag becomes a locale, and that `C` gives `en`.
 */
import { getDeviceLocale } from './locale.web';

test.each([
  ['en-US', 'en_US'],
  ['ko', 'ko'],
  ['C', 'en'],
])('a browser in %s speaks %s', (language, expected) => {
  jest.spyOn(navigator, 'language', 'get').mockReturnValue(language);
  expect(getDeviceLocale()).toBe(expected);
});
