import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { InputProps } from '@/platform/components/elementary/Input';
import { ErrorAnchor, type ErrorAnchorListener } from './ErrorAnchor';
import { useFormField } from './useFormField';

export type TextFieldProps = Omit<InputProps, 'value'> & {
  name: string;
  /** Name of a field whose rules look at this one */
  dependent?: string;
  onRef?: ErrorAnchorListener;
  hideError?: boolean;
  styleWrapper?: StyleProp<ViewStyle>;
};

type Props = TextFieldProps & { Entry: ComponentType<InputProps> };

/** What the one-line and the growing field share */
export function TextField({
  Entry,
  name,
  dependent,
  onRef,
  error,
  hideError,
  styleWrapper,
  onChangeText,
  onBlur,
  testID,
  ...props
}: Props) {
  const field = useFormField<string>(name, dependent);
  return (
    <ErrorAnchor name={name} error={field.error} onRef={onRef} style={styleWrapper}>
      <Entry
        {...props}
        value={field.value ?? ''}
        onChangeText={onChangeText ?? field.onChange}
        onBlur={(event) => {
          field.onBlur();
          onBlur?.(event);
        }}
        error={hideError ? undefined : error || field.error}
        testID={testID && `${testID}-${name}`}
      />
    </ErrorAnchor>
  );
}
