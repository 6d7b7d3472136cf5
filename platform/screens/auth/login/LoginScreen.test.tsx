import '@/testing/brand';
import { act, render, screen, waitFor } from '@testing-library/react';
import { chooseBiometry, storeCredentials } from '@/platform/auth/credentials';
import { markFirstLaunch } from '@/platform/auth/firstLaunch';
import { setSecureTokens } from '@/platform/storage/secureStorage';
import { createTestClient } from '@/testing/client';
import { setOnline } from '@/testing/connectivity';
import { enterAs, leave } from '@/testing/session';
import { emptyUser } from '@/testing/user';
import { LoginScreen } from './LoginScreen';

const mockReset = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ reset: mockReset }),
  useIsFocused: () => true,
}));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/settings', () => ({
  getSetting: (name: string) => (name === 'SIMULATED_BIOMETRICS' ? 'accept' : 'http://backend.test'),
}));
jest.mock('./EmailForm', () => ({ EmailForm: () => 'Email' }));

const user = { currentUser: { __typename: 'UserBFF', ...emptyUser, id: 'mia', mail: 'mia@example.com' } };
const tokens = { access_token: 'a', refresh_token: 'r', token_type: 'Bearer', expires_in: 3600 };

test.each([
  ['whoever signed out', undefined, true],
  ['whoever has a session that is not renewed', 500, true],
  ['nobody whose session goes on', 200, false],
])('the finger of %s is asked for once there is internet, which phones often find only after the app', async (_, status, isAsked) => {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  const { wrapper, sent } = await createTestClient({ CurrentUser: () => user });
  global.fetch = async () => new Response(JSON.stringify(tokens), { status });
  await markFirstLaunch();
  enterAs('mia@example.com');
  await storeCredentials('mia@example.com', 'secret');
  await chooseBiometry(true);
  leave();
  if (status) await setSecureTokens({ ...tokens, expires_at: '2020-01-01', owner: 'mia@example.com', login: 'first' });
  setOnline(false);
  const { unmount } = render(<LoginScreen />, { wrapper });
  await screen.findByText('Email');
  await act(async () => setOnline(true));
  const isSigningIn = () => sent.some(({ name }) => name === 'GetUserInfo');
  await waitFor(() => expect([isSigningIn(), mockReset.mock.calls.length]).toEqual(isAsked ? [true, 0] : [false, 1]));
  unmount();
});
