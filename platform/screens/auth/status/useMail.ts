/*
 * Decides whether a status mail can be sent again, how long to wait for it, and sends it. The
 * countdown is derived from two timestamps, `readyAt` and `now`, so ticks missed in the background
 * are made good by the next look at the clock.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { AuthErrorType } from '@/platform/constants/screens';
import { useReturnToFront } from '@/platform/device/appFront';
import { useInterval } from '@/platform/utils/useInterval';
import { useResendEmail, useResendResetPassword } from './useResend';

/** Milliseconds before another mail can be asked for */
const PAUSE = 30_000;

/** The mail that a status page tells of: sent again on demand, the one with a new password also at once. */
export function useMail({ type, email, userId }: AllRoutes['Auth error']) {
  const [readyAt, setReadyAt] = useState(() => Date.now() + PAUSE);
  const [now, setNow] = useState(() => Date.now());
  // Rounding up keeps the wait above zero until the pause is really over: 28.4 seconds left show
  // as 29.
  const countdown = Math.max(Math.ceil((readyAt - now) / 1000), 0);
  const confirmation = useResendEmail();
  const reset = useResendResetPassword();
  const isReset = type === AuthErrorType.UpdatePassword;
  // A confirmation needs the user id besides the address; a reset needs the address alone.
  const canSend = Boolean(email && (isReset || (type === AuthErrorType.CheckEmail && userId)));
  const look = () => setNow(Date.now());
  useInterval(look, 1000, canSend && countdown > 0);
  useReturnToFront(look);

  const deliver = (address: string) =>
    (isReset ? reset.sendResetPassword(address) : confirmation.sendEmail(Number(userId), address)).then((isSent) => {
      // Zero lies far in the past, so after a failure the link is free again at once.
      if (!isSent) setReadyAt(0);
    });
  // An effect event sees the latest `deliver` without being a dependency, so a mere render does
  // not send another mail.
  const deliverFirst = useEffectEvent(deliver);
  useEffect(() => {
    if (isReset && email) void deliverFirst(email);
  }, [isReset, email]);

  const send = () => {
    if (!email) return;
    // The ticking stops at zero, so `now` may be old. If it were 60 seconds behind, the new pause
    // would show as 90 instead of 30.
    look();
    setReadyAt(Date.now() + PAUSE);
    void deliver(email);
  };
  return { canSend, send, countdown, failure: confirmation.failure ?? reset.failure };
}
