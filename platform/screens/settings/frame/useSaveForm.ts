import { omitBy } from 'es-toolkit/object';
import { useState } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import type { UserInput } from '@/platform/api/generated/schema';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { getFailureKey } from '@/platform/auth/failureKey';
import type { useUser } from '@/platform/profile/useUser';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useBaseDirtyContext } from './BaseDirtyContext';

export type UpdateUser = ReturnType<typeof useUser>['updateUser'];

/** What a refusal calls the fields, and where the form shows them */
type Places<Values extends FieldValues> = Partial<Record<string, { name: FieldPath<Values>; message?: string }>>;

const isBlank = (value: unknown) => !value || (Array.isArray(value) && value.length === 0);

/** Saves a form's changes and leaves it; a refusal leaves it open as it is, with the reason at its place. */
export function useSaveForm<Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  user: UserFragmentFragment,
  updateUser: UpdateUser,
  onSaved: () => void,
  places: Places<Values>,
) {
  const { f } = useTranslations();
  const { setInputsDirty } = useBaseDirtyContext();
  const [begunWith] = useState(user);
  return async (values: UserInput): Promise<void> => {
    // The field of what could not be loaded is blank, too, and nobody chose that.
    const changes = omitBy(values, (value, name) => isBlank(value) && begunWith[name as keyof UserFragmentFragment] === undefined);
    const refusal = await updateUser(changes, () => setInputsDirty(false));
    if (!refusal) return onSaved();
    let isExplained = false;
    for (const [field, text] of Object.entries(refusal.errors)) {
      const place = places[field];
      if (place) setError(place.name, { message: place.message ?? text });
      isExplained ||= Boolean(place);
    }
    if (!isExplained) setError('root', { message: f(await getFailureKey()) });
  };
}
