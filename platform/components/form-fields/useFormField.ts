import { useController, useFormContext } from 'react-hook-form';

/**
 * A field of the form around it. Its error shows once the person has been there or has sent the form.
 * `dependent` names another field whose rules look at this one: each change judges it anew.
 */
export function useFormField<Value>(name: string, dependent?: string) {
  const { field, fieldState, formState } = useController({ name, rules: { deps: dependent } });
  const { setValue } = useFormContext();
  return {
    value: field.value as Value | undefined,
    error: fieldState.isTouched || formState.isSubmitted ? fieldState.error?.message : undefined,
    onBlur: field.onBlur,
    onChange: (value: Value) => field.onChange(value),
    /** Changes the value and leaves the field: for choices, which are done once they are made. */
    onChoice: (value: Value) => {
      setValue(name, value, { shouldTouch: true });
      field.onChange(value);
    },
  };
}
