/*
 * Opens the two mail-link screens against mocked backend answers and checks where each leads and
 * whether the stored session survives. Each row names a screen, its answers, the expected stack of
 * pages and whether an access token is left. Navigation is mocked, so a reset is only recorded and
 * the screen stays rendered.
 */
import '@/testing/brand';
import { render, waitFor } from '@testing-library/react';
import { getTokens } from '@/platform/auth/tokenStore';
import { setSecureTokens } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { EmailConfirmationScreen } from './EmailConfirmationScreen';
import { UpdatePasswordScreen } from './UpdatePasswordScreen';

/**
 * Jest lifts jest.mock above these lines and lets its factory refer to outside variables only if
 * their names start with "mock".
 */
const mockReset = jest.fn();
const mockIsFocused = jest.fn(() => true);
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ reset: mockReset, isFocused: mockIsFocused, addListener: () => () => undefined }),
  // Both screens read the same parameters: the confirmation turns uid into the number 7, while the
  // password screen keeps the string '7'.
  useRoute: () => ({ name: 'Email confirmation', params: { uid: '7', timestamp: '1700000000', hash: 'abc' } }),
  useIsFocused: () => true,
  useFocusEffect: () => undefined,
}));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/settings', () => ({ getSetting: () => 'http://backend.test' }));

const tokens = { access_token: 'a', refresh_token: 'r', expires_in: 9, expires_at: '', token_type: 'Bearer', login: 'first' };

const confirm = (status: string, userStatus: string) => ({
  ConfirmUserEmail: () => ({ confirmUserEmail: { __typename: 'ConfirmUserEmailResponse', status, userStatus } }),
});
/**
 * isValid follows from the status, so the two fields can't contradict each other: 'Valid' gives
 * true, 'TimeoutError' gives false.
 */
const check = (status: string) => ({
  ValidateResetLink: () => ({
    validateResetLink: { __typename: 'ValidateResetLinkResponse', isValid: status === 'Valid', status, message: null },
  }),
});

// In the first row ExpiredError becomes LinkActivated, which ends no session, and Registered leads
// to the login alone. In the third, Valid becomes ThankYou, so the old session ends before the
// same login opens.
test.each([
  ['the mail that once confirmed an address', EmailConfirmationScreen, confirm('ExpiredError', 'Registered'), ['Login'], true],
  [
    'an old mail of somebody who waits for approval',
    EmailConfirmationScreen,
    confirm('ExpiredError', 'AwaitingAdmin'),
    ['Login', 'Auth error'],
    true,
  ],
  ['the mail that confirms an address', EmailConfirmationScreen, confirm('Valid', 'Registered'), ['Login'], false],
  ['a used link to a new password', UpdatePasswordScreen, check('ExpiredError'), ['Login', 'Auth error'], true],
  ['an expired link to a new password', UpdatePasswordScreen, check('TimeoutError'), ['Login', 'Auth error'], true],
  ['a link to a new password', UpdatePasswordScreen, check('Valid'), undefined, true],
  ['a used link whose page somebody has left meanwhile', UpdatePasswordScreen, check('ExpiredError'), undefined, true],
])('%s leads on, and only a new confirmation signs out whoever is signed in', async (title, Screen, answers, pages, isSignedIn) => {
  // The title steers the mock: a row with "left" in it runs as an unfocused screen, where
  // useLeaveLink returns before the reset.
  mockIsFocused.mockReturnValue(!title.includes('left'));
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  // The mock is shared by the rows, so calls from the row before would be counted here.
  mockReset.mockClear();
  // Somebody is signed in before the screen opens; without these tokens the last column would
  // prove nothing.
  sessionStorage.setItem('tokens', tokens);
  await setSecureTokens(tokens);
  const { wrapper, sent } = await createTestClient({
    ...answers,
    Logout: () => ({ logout: { __typename: 'SuccessResponse', success: true } }),
  });
  const { unmount } = render(<Screen />, { wrapper });
  // The first key of answers is the operation's name, such as ValidateResetLink. Waiting for it
  // ensures that the screen really asked before the pages are judged.
  await waitFor(() => expect(sent.map(({ name }) => name)).toContain(Object.keys(answers)[0]));
  // A reset that must not happen gives no signal to wait for, so those rows allow 50 ms for a
  // wrong one to show up.
  if (pages) await waitFor(() => expect(mockReset).toHaveBeenCalled());
  else await new Promise((resolve) => setTimeout(resolve, 50));
  const opened = mockReset.mock.calls.map(([{ routes }]) => (routes as { name: string }[]).map(({ name }) => name));
  // The pages are wrapped once more to demand exactly one reset: ['Login'] is expected as
  // [['Login']], and a second call would fail the row.
  expect([opened, Boolean((await getTokens())?.access_token)]).toEqual([pages ? [pages] : [], isSignedIn]);
  unmount();
});
