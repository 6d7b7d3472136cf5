/*
 * Tests how the settings of a video account are looked up, and when a component gets them. A
 * setting with the account's id at its end wins over the plain one, which serves the default
 * account alone.
 */
import { renderHook } from '@testing-library/react';
import { getVideoSecrets, useVideoSecrets } from './videoSecrets';

const settings: Record<string, string> = {
  BRIGHTCOVE_ACCOUNT_ID: '1',
  BRIGHTCOVE_POLICY_KEY: 'default policy',
  BRIGHTCOVE_CLIENT_ID: 'default client',
  BRIGHTCOVE_SECRET_KEY: 'default secret',
  BRIGHTCOVE_POLICY_KEY_22: 'own policy',
  BRIGHTCOVE_CLIENT_ID_1: 'own client',
};
// The settings are read when getSetting is called, not when the mock is set up.
jest.mock('@/platform/device/settings', () => ({ getSetting: (name: string) => settings[name] }));

const defaultAccount = { accountId: '1', policyKey: 'default policy', clientId: 'default client', secretKey: 'default secret' };

// Account 1 is the default one: its client comes from the name ending in _1, the rest from the
// plain names. Account 22 has only a policy of its own, so its other values are empty strings.
test.each([
  [undefined, defaultAccount],
  ['', defaultAccount],
  ['1', { ...defaultAccount, clientId: 'own client' }],
  ['22', { accountId: '22', policyKey: 'own policy', clientId: '', secretKey: '' }],
  ['33', { accountId: '33', policyKey: '', clientId: '', secretKey: '' }],
])('the account %j never borrows from another', (accountId, secrets) => expect(getVideoSecrets(accountId)).toEqual(secrets));

// The first render gives the deferred value's initial null. The new id 33 changes nothing, because
// the state was filled at mount with account 22.
test('a component gets nothing at first, then the account it started with', () => {
  const ownAccount = { accountId: '22', policyKey: 'own policy', clientId: '', secretKey: '' };
  const renders: unknown[] = [];
  const { rerender } = renderHook((accountId: string) => renders.push(useVideoSecrets(accountId)), { initialProps: '22' });
  rerender('33');
  expect([renders[0], renders[1], renders.at(-1)]).toEqual([null, ownAccount, ownAccount]);
});
