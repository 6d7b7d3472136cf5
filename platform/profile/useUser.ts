import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { UserInput } from '@/platform/api/generated/schema';
import { CurrentUserDocument, type UserFragmentFragment } from '@/platform/api/operations';
import { renewToken } from '@/platform/auth/renewal';
import { getSessionNumber } from '@/platform/auth/session';
import { excludeRegions } from '@/platform/workplace/workplaceOptions';
import { useCurrentUser } from './currentUser';
import { type FieldErrors, useUpdateCurrentUser } from './updateCurrentUser';
import { useUploadPhoto } from './useUploadPhoto';

const toNumber = (record?: { id?: string | null } | null) => (record?.id ? Number(record.id) : null);

/** Goes with every change, since the backend takes a profile as a whole. */
const toInput = (user?: UserFragmentFragment | null): UserInput => ({
  mail: user?.mail ?? '',
  firstName: user?.firstName ?? '',
  lastName: user?.lastName ?? '',
  description: user?.description ?? '',
  brand: user?.brand?.map(({ id }) => Number(id)) ?? [],
  location: user?.location ? excludeRegions(user.location).map(Number) : null,
  state: toNumber(user?.state),
  city: toNumber(user?.city),
  door: toNumber(user?.door),
});

/** The signed-in user, and what changes the profile */
export function useUser() {
  const client = useApolloClient();
  const { currentUser: loaded, refetch } = useCurrentUser();
  const { update, updateLoading } = useUpdateCurrentUser();
  const [isBusy, setBusy] = useState(false);
  // While the user is loaded again, forms must not lose the one that they edit.
  const [currentUser, setCurrentUser] = useState(loaded);
  if (loaded && loaded !== currentUser) setCurrentUser(loaded);

  const reload = async () => {
    // The token carries what the backend shows to whom.
    await renewToken(client, true);
    await refetch();
  };
  const { updatePhoto, loading: isUploading } = useUploadPhoto(refetch);

  /** Another tab or device may have changed it since it was loaded. */
  const readLatest = async () => {
    const { data } = await client.query({ query: CurrentUserDocument, fetchPolicy: 'no-cache' });
    return data?.currentUser;
  };

  /** Gives null once the change is saved, else what the refusal says of the fields, which may be nothing. */
  const updateUser = async (changes: UserInput): Promise<FieldErrors | null> => {
    const session = getSessionNumber();
    setBusy(true);
    try {
      const latest = await readLatest().catch(() => undefined);
      // Whoever has signed in meanwhile must not get this profile.
      if (session !== getSessionNumber()) return { errors: {} };
      const refusal = await update({ ...toInput(latest ?? currentUser), ...changes });
      if (refusal) console.warn('The profile is not changed', refusal.errors);
      else await reload().catch((error: unknown) => console.warn('The changed profile is not loaded again', error));
      return refusal;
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
