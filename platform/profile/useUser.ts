import { useApolloClient } from '@apollo/client/react';
import { omitBy } from 'es-toolkit/object';
import { isUndefined } from 'es-toolkit/predicate';
import { useState } from 'react';
import type { UserInput } from '@/platform/api/generated/schema';
import { CurrentUserDocument, type UserFragmentFragment } from '@/platform/api/operations';
import { renewToken } from '@/platform/auth/renewal';
import { getLogin } from '@/platform/storage/owner';
import { orThrow } from '@/platform/utils/orThrow';
import { excludeRegions } from '@/platform/workplace/workplaceOptions';
import { useCurrentUser } from './currentUser';
import { type FieldErrors, useUpdateCurrentUser } from './updateCurrentUser';
import { useUploadPhoto } from './useUploadPhoto';

const toText = (text?: string | null) => (text === null ? '' : text);
const toNumber = (record?: { id?: string | null } | null) => (record?.id ? Number(record.id) : record && null);

/**
 * Goes with every change, since the backend takes a profile as a whole. What the backend could not tell of it is undefined, and
 * stays unsaid: nobody chose to empty it.
 */
const toInput = ({ mail, firstName, lastName, description, brand, location, state, city, door }: UserFragmentFragment): UserInput => ({
  mail: toText(mail),
  firstName: toText(firstName),
  lastName: toText(lastName),
  description: toText(description),
  brand: brand === null ? [] : brand?.map(({ id }) => Number(id)),
  location: location && excludeRegions(location).map(Number),
  state: toNumber(state),
  city: toNumber(city),
  door: toNumber(door),
});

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

  /** Another tab or device may have changed it since it was loaded: what this one knows can't stand in for it, though a part may be missing. */
  const readLatest = async () => {
    const { data } = await client.query({
      query: CurrentUserDocument,
      fetchPolicy: 'no-cache',
      errorPolicy: 'all',
      context: { needsAll: true },
    });
    return data?.currentUser;
  };

  /**
   * Gives null once the change is saved and the profile loaded anew, else what the refusal says of the fields, which may be
   * nothing. `onSaved` need not wait for the loading, which takes a while on a slow line.
   */
  const updateUser = async (changes: UserInput, onSaved?: () => void): Promise<FieldErrors | null> => {
    const login = getLogin();
    setBusy(true);
    try {
      const latest = await readLatest().catch(() => undefined);
      // Whoever has signed in meanwhile must not get this profile.
      if (!latest || login !== getLogin()) return { errors: {} };
      // A part that failed to load goes as it was known.
      const whole = { ...currentUser!, ...omitBy(latest, isUndefined) };
      const refusal = await update({ ...toInput(whole), ...changes });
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
