import { platformConfigStore } from '@/platform/config/store';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getPhoneCodeOptions, getPhonePrefix, getPhoneValues, joinPhone } from './phone';
import { shouldnotShowUserSettingPopup } from './user';

test('the workplace is asked for after a sign-in by hand where it is missing', () => {
  const user = { door: { id: '1' }, retailer: null };
  sessionStorage.setItem('shouldCheckUserSettings', true);
  platformConfigStore.featureToggle = {};
  expect(shouldnotShowUserSettingPopup(user)).toBe(true);
  platformConfigStore.featureToggle = { userSettingsPopup: true };
  expect(shouldnotShowUserSettingPopup(user)).toBe(false);
  expect(shouldnotShowUserSettingPopup({ ...user, retailer: { id: '2' } })).toBe(true);
  expect(shouldnotShowUserSettingPopup({ ...user, retailer: undefined })).toBe(true);
  expect(shouldnotShowUserSettingPopup(undefined)).toBe(true);
});

test.each([
  ['+44 ', '07400 123456', '+447400123456'],
  ['+44', '7400-123456', '+447400123456'],
  ['+44 ', '+44 7400 123456', '+447400123456'],
  ['+44 ', '(+44) 7400 123456', '+447400123456'],
  ['+44 ', '0033 6 12 34 56 78', '+33612345678'],
  ['+82 ', '010-1234-5678', '+821012345678'],
  ['+55 ', '(011) 91234-5678', '+5511912345678'],
  ['+39 ', '02 1234 5678', '+390212345678'],
  ['', '+44 (0)7400 123456', '+447400123456'],
  ['+44 ', ' ', ''],
  ['+44 ', undefined, ''],
])('beside %j, %j is saved as %j', (prefix, number, whole) => expect(joinPhone(prefix, number)).toBe(whole));

test('calling codes', () => {
  const france = { id: '7', code: 'FR', phoneCode: '33' };
  const countries = [france, { id: '8', code: '', phoneCode: '1' }];
  expect(getPhoneCodeOptions(countries)).toEqual([{ id: '7', name: '(FR) +33' }]);
  expect([getPhonePrefix(countries)(7), getPhonePrefix(countries)('9'), getPhonePrefix([])('7'), getPhonePrefix(countries)()]).toEqual([
    '+33 ',
    '+ ',
    '',
    '',
  ]);
  const user = { phone: '+33612345678', telephone: { code: '33', country: 'FR' } };
  expect(getPhoneValues(user, countries)).toEqual({ phoneCode: '7', phoneNumber: '612345678' });
  expect(getPhoneValues(user, [])).toEqual({ phoneCode: '', phoneNumber: '+33612345678' });
  expect(getPhoneValues({}, countries)).toEqual({ phoneCode: '', phoneNumber: '' });
});
