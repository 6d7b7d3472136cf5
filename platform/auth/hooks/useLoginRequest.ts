import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { LoginDocument } from '@/platform/api/operations';
import { storeAuth, type TokenPayload } from '@/platform/auth/session';
import { getErrorCode } from '@/platform/utils/getErrorCode';

export type LoginCredentials = {
  /** Mail address or employee id, as typed */
  email: string;
  password: string;
  /** Whether others use the device too: then nothing of the session may stay on it */
  publicDevice: boolean;
};

/** The backend knows the user and turned the credentials down. */
export class LoginRefused extends Error {}

/** A fault of the backend says nothing about the password. */
const isRefusal = (error: unknown): boolean =>
  (CombinedGraphQLErrors.is(error) || ServerError.is(error)) && !/^(5|429|INTERNAL)/.test(getErrorCode(error) ?? '');

/** Signs in and makes the answer the app's session. */
export function useLoginRequest(): (credentials: LoginCredentials) => Promise<void> {
  const client = useApolloClient();

  return async ({ email, password, publicDevice }) => {
    const credentials = { username: email, password };
    const { data } = await client
      .mutate({ mutation: LoginDocument, variables: { credentials }, fetchPolicy: 'no-cache' })
      .catch((error: unknown) => {
        throw isRefusal(error) ? new LoginRefused() : error;
      });
    if (!data?.login?.access_token) throw new Error('No access tokens in responce');
    await storeAuth(client, data.login as TokenPayload, publicDevice);
  };
}
