/*
 * Presses the forgotten-password link of an SSO user twice, before and after ticking the
 * public-device box. The first press has to open a browser window, the second the app's own web
 * view page.
 */
import '@/testing/brand';
import { act, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createTestClient } from '@/testing/client';
import { LoginPasswordPage } from './LoginPasswordScreen';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate, addListener: () => () => undefined }),
  // isSso sends the press to the identity provider; with false it would navigate to the page about
  // the mail.
  useRoute: () => ({ name: 'Login password', params: { isSso: true, email: 'MIA001' } }),
  useIsFocused: () => true,
  useFocusEffect: () => undefined,
}));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/settings', () => ({ getSetting: () => 'http://backend.test' }));

test('on a public device, the identity provider’s page says first what its tab leaves behind', async () => {
  const url = 'https://id.example/reset';
  // Stands in for the request that brings the provider's links. Both are given, since
  // availableLinks needs the pair.
  global.fetch = async () => new Response(JSON.stringify({ MFA_RESET_PASSWORD_URL: url, MFA_RESET_PASSWORD_SUCCESS_URL: `${url}/done` }));
  for (const level of ['debug', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  const { wrapper } = await createTestClient({});
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 0, left: 0, right: 0, bottom: 0 } }}>
      <LoginPasswordPage />
    </SafeAreaProvider>,
    { wrapper },
  );
  const forgot = await screen.findByText('Forgot password');
  const press = () => act(async () => forgot.click());
  // A press does nothing until the links have arrived, so it is repeated until one opens the
  // window. The exact count ends the loop at the first success.
  await waitFor(async () => {
    await press();
    expect(open).toHaveBeenCalledTimes(1);
  });
  expect(mockNavigate).not.toHaveBeenCalled();
  act(() => screen.getByRole('checkbox').click());
  await press();
  // The count is still 1, so the second press opened no further window and went through navigate
  // instead.
  expect([open.mock.calls.length, mockNavigate.mock.calls]).toEqual([1, [['Web view', { url, authorized: false }]]]);
});
