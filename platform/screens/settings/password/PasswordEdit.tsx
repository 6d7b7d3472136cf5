/*
 * Changes the password through a form with the old, the new and the repeated one. On success the
 * new password is stored for later logins and the form closes; a refusal appears at a field, any
 * other failure on the form as a whole. A try without an answer is remembered, and saves after it
 * first sign in with the new password to learn whether it is already set. The login noted at the
 * start of a save is compared later, so that the result is not applied to somebody else's session.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { LoginDocument, useUpdateUserPasswordMutation } from '@/platform/api/operations';
import { replacePassword } from '@/platform/auth/credentials';
import { getFailureKey } from '@/platform/auth/failureKey';
import { isRefusal } from '@/platform/auth/isRefusal';
import { renewToken } from '@/platform/auth/renewal';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { FormikPasswordField } from '@/platform/components/form-fields/FormikPasswordField';
import { useErrorAnchors } from '@/platform/components/form-fields/useErrorAnchors';
import { EditForm } from '@/platform/screens/settings/frame/EditForm';
import { SettingsLoading } from '@/platform/screens/settings/frame/SettingsLoading';
import { PASSWORD_KEY } from '@/platform/screens/settings/settingsTabs';
import { checkLogin, getLogin } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import { passwordRules } from './passwordRules';

type PasswordValues = { oldPassword: string; newPassword: string; repeatPassword: string };

/**
 * The parts of a GraphQL error's extensions that are read here; all are optional, as an error may
 * come without them.
 */
type Extensions = { code?: unknown; exception?: { response?: { status?: number } }; data?: { message?: string } };

/** The backend's word against a password. It gives some of its reasons as a fault of its own. */
function findRefusal(error: unknown): (Extensions & { message: string }) | undefined {
  // A failure without a GraphQL answer, such as a broken connection, is no refusal; explain then
  // shows a general message.
  if (!CombinedGraphQLErrors.is(error)) return undefined;
  // Just the first error counts. The defaults cover an empty list as well as an error without
  // message or extensions.
  const [{ message = '', extensions = {} } = {}] = error.errors;
  const { data, ...others } = extensions as Extensions;
  // The message inside data wins over the error's own: "Failed" with data.message "This password
  // was used before" gives the latter. The code and exception stay in the result, because
  // isWrongPassword reads them.
  return isRefusal(error) || data?.message ? { ...others, message: data?.message ?? message } : undefined;
}

/**
 * The code is compared as text, so the number 422 and the string "422" both match.
 */
const isWrongPassword = ({ code, exception }: Extensions) => exception?.response?.status === 401 || String(code) === '422';

export function PasswordEdit({ onCancelEditMode, testID }: { onCancelEditMode: () => void; testID: string }) {
  const { f } = useTranslations();
  const client = useApolloClient();
  const [update, { loading }] = useUpdateUserPasswordMutation();
  const form = useForm<PasswordValues>({
    defaultValues: { oldPassword: '', newPassword: '', repeatPassword: '' },
    mode: 'onChange',
    resolver: formResolver<PasswordValues>(passwordRules(f)),
    shouldFocusError: false,
  });
  const onRef = useErrorAnchors(form);

  // For a wrong password the form's own translated text replaces the backend's message; other
  // refusals keep theirs.
  const explain = async (error: unknown) => {
    const refusal = findRefusal(error);
    if (!refusal) return form.setError('root', { message: f(await getFailureKey()) });
    form.setError('oldPassword', { message: isWrongPassword(refusal) ? f('pages.login.password.incorrect') : refusal.message });
  };

  // Nothing sets this back to false while the form is open, so after one missing answer all
  // further saves check first.
  const [isUnanswered, setUnanswered] = useState(false);
  /** Only signing in tells whether a try that got no answer has changed the password. */
  const isChanged = async (password: string) => {
    // Without a missing answer there is nothing to find out, and an ordinary save goes straight to
    // the update.
    if (!isUnanswered) return false;
    const credentials = { username: sessionStorage.getItem('email') ?? '', password };
    // With no-cache the answer, and the token in it, stays out of Apollo's cache.
    const signingIn = client.mutate({ mutation: LoginDocument, variables: { credentials }, fetchPolicy: 'no-cache' });
    // A login that fails for whatever reason counts as "not changed", and the save goes on to the
    // update.
    return signingIn.then(({ data }) => Boolean(data?.login?.access_token)).catch(() => false);
  };

  const change = async ({ oldPassword, newPassword }: PasswordValues) => {
    // Taken before the first await, since the user may log out or change during any of the waits
    // that follow.
    const login = getLogin();
    // By now the backend has the new password, so a failure to store it on the phone is logged and
    // the form closes all the same.
    const finish = async () => {
      // The fingerprint signs in with it from now on.
      if (login === getLogin())
        await replacePassword(newPassword).catch((failure: unknown) => console.warn('The phone keeps the old password', failure));
      onCancelEditMode();
    };
    // Has to come before the update: if the earlier try did go through, the old password in the
    // form no longer holds and sending it again would be refused.
    if (await isChanged(newPassword)) return finish();
    try {
      // Checks once more after the wait for isChanged. It stands inside the try, so what it throws
      // ends in the catch below and is explained on the form.
      checkLogin(login);
      const { data } = await update({ variables: { oldPassword, newPassword } });
      // Not awaited, and with its own catch: a failed renewal must not reach the catch below and
      // look like a failed change of the password.
      void renewToken(client, true).catch((failure: unknown) => console.warn('The token is not renewed after a new password', failure));
      const { status, field, message } = data?.updateUserPassword ?? {};
      if (status) return await finish();
      // The message goes to the new password if the answer names that field, and to the old one if
      // it names another or none.
      const name = field === 'newPassword' ? 'newPassword' : 'oldPassword';
      form.setError(name, { message: message ?? f('errors.default') });
    } catch (error) {
      // A refusal is an answer, so the password is known to be unchanged. Both checks are needed,
      // because findRefusal returns undefined for whatever is not a CombinedGraphQLErrors.
      if (!isRefusal(error) && !findRefusal(error)) setUnanswered(true);
      await explain(error);
    }
  };

  const field = { secureTextEntry: true, autoCapitalize: 'none', onRef, testID } as const;
  return (
    <FormProvider {...form}>
      <EditForm
        saveLabelKey="pages.settings.buttons.savePassword"
        onSave={form.handleSubmit(change)}
        onCancel={onCancelEditMode}
        testID={testID}
      >
        <View style={styles.fields}>
          <FormikInputField
            {...field}
            name="oldPassword"
            dependent="newPassword"
            autoComplete="current-password"
            label={f('pages.settings.tabs.password.currentPassword.label')}
          />
          <FormikPasswordField
            {...field}
            name="newPassword"
            autoComplete="new-password"
            label={f('pages.restorePassword.field.password')}
          />
          <FormikInputField
            {...field}
            name="repeatPassword"
            autoComplete="new-password"
            label={f('pages.settings.tabs.password.newPasswordConfirm.label')}
          />
        </View>
      </EditForm>
      <SettingsLoading hide={!loading} activeTab={PASSWORD_KEY} />
    </FormProvider>
  );
}

const styles = StyleSheet.create({ fields: { gap: 24 } });
