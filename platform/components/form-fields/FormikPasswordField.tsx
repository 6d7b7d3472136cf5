import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Input, type InputProps } from '@/platform/components/elementary/Input';
import { useTranslations } from '@/platform/translations/useTranslations';
import { passwordValidator } from '@/platform/utils/passwordValidator';
import { ErrorAnchor, type ErrorAnchorListener } from './ErrorAnchor';
import { useFormField } from './useFormField';

type Props = Omit<InputProps, 'value' | 'onChangeText' | 'messages'> & { name: string; onRef?: ErrorAnchorListener };

/**
 * A new password, with its rules below it as long as one is broken. Its error waits for the form to be sent. The field
 * `repeatPassword` of the same form repeats it.
 */
export function FormikPasswordField({ name, onRef, error, style, testID, ...props }: Props) {
  const { value, onChange, ...field } = useFormField<string>(name, 'repeatPassword');
  const [isTyped, setIsTyped] = useState(false);
  const { f } = useTranslations();

  const { hasError, messages: rated } = passwordValidator(f, value);
  const neutral = rated.map(({ message }) => ({ message }));
  const broken = isTyped && hasError ? rated : [];

  return (
    <ErrorAnchor name={name} error={field.error} onRef={onRef}>
      <Input
        {...props}
        value={value ?? ''}
        onChangeText={(text) => {
          setIsTyped(true);
          onChange(text);
        }}
        messages={value ? broken : neutral}
        error={error || field.error}
        style={[styles.entry, style]}
        testID={testID && `${testID}-${name}`}
      />
    </ErrorAnchor>
  );
}

const styles = StyleSheet.create({ entry: { width: '100%', minHeight: 40 } });
