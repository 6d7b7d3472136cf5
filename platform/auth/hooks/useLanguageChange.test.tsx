/*
 * Drives the hook against a test client whose answer to the profile update is picked by each test,
 * with the renewal mocked and the texts served by a fake fetch. The tests compare the returned
 * boolean with the language in the session and in the locale store. Both stores are module state
 * that outlives a single test, so the starting values are set again where a test depends on them.
 */
import '@/testing/brand';
import { act, renderHook } from '@testing-library/react';
import { renewToken } from '@/platform/auth/renewal';
import { logout } from '@/platform/auth/session';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { localeStoreVar } from '@/platform/translations/localeStore';
import { createTestClient } from '@/testing/client';
import { useLanguageChange } from './useLanguageChange';

// Jest lifts this call above the imports, so the factory has to load its module itself with
// require.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/auth/renewal', () => ({ renewToken: jest.fn(async () => undefined) }));

const changed = () => ({ updateCurrentUser: { __typename: 'User', id: '1' } });

/**
 * The answer is a function so that a test can make something happen at the very moment the backend
 * replies. Returning null plays the refusal.
 */
const setUp = async (answer: () => object | null, areTextsRefused = false) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  sessionStorage.setItem('language', 'en');
  sessionStorage.setItem('userData', { id: '1' });
  // Every call builds a new Response, because a body can be read only once.
  global.fetch = jest.fn(async () => (areTextsRefused ? new Response('', { status: 500 }) : new Response('{"actions.save":"저장"}')));
  const { sent, wrapper } = await createTestClient({ UpdateCurrentUser: answer });
  const { result } = renderHook(() => useLanguageChange(), { wrapper });
  return { sent, change: result.current };
};

test('the profile, the session and the texts change together', async () => {
  const { sent, change } = await setUp(changed);
  await act(async () => expect(await change('ko')).toBe(true));
  expect(sent).toEqual([{ name: 'UpdateCurrentUser', variables: { data: { language: 'ko' } } }]);
  expect(renewToken).toHaveBeenCalledWith(expect.anything(), true);
  expect(sessionStorage.getItem('language')).toBe('ko');
  expect(localeStoreVar()).toMatchObject({ lang: 'ko', translations: { 'actions.save': '저장' } });
});

test('before anybody has signed in, only the texts change', async () => {
  const { sent, change } = await setUp(changed);
  sessionStorage.removeItem('userData');
  await act(async () => expect(await change('ko')).toBe(true));
  expect([localeStoreVar().lang, sent]).toEqual(['ko', []]);
});

test('texts that are refused are no changed language', async () => {
  const { change } = await setUp(changed, true);
  await act(async () => expect(await change('ja')).toBe(false));
  // Without userData the hook skips the profile and only fetches the texts, so the same refusal is
  // tried on the second path as well.
  sessionStorage.removeItem('userData');
  await act(async () => expect(await change('ja')).toBe(false));
});

test('a refused renewal leaves nothing half changed', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // Only the next call rejects; after it the mock resolves again.
  jest.mocked(renewToken).mockRejectedValueOnce(new Error('Token refreshing error. Clear tokens'));
  const { change } = await setUp(changed);
  await act(async () => expect(await change('ko')).toBe(true));
  // The profile has already changed when the renewal fails, so the hook logs the failure and still
  // waits for the texts.
  expect([sessionStorage.getItem('language'), localeStoreVar().lang]).toEqual(['ko', 'ko']);
});

test.each([
  ['is refused', () => null],
  [
    'is answered when its user has left',
    () => {
      // The logout falls between the request and its answer. The hook covers this gap by noting
      // the login before the update and checking it afterwards.
      void logout();
      return changed();
    },
  ],
])('a change that %s leaves everything in the old language', async (_, answer) => {
  localeStoreVar({ ...localeStoreVar(), lang: 'en' });
  // Drops the calls recorded so far, so that none of them counts against the last assertion.
  jest.mocked(renewToken).mockClear();
  const { change } = await setUp(answer);
  await act(async () => expect(await change('ko')).toBe(false));
  expect([sessionStorage.getItem('language'), localeStoreVar().lang]).toEqual(['en', 'en']);
  expect(renewToken).not.toHaveBeenCalled();
});
