/*
 * Checks the countdown of `useMail` under fake timers, with sending mocked to succeed.
 */
import '@/testing/brand';
import { act, renderHook } from '@testing-library/react';
import { AuthErrorType } from '@/platform/constants/screens';
import { useMail } from './useMail';

jest.mock('./useResend', () => ({ useResendEmail: () => ({ sendEmail: async () => true }), useResendResetPassword: () => ({}) }));

test('another mail can be asked for half a minute after the last one, also when that passed in the mail app', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useMail({ type: AuthErrorType.CheckEmail, email: 'mia@example.com', userId: '1' }));
  act(() => jest.advanceTimersByTime(2000));
  // The pause starts at mount, so 30 seconds less the 2 that passed leave 28.
  expect(result.current.countdown).toBe(28);
  // The clock goes on while the timers rest.
  jest.setSystemTime(Date.now() + 60_000);
  // No timer has run since the clock jumped, so this event alone makes the hook look at the time
  // again.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(result.current.countdown).toBe(0);
  await act(async () => result.current.send());
  expect(result.current.countdown).toBe(30);
});
