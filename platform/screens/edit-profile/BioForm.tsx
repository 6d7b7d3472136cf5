import { useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useAE_ProfileInteraction } from '@/platform/analytics/userEvents';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { FormikTextAreaField } from '@/platform/components/form-fields/FormikTextAreaField';
import { getUserValidation } from '@/platform/profile/userValidation';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import type { ProfileValues } from './useUpdateProfile';

type Props = { bio?: string | null; onSave: (values: ProfileValues) => Promise<void>; hasFailed: boolean; testID: string };

export function BioForm({ bio, onSave, hasFailed, testID }: Props) {
  const { f } = useTranslations();
  const { sendAE_ProfileInteraction } = useAE_ProfileInteraction();
  const form = useForm<ProfileValues>({
    defaultValues: { description: bio ?? null },
    reValidateMode: 'onSubmit',
    resolver: formResolver<ProfileValues>({ description: getUserValidation(f).description }),
  });
  const isEdited = useRef(false);
  const reportBio = () => void sendAE_ProfileInteraction({ profile_action: 'bio_action' });
  const change = (text: string) => {
    isEdited.current = true;
    form.setValue('description', text);
  };
  const save = () => {
    if (isEdited.current) reportBio();
    // A bio that could not be loaded is not an empty one.
    void form.handleSubmit((values) => onSave(isEdited.current ? values : {}))();
  };
  return (
    <FormProvider {...form}>
      <View style={styles.form}>
        <FormikTextAreaField
          name="description"
          label={f('pages.profile.bio')}
          keyboardType="default"
          onChangeText={change}
          onBlur={reportBio}
          testID={testID}
        />
        {hasFailed && (
          <Text type="body-small" color="utilityError1" accessibilityRole="alert" style={styles.failure} testID={`${testID}-failure`}>
            {f('errors.default')}
          </Text>
        )}
        <Button label={f('actions.save')} onPress={save} style={styles.save} testID={`${testID}-save-button`} />
      </View>
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 720, paddingHorizontal: 24, paddingTop: 48, paddingBottom: 48 },
  failure: { marginTop: 16, textAlign: 'center' },
  save: { alignSelf: 'center', minWidth: 210, marginTop: 32 },
});
