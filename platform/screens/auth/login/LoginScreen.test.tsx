import '@/testing/brand';
import { act, render, screen, waitFor } from '@testing-library/react';
import { chooseBiometry, storeCredentials } from '@/platform/auth/credentials';
import { markFirstLaunch } from '@/platform/auth/firstLaunch';
import { createTestClient } from '@/testing/client';
import { setOnline } from '@/testing/connectivity';
import { LoginScreen } from './LoginScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: () => true,
}));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/settings', () => ({
  getSetting: (name: string) => (name === 'SIMULATED_BIOMETRICS' ? 'accept' : 'http://backend.test'),
}));
jest.mock('./EmailForm', () => ({ EmailForm: () => 'Email' }));

test('the finger is asked for once there is internet, which phones often find only after the app', async () => {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  await markFirstLaunch();
  await storeCredentials('mia@example.com', 'secret');
  await chooseBiometry(true);
  const { wrapper, sent } = await createTestClient({});
  setOnline(false);
  render(<LoginScreen />, { wrapper });
  await screen.findByText('Email');
  await act(async () => setOnline(true));
  await waitFor(() => expect(sent).toEqual([{ name: 'GetUserInfo', variables: { email: 'mia@example.com' } }]));
});
