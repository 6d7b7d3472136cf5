/*
 * Holds back the answer to a token renewal until the hook has reported a failure, then releases it
 * and expects the dashboard to open all the same. The second run releases it while the screen is
 * out of focus, where nothing may be reset until the focus returns.
 */
import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { routes } from '@/platform/constants/routes';
import { setSecureTokens } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { emptyUser } from '@/testing/user';
import { useRenewToken } from './useRenewToken';

let mockIsFocused = true;
const mockReset = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ reset: mockReset }),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/settings', () => ({ getSetting: () => 'http://backend.test' }));
jest.mock('@/platform/settings/brandInfo', () => ({ useRequestBrandInfo: () => async () => undefined }));

const tokens = { access_token: 'a', refresh_token: 'r', token_type: 'Bearer', expires_in: 3600 };

test.each([false, true])('a session that is renewed late goes on from the login form (from a return to it: %s)', async (isReturn) => {
  mockReset.mockClear();
  // Tokens left by the first run would satisfy the wait for access token a before the second
  // renewal has arrived.
  sessionStorage.removeItem('tokens');
  jest.useFakeTimers();
  for (const level of ['debug', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  await setSecureTokens({ ...tokens, expires_at: '2020-01-01', owner: 'mia@example.com', login: 'first' });
  let arrive = () => undefined as void;
  // The request stays pending until arrive is called. Before fetch has run, arrive is still the
  // empty function and releases nothing.
  global.fetch = () => new Promise((resolve) => (arrive = () => resolve(new Response(JSON.stringify(tokens)))));
  const { wrapper } = await createTestClient({ CurrentUser: () => ({ currentUser: { __typename: 'UserBFF', ...emptyUser, id: 'mia' } }) });
  const { result, rerender } = renderHook(useRenewToken, { wrapper });
  // The mocked focus is read during rendering, so a new value reaches the hook only with a
  // rerender.
  const turnTo = (isFocused: boolean) => {
    mockIsFocused = isFocused;
    rerender();
  };

  // Not awaited, since the answer is still held back and the clock has to move on first.
  await act(async () => void result.current.renewRequest());
  await act(() => jest.advanceTimersByTimeAsync(16_000));
  expect(result.current.renewFailed).toBe(true);
  jest.useRealTimers();
  if (isReturn) turnTo(false);
  arrive();
  if (isReturn) {
    // Waiting for the token first gives the next check its meaning: the renewal has arrived, and
    // still nothing was reset.
    await waitFor(() => expect(sessionStorage.getItem('tokens')?.access_token).toBe('a'));
    expect(mockReset).not.toHaveBeenCalled();
    turnTo(true);
  }
  await waitFor(() => expect(mockReset).toHaveBeenCalledWith({ index: 0, routes: [expect.objectContaining({ name: routes.DASHBOARD })] }));
});
