import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ResponseStatus } from '@/platform/api/generated/schema';
import { type ResetUserPasswordMutationVariables, useResetUserPasswordMutation } from '@/platform/api/operations';
import { getFailureKey } from '@/platform/auth/failureKey';
import { useEndOldSession } from '@/platform/auth/hooks/useEndOldSession';
import { useLoginTools } from '@/platform/auth/hooks/useLoginTools';
import { isRefusal } from '@/platform/auth/isRefusal';
import { AuthErrorType } from '@/platform/constants/screens';
import { useHardwareBack } from '@/platform/utils/useHardwareBack';
import { resetOutcomes, useLeaveLink } from './linkStatus';

/** Sets the new password and signs its owner in. */
export function useResetPassword() {
  const [reset] = useResetUserPasswordMutation();
  const { login, error: loginError, showTcPopUp } = useLoginTools();
  const endOldSession = useEndOldSession();
  const { toLogin, toStatus } = useLeaveLink();
  const [loading, setLoading] = useState(false);
  const [failure, setFailure] = useState<Awaited<ReturnType<typeof getFailureKey>>>();

  // The try whose answer was lost may have set the password, and used the link up.
  const isUnanswered = useRef(false);

  // There is no page below. Whoever leaves while it saves would be signed in all the same.
  useHardwareBack(false, () => loading || toLogin());

  // The link is used up, so whatever keeps the login from going on is for the login page to tell.
  const isStuck = Boolean(loginError) || showTcPopUp;
  const leave = useEffectEvent(toLogin);
  useEffect(() => {
    if (isStuck) leave();
  }, [isStuck]);

  const resetPassword = async (variables: ResetUserPasswordMutationVariables, publicDevice: boolean): Promise<void> => {
    setLoading(true);
    setFailure(undefined);
    try {
      // It may be somebody else, who has nothing to do with this password.
      await endOldSession();
      const { data } = await reset({ variables });
      const { status, userName } = data?.resetUserPassword ?? {};
      const outcome = status && resetOutcomes[status];
      if (isUnanswered.current && outcome === AuthErrorType.UsedLink) toLogin();
      else if (outcome) toStatus(outcome);
      else if (status === ResponseStatus.Valid) {
        if (userName) await login({ email: userName, password: variables.password, publicDevice });
        else toLogin();
      } else throw new Error('No word about the new password');
    } catch (error) {
      console.error('Error while reseting password', error instanceof Error ? error.message : '');
      if (isRefusal(error)) toStatus(AuthErrorType.BrokenLink);
      else {
        isUnanswered.current = true;
        setFailure(await getFailureKey());
      }
    }
    setLoading(false);
  };

  return { resetPassword, loading, failure };
}
