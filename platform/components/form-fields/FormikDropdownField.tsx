import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DropdownField, type DropdownFieldProps, type DropdownHandle } from '@/platform/components/dropdown/DropdownField';
import { ErrorAnchor, type ErrorAnchorListener } from './ErrorAnchor';
import { useFormField } from './useFormField';

type Props = Omit<DropdownFieldProps, 'ref' | 'value' | 'onChange' | 'onBlur'> & {
  name: string;
  /** Name of a field whose rules look at this one */
  dependent?: string;
  onRef?: ErrorAnchorListener;
  fieldRef?: Ref<DropdownHandle>;
  onChange?: (value: string) => void;
  styleWrapper?: StyleProp<ViewStyle>;
};

export function FormikDropdownField({ name, dependent, onRef, fieldRef, onChange, errors, styleWrapper, testID, ...props }: Props) {
  const field = useFormField<string>(name, dependent);
  return (
    <ErrorAnchor name={name} error={field.error} onRef={onRef} style={styleWrapper}>
      <DropdownField
        {...props}
        ref={fieldRef}
        value={field.value}
        onChange={onChange ?? field.onChoice}
        onBlur={field.onBlur}
        errors={errors || field.error}
        testID={testID && `${testID}-field-${name}`}
      />
    </ErrorAnchor>
  );
}
