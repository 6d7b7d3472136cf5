import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { LoginDocument } from '@/platform/api/operations';
import { storeAuth, type TokenPayload } from '@/platform/auth/session';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { within } from '@/platform/utils/within';

export type LoginCredentials = {
  /** A mail address or an employee id, as typed */
  email: string;
  password: string;
  /** Others use the device too: nothing of the session may stay on it. */
  publicDevice: boolean;
};

/** The backend knows the user and turned the credentials down. */
export class LoginRefused extends Error {}

const TRANSLATIONS_PATIENCE = 10_000;

/** A fault of the backend says nothing about the password. */
const isRefusal = (error: unknown): boolean =>
  (CombinedGraphQLErrors.is(error) || ServerError.is(error)) && !/^(5|429|INTERNAL)/.test(getErrorCode(error) ?? '');

/** Signs in and makes the answer the app's session, in the user's language. */
export function useLoginRequest(): (credentials: LoginCredentials) => Promise<void> {
  const client = useApolloClient();
  const { data: locale, fetch: loadLanguage } = useLocaleStore();

  return async ({ email, password, publicDevice }) => {
    const credentials = { username: email, password };
    const { data } = await client
      .mutate({ mutation: LoginDocument, variables: { credentials }, fetchPolicy: 'no-cache' })
      .catch((error: unknown) => {
        throw isRefusal(error) ? new LoginRefused() : error;
      });
    if (!data?.login?.access_token) throw new Error('No access tokens in responce');
    await storeAuth(client, data.login as TokenPayload, publicDevice);

    const language = sessionStorage.getItem('language');
    if (language !== locale.lang) {
      await within(TRANSLATIONS_PATIENCE, loadLanguage(language)).catch((error: unknown) => console.warn('The texts come later', error));
    }
  };
}
