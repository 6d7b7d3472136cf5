/*
 * Gives the terms dialog its confirm, with one loading flag that spans both the update and the
 * login after it.
 */
import { useState } from 'react';
import type { LoginCredentials } from '@/platform/auth/hooks/useLoginRequest';
import { useUpdateCurrentUser } from '@/platform/profile/updateCurrentUser';

/** Sends that the terms are accepted, and signs in once more. */
export function useConfirmTermsAndPrivacy(login: (credentials: LoginCredentials) => Promise<void>) {
  const { update } = useUpdateCurrentUser();
  const [loading, setLoading] = useState(false);

  const confirm = async (credentials: LoginCredentials): Promise<void> => {
    setLoading(true);
    // Has to finish first, or the login could still find the terms unaccepted and ask for them
    // again.
    await update({ terms: true, privacyPolicy: true, accept: true });
    await login(credentials);
    setLoading(false);
  };
  return { confirm, loading };
}
