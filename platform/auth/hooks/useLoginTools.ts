/*
 * Takes typed credentials through steps that can each end the login: looking up the user, checking
 * status and access, the login request, the question for the terms, and the move to the next
 * screen. signIn answers with a text key to show or with null, and login turns that answer, or
 * whatever was thrown, into the error state. Callers therefore read loading and error instead of
 * catching.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { UserStatus } from '@/platform/api/generated/schema';
import { CurrentUserDocument } from '@/platform/api/operations';
import { clearCredentials, storeCredentials } from '@/platform/auth/credentials';
import { getFailureKey } from '@/platform/auth/failureKey';
import { getUserInfo } from '@/platform/auth/userInfo';
import { platformConfigStore } from '@/platform/config/store';
import { clearAllSecureData } from '@/platform/storage/secureStorage';
import { type LoginCredentials, LoginRefused, useLoginRequest } from './useLoginRequest';
import { useNavigationAfterLogin } from './useNavigationAfterLogin';
import { useUserVerification } from './useUserVerification';

/**
 * Read once when the module loads, so the platform constants must be in the store before the first
 * import.
 */
const { checkTcPp } = platformConfigStore.platformConstants['login-password'];

/** The whole login by password. It ends in another screen, in an error to show, or in the question for the terms. */
export function useLoginTools() {
  const client = useApolloClient();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState('');
  const [showTcPopUp, setShowTcPopUp] = useState(false);
  const requestLogin = useLoginRequest();
  const verify = useUserVerification();
  const navigateAfterLogin = useNavigationAfterLogin();

  const areTermsAccepted = async (): Promise<boolean> => {
    const { data } = await client.query({ query: CurrentUserDocument, fetchPolicy: 'network-only' });
    // Undefined means the question was not answered and ends in an error, while null or false
    // counts as not accepted and opens the popup.
    if (data?.currentUser?.accept === undefined) throw new Error('The backend does not tell whether the terms are accepted');
    return data.currentUser.accept === true;
  };

  const signIn = async (credentials: LoginCredentials): Promise<string | null> => {
    const { email, password, publicDevice } = credentials;
    const user = await getUserInfo(client, platformConfigStore.applicationType.monobrandKey, email);
    if (!user) return getFailureKey();
    // Whoever is not registered leaves the password login here, and the result of the verification
    // becomes the result of signIn.
    if (user.status !== UserStatus.Registered) return verify(email, password, Boolean(user.internal), user.status);
    if (!user.hasAccess) return 'forms.user.fields.email.errors.userDontHavePermission';

    await requestLogin(credentials);
    if (checkTcPp && !(await areTermsAccepted())) {
      setShowTcPopUp(true);
      // Until the terms are accepted, a restart must not find a session.
      await clearAllSecureData();
      return null;
    }
    // The session is open by now, so a failing keychain is logged and does not undo the login. On
    // a public device the stored login is dropped, whoever it belonged to.
    await (publicDevice ? clearCredentials() : storeCredentials(email, password)).catch((failure: unknown) =>
      console.warn('The login by fingerprint is not prepared', failure),
    );
    await navigateAfterLogin(password);
    return null;
  };

  const login = async (credentials: LoginCredentials): Promise<void> => {
    setLoading(true);
    setError('');
    try {
      setError((await signIn(credentials)) ?? '');
    } catch (failure) {
      console.warn('The login failed', failure);
      // Only a refusal of the credentials blames the password. Anything else, such as a broken
      // connection, gets the general key or the one for missing internet.
      setError(failure instanceof LoginRefused ? 'pages.login.password.incorrect' : await getFailureKey());
    }
    setLoading(false);
  };

  return { login, loading, error, showTcPopUp };
}
