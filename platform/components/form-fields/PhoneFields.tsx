import { useRef } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { DropdownContextProvider, type DropdownOption } from '@/platform/components/dropdown/DropdownContext';
import type { DropdownHandle } from '@/platform/components/dropdown/DropdownField';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ErrorAnchor, type ErrorAnchorListener } from './ErrorAnchor';
import { FormFailure } from './FormFailure';
import { FormikDropdownField } from './FormikDropdownField';
import { FormikInputField } from './FormikInputField';

type Props = {
  /** Calling codes, by country */
  codes: readonly DropdownOption[];
  label: string;
  codeStyle?: ViewStyle;
  /** Width of the number, which otherwise takes the rest of the row */
  numberWidth?: number;
  /** Style of the message below both fields */
  messageStyle?: ViewStyle;
  onRef?: ErrorAnchorListener;
  testID: string;
};

/** A mobile number: the fields `phoneCode` and `phoneNumber` of the form around it, with one message for both */
export function PhoneFields({ codes, label, codeStyle, numberWidth, messageStyle, onRef, testID }: Props) {
  const { f } = useTranslations();
  const { errors } = useFormState<{ phoneNumber: string }>({ name: 'phoneNumber' });
  const phoneCode = useWatch({ name: 'phoneCode' }) as string | undefined;
  const codeField = useRef<DropdownHandle>(null);
  const isCodeOffered = useRef(false);
  const codeLabel = f('forms.user.field.phone.code');
  const message = errors.phoneNumber?.message;
  const line = message ? styles.wrong : undefined;

  // Once: whoever closes the list may want to type a whole international number.
  const offerCode = () => {
    if (phoneCode || codes.length === 0 || isCodeOffered.current) return;
    isCodeOffered.current = true;
    codeField.current?.focus();
  };

  return (
    <ErrorAnchor name="phoneNumber" error={message} onRef={onRef}>
      <View style={styles.row}>
        <DropdownContextProvider data={{ items: codes }}>
          <FormikDropdownField
            fieldRef={codeField}
            name="phoneCode"
            dependent="phoneNumber"
            field={codeLabel}
            label={codeLabel}
            selectionType="single"
            styleWrapper={{ ...styles.code, ...codeStyle }}
            styleInputContainer={line}
            testID={testID}
          />
        </DropdownContextProvider>
        <FormikInputField
          name="phoneNumber"
          accessibilityLabel={label}
          keyboardType="phone-pad"
          autoComplete="tel"
          hideError
          inputBorderStyle={line}
          // Keys come past the code on their way: nothing opens for them.
          {...(Platform.OS === 'web' ? { onClick: offerCode } : { onFocus: offerCode })}
          style={styles.entry}
          styleWrapper={numberWidth === undefined ? styles.number : { width: numberWidth }}
          testID={testID}
        />
      </View>
      <FormFailure message={message} style={[styles.message, messageStyle]} testID={`${testID}-phone-error`} />
    </ErrorAnchor>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  code: { width: 112 },
  number: { flex: 1 },
  // On one line with the code
  entry: { minHeight: 32, top: 4 },
  wrong: { borderBottomColor: colors.utilityError2 },
  message: { marginTop: 4 },
});
