/*
 * Checks the tab filter for a single-brand app: both flags set leave personal data alone, and
 * neither set leaves everything but job data.
 */
import { setApplicationType } from '@/platform/config/store';
import { DOWNLOADS_KEY, filterSettingsTabs, PASSWORD_KEY, PERSONAL_DATA_KEY } from './settingsTabs';

test('the settings show the tabs that the user can use', () => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  expect(filterSettingsTabs(true, true)).toEqual([PERSONAL_DATA_KEY]);
  expect(filterSettingsTabs(false, false)).toEqual([PERSONAL_DATA_KEY, DOWNLOADS_KEY, PASSWORD_KEY]);
});
