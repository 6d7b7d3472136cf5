/*
 * Puts a common frame around the fields of a settings form: the children, an error for the form as
 * a whole, and the buttons for saving and cancelling. Its state comes from react-hook-form's
 * context, so it has to be rendered inside a FormProvider. The save button and SendOnEnter share
 * one handler, which does nothing while the form is unchanged. Tablets get the buttons side by
 * side, cancel first; other screens stack save above a cancel text.
 */
import type { ReactNode } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { FormFailure } from '@/platform/components/form-fields/FormFailure';
import { SendOnEnter } from '@/platform/components/form-fields/SendOnEnter';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useSingleCall } from '@/platform/utils/useSingleCall';
import { DirtyContext } from './BaseDirtyContext';

const look = platformConfigStore.platformStyles.settings['edit-buttons'];
const cancelFont = platformConfigStore.platformFonts.settings['button-cancel'].label;

type Props = { saveLabelKey: MessageKey; onSave: () => Promise<void>; onCancel: () => void; testID: string; children: ReactNode };

/** What every form in the settings has around its fields: the buttons below them, and what went wrong as a whole */
export function EditForm({ saveLabelKey, onSave, onCancel, testID, children }: Props) {
  const { f } = useTranslations();
  // Without a control passed in, useFormState takes the form of the nearest FormProvider. isDirty
  // compares with the default values, so typing a change and undoing it turns saving off again.
  const { isDirty, errors } = useFormState();
  const saveOnce = useSingleCall(onSave);
  const saveChanges = () => {
    // The disabled button is not enough: SendOnEnter gets the same function and is not told that
    // the button is off.
    if (isDirty) void saveOnce();
  };

  // One element serves both layouts, so that label, analytics and the disabled state cannot drift
  // apart between them.
  const save = (
    <ButtonAE
      analyticsID="job-save"
      analyticsParams={{ sourceNameKey: saveLabelKey }}
      label={f(saveLabelKey)}
      disabled={!isDirty}
      onPress={saveChanges}
      style={look.button}
      testID={`${testID}-save`}
    />
  );
  return (
    <>
      <SendOnEnter onSend={saveChanges}>{children}</SendOnEnter>
      <View style={look.container}>
        <FormFailure message={errors.root?.message} style={styles.failure} testID={`${testID}-error`} />
        {IS_TABLET_SCREEN ? (
          <View style={styles.row}>
            <ButtonAE
              analyticsID="job-cancel"
              type="secondary"
              label={f('actions.cancel')}
              onPress={onCancel}
              style={look.button}
              testID={`${testID}-cancel`}
            />
            {save}
          </View>
        ) : (
          <View style={styles.column}>
            {save}
            <Text type={cancelFont} color="primaryBlack" accessibilityRole="button" onPress={onCancel} testID={`${testID}-cancel`}>
              {f('actions.cancel')}
            </Text>
          </View>
        )}
      </View>
      <DirtyContext />
    </>
  );
}

const styles = StyleSheet.create({
  failure: { marginBottom: 16, textAlign: 'center' },
  row: { flexDirection: 'row', gap: 16 },
  column: { alignItems: 'center', gap: 24 },
});
