import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import type { UserInput } from '@/platform/api/generated/schema';
import { getFailureKey } from '@/platform/auth/failureKey';
import type { useUser } from '@/platform/profile/useUser';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useBaseDirtyContext } from './BaseDirtyContext';

export type UpdateUser = ReturnType<typeof useUser>['updateUser'];

/** What a refusal calls the fields, and where the form shows them */
type Places<Values extends FieldValues> = Partial<Record<string, { name: FieldPath<Values>; message?: string }>>;

/** Saves a form's changes and leaves it; a refusal leaves it open as it is, with the reason at its place. */
export function useSaveForm<Values extends FieldValues>(
  { setError }: Pick<UseFormReturn<Values>, 'setError'>,
  updateUser: UpdateUser,
  onSaved: () => void,
  places: Places<Values>,
) {
  const { f } = useTranslations();
  const { setInputsDirty } = useBaseDirtyContext();
  return async (changes: UserInput): Promise<void> => {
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
