import { useEffect, useEffectEvent, useState } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { AuthErrorType } from '@/platform/constants/screens';
import { useInterval } from '@/platform/utils/useInterval';
import { useResendEmail, useResendResetPassword } from './useResend';

/** Seconds before another mail can be asked for */
const PAUSE = 30;

/** The mail that a status page tells of: sent again on demand, the one with a new password also at once. */
export function useMail({ type, email, userId }: AllRoutes['Auth error']) {
  const [countdown, setCountdown] = useState(PAUSE);
  const confirmation = useResendEmail();
  const reset = useResendResetPassword();
  const isReset = type === AuthErrorType.UpdatePassword;
  const canSend = Boolean(email && (isReset || (type === AuthErrorType.CheckEmail && userId)));
  useInterval(() => setCountdown(countdown - 1), 1000, canSend && countdown > 0);

  const deliver = (address: string) =>
    (isReset ? reset.sendResetPassword(address) : confirmation.sendEmail(Number(userId), address)).then((isSent) => {
      if (!isSent) setCountdown(0);
    });
  const deliverFirst = useEffectEvent(deliver);
  useEffect(() => {
    if (isReset && email) void deliverFirst(email);
  }, [isReset, email]);

  const send = () => {
    if (!email) return;
    setCountdown(PAUSE);
    void deliver(email);
  };
  return { canSend, send, countdown, failure: confirmation.failure ?? reset.failure };
}
