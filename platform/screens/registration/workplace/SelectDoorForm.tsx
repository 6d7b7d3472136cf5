import { useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { FormFailure } from '@/platform/components/form-fields/FormFailure';
import { useErrorAnchors } from '@/platform/components/form-fields/useErrorAnchors';
import { useErrorLanguage } from '@/platform/components/form-fields/useErrorLanguage';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { usePageLoading } from '@/platform/components/page/PageLoadingContext';
import { usePageInit } from '@/platform/components/page/usePageInit';
import { UserWorkPlaceForm, type WorkPlaceFormHandle } from '@/platform/components/workplace/UserWorkPlaceForm';
import { platformConfigStore } from '@/platform/config/store';
import { getUserValidation } from '@/platform/profile/userValidation';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import { useSingleCall } from '@/platform/utils/useSingleCall';
import type { WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';
import type { CodeWorkplace } from './loadCodeWorkplace';
import { useRegistration } from './useRegistration';

const titleFont = platformConfigStore.platformFonts['select-door'].title;

type Props = { workplace: CodeWorkplace; brands: readonly number[] };

export function SelectDoorForm({ workplace: { values, fieldProps }, brands }: Props) {
  const { f } = useTranslations();
  const registerUser = useRegistration();
  const workplaceForm = useRef<WorkPlaceFormHandle>(null);
  const { stage, retry } = usePageInit(() => workplaceForm.current?.onInit());
  const [isBusy, setBusy] = useState(false);
  const [failure, setFailure] = useState<Awaited<ReturnType<typeof registerUser>>>();
  const form = useForm<WorkPlaceFormValues>({
    defaultValues: values,
    mode: 'all',
    resolver: formResolver<WorkPlaceFormValues>({ country: getUserValidation(f).country }),
    shouldFocusError: false,
  });
  const onRef = useErrorAnchors(form);
  useErrorLanguage(form);

  usePageLoading(stage === 'loading' || isBusy);

  const submit = useSingleCall(
    form.handleSubmit(async (chosen) => {
      setFailure(undefined);
      setBusy(true);
      setFailure(await registerUser(chosen));
      setBusy(false);
    }),
  );

  return (
    <FormProvider {...form}>
      <Text type={titleFont} color="primaryBlack" accessibilityRole="header" style={styles.text} testID="select-door-title">
        {f('pages.door.title')}
      </Text>
      <Text type="body" color="primaryBlack" style={[styles.text, styles.subtitle]} testID="select-door-subtitle">
        {f('pages.door.subtitle')}
      </Text>
      {stage === 'failed' && <LoadFailure onRetry={retry} testID="select-door-load-failure" />}
      <UserWorkPlaceForm
        ref={workplaceForm}
        initialValues={values}
        fieldProps={fieldProps}
        retailersBrands={brands.map(String)}
        onLoading={setBusy}
        onRef={onRef}
        testID="select-door"
      />
      <FormFailure message={failure && f(failure)} style={styles.text} testID="select-door-error" />
      <ButtonAE
        analyticsID="submit-door"
        label={f('pages.door.submit')}
        onPress={() => void submit()}
        style={styles.submit}
        testID="select-door-submit"
      />
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  subtitle: { marginTop: 16, marginBottom: 32 },
  submit: { marginVertical: 32, alignSelf: 'center' },
});
