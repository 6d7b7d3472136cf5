/*
 * Wraps the two resend mutations so that each gives a function resolving to whether the mail went
 * out, plus a key for the failure to show. `useSending` holds the shared part, and the two hooks
 * only translate their backend's answer into a truthy or falsy value.
 */
import { useState } from 'react';
import { ResponseStatus } from '@/platform/api/generated/schema';
import { useResendUserEmailMutation, useResendUserPasswordResetEmailMutation } from '@/platform/api/operations';
import { getFailureKey } from '@/platform/auth/failureKey';

/** Sends a mail; `failure` is the key of what to tell while the last one did not go out. */
function useSending<Details extends unknown[]>(send: (...details: Details) => Promise<unknown>, label: string) {
  const [failure, setFailure] = useState<string>();
  const start = async (...details: Details): Promise<boolean> => {
    try {
      const isSent = await send(...details);
      // Throwing takes a refusal down the same path as a failed request, so both are logged and
      // get a key.
      if (!isSent) throw new Error('The backend sent no mail');
      // Cleared only on success, so an old failure stays visible while the next attempt is under
      // way.
      setFailure(undefined);
      return true;
    } catch (error) {
      console.error(label, error);
      setFailure(await getFailureKey());
      return false;
    }
  };
  return { start, failure };
}

export function useResendEmail() {
  const [resend] = useResendUserEmailMutation();
  const { start, failure } = useSending(async (uid: number, mail: string) => {
    const { data } = await resend({ variables: { mail, uid } });
    // Missing data gives undefined, which counts as not sent.
    return data?.resendUserEmail?.success;
  }, 'Error during sending email');
  return { sendEmail: start, failure };
}

export function useResendResetPassword() {
  const [resend] = useResendUserPasswordResetEmailMutation();
  const { start, failure } = useSending(async (mail: string) => {
    const status = (await resend({ variables: { mail } })).data?.resendUserPasswordResetEmail?.status;
    return status === ResponseStatus.Valid || status === ResponseStatus.ValidNoContent;
  }, 'Error during sending reset password');
  return { sendResetPassword: start, failure };
}
