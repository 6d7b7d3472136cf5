import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { UserInput } from '@/platform/api/generated/schema';
import { renewToken } from '@/platform/auth/renewal';
import { orThrow } from '@/platform/utils/orThrow';
import { useCurrentUser } from './currentUser';
import { type FieldErrors, useUpdateCurrentUser } from './updateCurrentUser';
import { useUploadPhoto } from './useUploadPhoto';

/** The signed-in user, and what changes the profile */
export function useUser() {
  const client = useApolloClient();
  const { currentUser, refetch } = orThrow(useCurrentUser());
  const { update, updateLoading } = useUpdateCurrentUser();
  const [isBusy, setBusy] = useState(false);

  const reload = async () => {
    // The token carries what the backend shows to whom.
    await renewToken(client, true);
    await refetch();
  };
  const { updatePhoto, loading: isUploading } = useUploadPhoto(refetch);

  /**
   * Gives null once the change is saved and the profile loaded anew, else what the refusal says of the fields, which may be
   * nothing. `onSaved` need not wait for the loading, which takes a while on a slow line.
   */
  const updateUser = async (changes: UserInput, onSaved?: () => void): Promise<FieldErrors | null> => {
    setBusy(true);
    try {
      // They go alone: another tab or device may have changed the rest, and the backend may take some of it no more.
      const refusal = await update(changes);
      if (refusal) {
        console.warn('The profile is not changed', refusal.errors);
        return refusal;
      }
      onSaved?.();
      await reload().catch((error: unknown) => console.warn('The changed profile is not loaded again', error));
      return null;
    } finally {
      setBusy(false);
    }
  };

  return {
    currentUser,
    updateUser,
    updatePhoto,
    pageLoading: !currentUser,
    userLoading: isBusy || updateLoading || isUploading || !currentUser,
  };
}
