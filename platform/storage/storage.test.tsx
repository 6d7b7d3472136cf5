import { act, render, screen } from '@testing-library/react';
import { secureStore } from '@/platform/device/secureStore';
import { devicePersistPrefs, secPrefs } from './namespaces';
import {
  clearAllSecureData,
  getDeviceSettings,
  getSecureLang,
  getSecureTokens,
  getUsersLastVisit,
  setDeviceSettings,
  setSecureTokens,
} from './secureStorage';
import { SessionContextProvider, useSessionContext } from './SessionContext';
import { sessionStorage } from './sessionStorage';
import { SPStorage } from './SPStorage';

test('a reset empties what belongs to the user and nothing else', async () => {
  await setSecureTokens({
    access_token: 'a',
    refresh_token: 'r',
    expires_in: 60,
    expires_at: '2026-01-01T00:00:00Z',
    token_type: 'Bearer',
  });
  expect(JSON.parse((await getSecureTokens())!)).toMatchObject({ refresh_token: 'r', expires_in: 60 });
  await setDeviceSettings({ isOfflineActive: true });
  await secureStore.setItem('kept', 'yes', devicePersistPrefs);

  await clearAllSecureData();
  const values = [getSecureTokens(), getSecureLang(), getDeviceSettings(), getUsersLastVisit()];
  expect(await Promise.all(values)).toEqual([undefined, undefined, {}, {}]);
  expect(await secureStore.getItem('kept', devicePersistPrefs)).toBe('yes');
});

test('device settings merge, however many callers write at once', async () => {
  const patches = Array.from({ length: 50 }, (_, index) => ({ [`field${index}`]: index }));
  await Promise.all([...patches, { isOfflineActive: true }].map(setDeviceSettings));
  expect(await getDeviceSettings()).toEqual(Object.assign({ isOfflineActive: true }, ...patches));

  await setDeviceSettings({ isOfflineActive: undefined });
  expect(await getDeviceSettings()).not.toHaveProperty('isOfflineActive');
});

test('the cache keeps the change that was started last', async () => {
  const storage = new SPStorage();
  storage.setItem('cache', 'first');
  storage.removeItem('cache');
  storage.setItem('cache', 'last');
  expect(await storage.getItem('cache')).toBe('last');
  expect(await secureStore.getItem('cache', secPrefs)).toBe('last');
});

test('screens follow the session', () => {
  sessionStorage.setItem('isPublicDevice', false);
  expect(sessionStorage.getItem('isPublicDevice')).toBe(false);
  const Reader = () => <p>{useSessionContext().sessionState.email ?? 'nobody'}</p>;
  render(<Reader />, { wrapper: SessionContextProvider });
  act(() => sessionStorage.setItem('email', 'ana@example.com'));
  screen.getByText('ana@example.com');
  act(() => sessionStorage.removeItem('email'));
  screen.getByText('nobody');
  expect(sessionStorage.getItem('email')).toBeUndefined();
});
