import { useRef, useState } from 'react';
import { FormProvider, useForm, useFormContext, useFormState } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { getFailureKey } from '@/platform/auth/failureKey';
import { ConfirmModal } from '@/platform/components/dialogs/ConfirmModal';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { usePageInit } from '@/platform/components/page/usePageInit';
import { UserWorkPlaceForm, type WorkPlaceFormHandle } from '@/platform/components/workplace/UserWorkPlaceForm';
import { platformConfigStore } from '@/platform/config/store';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useUpdateCurrentUser } from '@/platform/profile/updateCurrentUser';
import { shouldnotShowUserSettingPopup } from '@/platform/profile/user';
import { getUserValidation } from '@/platform/profile/userValidation';
import { useTranslations } from '@/platform/translations/useTranslations';
import { globalModalBoss, GlobalModalBossEventNames } from '@/platform/utils/appEvents';
import { formResolver } from '@/platform/utils/formResolver';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useSingleCall } from '@/platform/utils/useSingleCall';
import { getRetailersBrands, getUserWorkPlace, toWorkPlaceInput, type WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';

const { 'user-popup': look, 'confirm-dialog': dialogs } = platformConfigStore.platformStyles;

/** Asks for the workplace where it is incomplete. Nothing but an answer closes it. */
export function UserPopup({ testID = 'user-popup' }: { testID?: string }) {
  const { currentUser, loading } = useCurrentUser();
  if (loading || !currentUser || shouldnotShowUserSettingPopup(currentUser)) return null;
  return <OpenPopup user={currentUser} testID={testID} />;
}

/** Stays closed once it is answered, until the user is loaded again. */
function OpenPopup({ user, testID }: Omit<DialogProps, 'onSaved'>) {
  const [isDone, setDone] = useState(false);
  if (isDone) return null;
  const finish = () => {
    setDone(true);
    globalModalBoss.emit(GlobalModalBossEventNames.CloseUserPopup);
  };
  return <WorkPlaceDialog user={user} onSaved={finish} testID={testID} />;
}

type DialogProps = { user: UserFragmentFragment; onSaved: () => void; testID: string };

export function WorkPlaceDialog({ user, onSaved, testID }: DialogProps) {
  const { f } = useTranslations();
  const { country, city, retailer, door } = getUserValidation(f);
  const [initialValues] = useState(() => getUserWorkPlace(user));
  const form = useForm<WorkPlaceFormValues>({
    defaultValues: initialValues,
    resolver: formResolver<WorkPlaceFormValues>({ country, city, retailer, door }),
    shouldFocusError: false,
  });
  const workplace = useRef<WorkPlaceFormHandle>(null);
  const { stage, retry } = usePageInit(() => workplace.current?.onInit());
  const [isLoading, setLoading] = useState(false);
  const { update, updateLoading } = useUpdateCurrentUser();

  const save = async (values: WorkPlaceFormValues) => {
    const refusal = await update(toWorkPlaceInput(values));
    if (!refusal) return onSaved();
    form.setError('root', { message: Object.values(refusal.errors)[0] ?? f(await getFailureKey()) });
  };
  return (
    <ConfirmModal
      visible
      label={f('forms.user.field.country.label')}
      style={[styles.panel, dialogs?.dialog, look?.modalContent]}
      testID={testID}
    >
      <FormProvider {...form}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
          {stage === 'failed' && <LoadFailure onRetry={retry} testID={`${testID}-load-failure`} />}
          <UserWorkPlaceForm
            ref={workplace}
            initialValues={initialValues}
            retailersBrands={getRetailersBrands(user)}
            required
            onLoading={setLoading}
            testID={testID}
          />
        </ScrollView>
        <SubmitButton onSubmit={save} testID={testID} />
        {(stage === 'loading' || isLoading || updateLoading) && <LoadingOverlay testID={testID} />}
      </FormProvider>
    </ConfirmModal>
  );
}

type SubmitProps = { onSubmit: (values: WorkPlaceFormValues) => Promise<void>; testID: string };

/** Saves the form around it once something in it has changed. */
export function SubmitButton({ onSubmit, testID }: SubmitProps) {
  const { f } = useTranslations();
  const { handleSubmit } = useFormContext<WorkPlaceFormValues>();
  const { isDirty, errors } = useFormState<WorkPlaceFormValues>();
  const submit = useSingleCall(handleSubmit(onSubmit));
  return (
    <View>
      {errors.root?.message ? (
        <Text type="body-small" color="utilityError1" testID={`${testID}-error`}>
          {errors.root.message}
        </Text>
      ) : null}
      <ButtonAE
        label={f('actions.save')}
        analyticsID="job-save"
        analyticsParams={{ sourceNameKey: 'actions.save' }}
        disabled={!isDirty}
        onPress={() => void submit()}
        style={look?.button}
        testID={`${testID}-save`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginHorizontal: screenSized({ tablet: 56, default: 24 }), maxHeight: '90%' },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
