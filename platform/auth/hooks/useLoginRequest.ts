import { useApolloClient } from '@apollo/client/react';
import { LoginDocument } from '@/platform/api/operations';
import { isRefusal } from '@/platform/auth/isRefusal';
import { storeAuth, type TokenPayload } from '@/platform/auth/session';

export type LoginCredentials = {
  /** Mail address or employee id, as typed */
  email: string;
  password: string;
  /** Whether others use the device too: then nothing of the session may stay on it */
  publicDevice: boolean;
};

/** The backend knows the user and turned the credentials down. */
export class LoginRefused extends Error {}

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
