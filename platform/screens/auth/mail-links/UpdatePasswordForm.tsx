/*
 * Collects a new password twice, validates it and passes it on with the link that came from the
 * mail. The form state holds the two passwords, while useResetPassword does the sending, the
 * sign-in after it and the leaving of the page. Its loading goes up to the page, and its failure
 * is a translation key shown above the button. After such a failure the form keeps its values, so
 * the same link can be tried again.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import type { ResetUserPasswordMutationVariables } from '@/platform/api/operations';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { CheckboxItem } from '@/platform/components/elementary/CheckboxItem';
import { Text } from '@/platform/components/elementary/Text';
import { FormFailure } from '@/platform/components/form-fields/FormFailure';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { FormikPasswordField } from '@/platform/components/form-fields/FormikPasswordField';
import { SendOnEnter } from '@/platform/components/form-fields/SendOnEnter';
import { useErrorLanguage } from '@/platform/components/form-fields/useErrorLanguage';
import { usePageLoading } from '@/platform/components/page/PageLoadingContext';
import { platformConfigStore } from '@/platform/config/store';
import { getUserValidation } from '@/platform/profile/userValidation';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import { useSingleCall } from '@/platform/utils/useSingleCall';
import { useResetPassword } from './useResetPassword';

/**
 * These brand values are read once at import, so the configuration has to be in the store before
 * this module loads.
 */
const { repeatPasswordLabel } = platformConfigStore.platformConstants['update-password'];
const { titleFontType } = platformConfigStore.platformFonts['update-password'];
const look = platformConfigStore.platformStyles['update-password'];

/**
 * Shared by both fields, so that they are masked alike and password managers offer to create a
 * password instead of filling in the stored one.
 */
const secret = { secureTextEntry: true, autoComplete: 'new-password', textContentType: 'newPassword' } as const;

/**
 * The link's type omits the password because it is known only at submit, where the two are merged
 * into the mutation's variables.
 */
export function UpdatePasswordForm({ link }: { link: Omit<ResetUserPasswordMutationVariables, 'password'> }) {
  const { f } = useTranslations();
  const { resetPassword, loading, failure } = useResetPassword();
  // Kept outside the form because it needs no validation and is no part of the mutation; it
  // matters only to the login that follows.
  const [publicDevice, setPublicDevice] = useState(false);
  // Built anew on each render, so the resolver below works with rules made from the current f.
  const rules = getUserValidation(f);
  // Mode 'all' validates on blur and on change, so errors can appear before the first submit.
  const form = useForm({
    defaultValues: { password: '', repeatPassword: '' },
    mode: 'all',
    resolver: formResolver<{ password: string; repeatPassword: string }>({
      password: rules.newPassword,
      repeatPassword: rules.repeatPassword('password', 'pages.restorePassword.field.repeatPassword.errors.required'),
    }),
  });
  useErrorLanguage(form);
  // The Enter key and the button share this one wrapped function, so a call from either counts for
  // both. handleSubmit runs the callback only when the resolver finds no errors, and
  // repeatPassword is dropped there, since it serves the comparison alone.
  const submit = useSingleCall(form.handleSubmit(({ password }) => resetPassword({ ...link, password }, publicDevice)));
  usePageLoading(loading);

  return (
    <FormProvider {...form}>
      <Text
        type={titleFontType}
        color="primaryBlack"
        accessibilityRole="header"
        style={[styles.title, look.titleStyle]}
        testID="update-password-title"
      >
        {f('pages.restorePassword.title')}
      </Text>
      <SendOnEnter onSend={() => void submit()}>
        <FormikPasswordField {...secret} name="password" label={f('pages.restorePassword.field.password')} testID="update-password" />
        <FormikInputField
          {...secret}
          name="repeatPassword"
          label={f(repeatPasswordLabel)}
          styleWrapper={[styles.repeat, look.fieldStyle]}
          testID="update-password"
        />
        <CheckboxItem
          label={f('pages.login.password.publicDevice')}
          isChecked={publicDevice}
          isCountable={false}
          onPress={() => setPublicDevice(!publicDevice)}
          style={styles.publicDevice}
          testID="update-password-public_device"
        />
      </SendOnEnter>
      <FormFailure message={failure && f(failure)} style={styles.failure} testID="update-password-error" />
      <ButtonAE
        analyticsID="restore-submit"
        label={f('pages.restorePassword.button.submit')}
        onPress={() => void submit()}
        style={[styles.submit, look.submitStyle]}
        testID="update-password-submit"
      />
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 32, textAlign: 'center' },
  repeat: { marginTop: 16 },
  publicDevice: { marginTop: 24, alignSelf: 'flex-start' },
  failure: { marginTop: 16 },
  submit: { marginBottom: 32, alignSelf: 'center' },
});
