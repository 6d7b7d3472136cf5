import type { UserInput } from '@/platform/api/generated/schema';
import { useUpdateCurrentUserMutation } from '@/platform/api/operations';

const fields = ['mail', 'field_first_name', 'field_last_name', 'field_phone_number', 'field_location'];

export type FieldErrors = { errors: Partial<Record<string, string>> };

/** Reads the messages that a refusal holds for fields of the form, one a line. There may be none: a refusal it is all the same. */
export function parseErrors(message: string): FieldErrors {
  const lines = message.split('\n').filter((line) => fields.some((field) => line.startsWith(field)));
  return {
    errors: Object.fromEntries(
      lines.map((line) => {
        const [path, text] = line.split(': ');
        return [path!.split('.')[0], text];
      }),
    ),
  };
}

export function useUpdateCurrentUser() {
  const [mutate, { loading: updateLoading }] = useUpdateCurrentUserMutation();

  /** Gives null when the profile is changed, else what the refusal says of the fields. */
  const update = async (data: UserInput): Promise<FieldErrors | null> => {
    try {
      const { data: answer } = await mutate({ variables: { data } });
      if (!answer?.updateCurrentUser) throw new Error('The backend has not changed the profile');
      return null;
    } catch (error) {
      console.error('Error while updating current user', error);
      return parseErrors(error instanceof Error ? error.message : '');
    }
  };
  return { update, updateLoading };
}
