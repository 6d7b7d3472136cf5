/*
 * Ends a settings form with its save and cancel buttons and the error that concerns the form as a
 * whole. It reads the form's state from react-hook-form's context, so it has to be rendered inside
 * a FormProvider. Saving and cancelling are left to the callbacks from the parent.
 */
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { FormFailure } from '@/platform/components/form-fields/FormFailure';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useSingleCall } from '@/platform/utils/useSingleCall';

const look = platformConfigStore.platformStyles.settings['edit-buttons'];
const cancelFont = platformConfigStore.platformFonts.settings['button-cancel'].label;

type Props = { saveLabelKey: MessageKey; onSave: () => Promise<void>; onCancel: () => void; testID: string };

/** The foot of every form in the settings, with what went wrong as a whole */
export function EditButtons({ saveLabelKey, onSave, onCancel, testID }: Props) {
  const { f } = useTranslations();
  // The isDirty flag compares with the default values, so typing a letter and deleting it again
  // disables saving once more. Of the errors only root is shown here; one that belongs to a single
  // field doesn't appear in this place.
  const { isDirty, errors } = useFormState();
  const saveOnce = useSingleCall(onSave);

  // The element is built once and placed in either layout below: after cancel in the tablet's row,
  // before it in the narrow column.
  const save = (
    <ButtonAE
      analyticsID="job-save"
      analyticsParams={{ sourceNameKey: saveLabelKey }}
      label={f(saveLabelKey)}
      disabled={!isDirty}
      onPress={() => void saveOnce()}
      style={look.button}
      testID={`${testID}-save`}
    />
  );
  return (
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
  );
}

/**
 * In the column, cancel is a plain text with the role of a button, and the gap keeps it apart from
 * the save button above.
 */
const styles = StyleSheet.create({
  failure: { marginBottom: 16, textAlign: 'center' },
  row: { flexDirection: 'row', gap: 16 },
  column: { alignItems: 'center', gap: 24 },
});
