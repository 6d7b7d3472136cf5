/*
 * Puts a dialog with the terms checkbox over the page and enables its button only while the box is
 * ticked. The form state belongs to this component and not to the dialog, so a tick outlasts the
 * time in which the dialog is hidden. What accepting leads to is up to onConfirm.
 */
import { useIsFocused } from '@react-navigation/native';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { ConfirmModal } from '@/platform/components/dialogs/ConfirmModal';
import { Button } from '@/platform/components/elementary/Button';
import { TermsField } from '@/platform/components/form-fields/TermsField';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Nobody gets past it without accepting. It makes way while the terms are read. */
export function ConfirmTermsAndPrivacy({ onConfirm, testID }: { onConfirm: () => void; testID: string }) {
  const { f } = useTranslations();
  // Opening the terms takes the focus from this screen; the dialog hides then, as it would
  // otherwise cover them, and shows again on return.
  const isFocused = useIsFocused();
  const form = useForm({ defaultValues: { termsAndPrivacy: false } });
  const isAccepted = useWatch({ control: form.control, name: 'termsAndPrivacy' });
  return (
    <ConfirmModal visible={isFocused} style={styles.dialog} testID={testID}>
      <FormProvider {...form}>
        <TermsField testID={testID} />
      </FormProvider>
      <Button
        label={f('pages.login.password.termsAndConditions.submit')}
        disabled={!isAccepted}
        onPress={onConfirm}
        style={styles.button}
        testID={`${testID}-submit`}
      />
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({ dialog: { bottom: 165 }, button: { marginTop: 48, alignSelf: 'center' } });
