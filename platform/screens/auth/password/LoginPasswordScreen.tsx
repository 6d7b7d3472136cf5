/*
 * Asks for the password that belongs to the email in the route and signs in with both. submit
 * hands the credentials to login from useLoginTools, whose error shows at the field and whose
 * showTcPopUp brings up the terms dialog. Accepting there runs confirm, which sends the acceptance
 * and calls the same login again, so the password has to stay in state until then. isBusy joins
 * both kinds of waiting and holds back a new submit, the refocusing and the hardware back button.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useLoginTools } from '@/platform/auth/hooks/useLoginTools';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { CheckboxItem } from '@/platform/components/elementary/CheckboxItem';
import { Input } from '@/platform/components/elementary/Input';
import { SendOnEnter } from '@/platform/components/form-fields/SendOnEnter';
import { LangHelpSection } from '@/platform/components/language/LangHelpSection';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { LoginBackButton } from '@/platform/screens/auth/card/LoginBackButton';
import { LoginForm } from '@/platform/screens/auth/card/LoginForm';
import { LoginPage } from '@/platform/screens/auth/card/LoginPage';
import { ProviderLink } from '@/platform/screens/auth/card/ProviderLink';
import { DismissKeyboardHOC } from '@/platform/shell/wrappers/DismissKeyboardHOC';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { useHardwareBack } from '@/platform/utils/useHardwareBack';
import { ConfirmTermsAndPrivacy } from './ConfirmTermsAndPrivacy';
import { useConfirmTermsAndPrivacy } from './useConfirmTermsAndPrivacy';
import { useForgotPassword } from './useForgotPassword';

/**
 * The look and the options of the brand are read once at import, so later changes in the store
 * don't reach this page.
 */
const { showForgotPassword } = platformConfigStore.platformConstants.login;
const { passwordBtn, 'public-device-checkbox': checkbox, 'login-form': card } = platformConfigStore.platformStyles.login;
const forgotFont = platformConfigStore.platformFonts['login-password']['forgot-password'];

/** The second step of signing in, for builds that put the keyboard away by themselves */
export function LoginPasswordPage() {
  const { isSso, email } = useRoute<RouteProp<AllRoutes, typeof routes.LOGIN_PASSWORD>>().params;
  const { f, translateIfPossible } = useTranslations();
  const { login, loading, error, showTcPopUp } = useLoginTools();
  const { confirm, loading: isConfirming } = useConfirmTermsAndPrivacy(login);
  const [password, setPassword] = useState('');
  const [publicDevice, setPublicDevice] = useState(false);
  // The checkbox's current value goes along, because a provider page is opened differently on a
  // public device.
  const { forgotPassword, availableLinks } = useForgotPassword(isSso, email, publicDevice);
  // An error tells about the password that was sent, not about the one being typed.
  const [isEdited, setEdited] = useState(false);

  // Rebuilt on each render, so the submit and the terms dialog both send what the field and the
  // checkbox hold now.
  const credentials = { email, password, publicDevice };
  // The second flag covers the time in which the acceptance is being sent and the repeated login
  // hasn't started yet.
  const isBusy = loading || isConfirming;
  const field = useRef<TextInputInstance>(null);
  // Whoever is refused can type again at once, as on the step before.
  useEffect(() => {
    // With isBusy among the dependencies, the effect runs again when a try ends, even if it brings
    // the same error as the one before and error itself doesn't change.
    if (error && !isBusy) field.current?.focus();
  }, [error, isBusy]);
  // A login that somebody left would still be answered, and take over the session of whoever signs in next.
  useHardwareBack(!isBusy, () => undefined);
  const submit = () => {
    // The keyboard's go key, SendOnEnter and the button all end here, and the button is disabled
    // only for an empty password. This line is what keeps a second login from starting beside the
    // first.
    if (isBusy) return;
    // Lets the field show errors again. If isEdited stayed true after typing, a refusal of this
    // try would remain hidden.
    setEdited(false);
    void login(credentials);
  };

  return (
    <LoginPage routeName={routes.LOGIN_PASSWORD} loading={isBusy} testID="login-password">
      <LoginForm title={f('pages.login.password.title')} containerStyle={card.container} testID="login-password">
        <Input
          ref={field}
          label={f(isSso ? 'pages.login.password.field.password.userSSO' : 'pages.login.password.field.password')}
          value={password}
          onChangeText={(text) => {
            // Hides the last refusal from the first changed character on; the error itself stays
            // in useLoginTools until a later login replaces it.
            setEdited(true);
            setPassword(text);
          }}
          error={isEdited ? undefined : translateIfPossible(error)}
          secureTextEntry
          autoFocus
          autoComplete="current-password"
          textContentType="password"
          returnKeyType="go"
          onSubmitEditing={submit}
          rootStyle={styles.field}
          style={IS_ANDROID && styles.entry}
          testID="login-password-password"
        />
        <SendOnEnter onSend={submit}>
          <View style={[styles.checkbox, checkbox]}>
            <CheckboxItem
              label={f('pages.login.password.publicDevice')}
              isChecked={publicDevice}
              isCountable={false}
              onPress={() => setPublicDevice(!publicDevice)}
              testID="login-password-public_device"
            />
          </View>
        </SendOnEnter>
        <ButtonAE
          analyticsID="password-continue"
          label={f('actions.login')}
          disabled={!password}
          onPress={submit}
          style={[styles.button, passwordBtn]}
          testID="login-password-continue"
        />
        {showForgotPassword && (
          <ProviderLink
            label={f('pages.login.password.forgotPassword')}
            type={forgotFont}
            isAvailable={availableLinks}
            onPress={forgotPassword}
            style={styles.forgot}
            testID="login-password-guest-label"
          />
        )}
        <LangHelpSection testID="login-password" />
        <LoginBackButton />
      </LoginForm>
      {showTcPopUp && <ConfirmTermsAndPrivacy onConfirm={() => void confirm(credentials)} testID="login-password-tc-pp" />}
    </LoginPage>
  );
}

/**
 * The same page in a wrapper that puts the keyboard away, for builds that don't do so themselves.
 */
export const LoginPasswordScreen = DismissKeyboardHOC(LoginPasswordPage);

const styles = StyleSheet.create({
  field: { width: '100%' },
  entry: { minHeight: 38 },
  checkbox: { alignSelf: 'flex-start' },
  button: { marginTop: 24 },
  forgot: { marginTop: 16 },
});
