import { useEffect } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { allRoutes } from '@/platform/constants/routes';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Input } from '@/platform/components/elementary/Input';
import { LangHelpSection } from '@/platform/components/language/LangHelpSection';
import { RtlRestartDialog } from '@/platform/components/language/RtlRestartDialog';
import { platformConfigStore } from '@/platform/config/store';
import { LoginForm } from '@/platform/screens/auth/card/LoginForm';
import { LoginPage } from '@/platform/screens/auth/card/LoginPage';
import { ProviderLink } from '@/platform/screens/auth/card/ProviderLink';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { loginRules } from './loginRules';
import { useLoginSubmit } from './useLoginSubmit';
import { useUnlockAccount } from './useUnlockAccount';

const { hideHelpButton, loginButtonLabel = 'actions.loginOrSignup', showUnlockAccount } = platformConfigStore.platformConstants.login;
const { loginBtn } = platformConfigStore.platformStyles.login;
const unlockFont = platformConfigStore.platformFonts.login['unlock-account'];

type Props = {
  /** Message on why people have to type: their session has ended, or the login by fingerprint has failed */
  reason: string;
  isBioLoading: boolean;
};

export function EmailForm({ reason, isBioLoading }: Props) {
  const { f } = useTranslations();
  const { onSubmit, loading, error, clearError } = useLoginSubmit();
  const { control, handleSubmit, setFocus } = useForm({
    defaultValues: { mail: '' },
    mode: 'onChange',
  });
  const isBusy = loading || isBioLoading;
  // Whoever is refused can type again at once.
  useEffect(() => {
    if (error && !isBusy) setFocus('mail');
  }, [error, isBusy, setFocus]);
  const submit = () => {
    if (!isBusy) void handleSubmit(({ mail }) => onSubmit(mail))();
  };

  return (
    <LoginPage routeName={allRoutes.LOGIN_EMAIL} loading={isBusy} testID="login">
      <LoginForm title={f('pages.login.email.title')} testID="login">
        <Controller
          control={control}
          name="mail"
          rules={loginRules}
          render={({ field, fieldState, formState }) => {
            const fieldError = fieldState.isTouched || formState.isSubmitted ? fieldState.error?.message : undefined;
            const message = error || fieldError || (fieldState.isDirty ? '' : reason);
            return (
              <>
                <Input
                  ref={field.ref}
                  label={f('pages.login.email.field.email')}
                  value={field.value}
                  onChangeText={(text) => {
                    clearError();
                    field.onChange(text.trim());
                  }}
                  onBlur={field.onBlur}
                  error={message && f(message)}
                  keyboardType="email-address"
                  autoComplete="username"
                  textContentType="username"
                  autoCapitalize="none"
                  autoCorrect={false}
                  returnKeyType="go"
                  onSubmitEditing={submit}
                  rootStyle={styles.field}
                  style={IS_ANDROID && styles.entry}
                  testID="login-email"
                />
                <ButtonAE
                  analyticsID="login-continue"
                  label={f(loginButtonLabel)}
                  disabled={!field.value}
                  onPress={submit}
                  style={[loginBtn, styles.button]}
                  testID="login-continue"
                />
              </>
            );
          }}
        />
        {showUnlockAccount && <UnlockLink />}
        <LangHelpSection hideHelp={hideHelpButton} testID="login" />
      </LoginForm>
      <RtlRestartDialog testID="login" />
    </LoginPage>
  );
}

function UnlockLink() {
  const { f } = useTranslations();
  const { unlockAccount, availableLinks } = useUnlockAccount();
  return (
    <ProviderLink
      label={f('pages.login.email.unlockAccount')}
      type={unlockFont}
      isAvailable={availableLinks}
      onPress={unlockAccount}
      style={styles.unlock}
      testID="login-guest-label"
    />
  );
}

const styles = StyleSheet.create({
  field: { width: '100%' },
  entry: { minHeight: 36 },
  button: { marginTop: 40, paddingHorizontal: 12 },
  unlock: { marginTop: 24 },
});
