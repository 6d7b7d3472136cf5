import { type ApolloClient, ApolloLink, CombinedGraphQLErrors, type ErrorLike, ServerError } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { isMutationOperation } from '@apollo/client/utilities';
import { from, switchMap } from 'rxjs';
import type { ClientOptions } from '@/platform/api/client/options';
import type { OperationContext } from '@/platform/api/contexts';
import { untilInFront, wasAwaySince } from '@/platform/device/appFront';
import { withoutSecrets } from '@/platform/utils/withoutSecrets';

// Their refusal tells about the credentials just typed, not about an old token.
const signInOperations = new Set(['Login', 'UserVerification', 'GetUserInfo']);

/** Logs failures, and sends an operation once more: after a refused token with a new one, or when its connection died. */
export function errorLinkCreator({
  renewToken,
  getAccessTokenHeader,
  getLogin,
  client,
}: Pick<ClientOptions, 'renewToken' | 'getAccessTokenHeader' | 'getLogin'> & { client: ApolloClient }) {
  /** The refusal of another request may have brought a new token already. */
  const replaceToken = async (refused?: string) => {
    const current = await getAccessTokenHeader();
    if (!refused || !current || current === refused) await renewToken(client, true);
  };
  /** The token may have run out while the app was away. */
  const comeBack = async () => {
    await untilInFront();
    // Where that fails, so does the request, and tells why.
    if (await getAccessTokenHeader()) await renewToken(client, false).catch(() => undefined);
  };

  const noteTime = new ApolloLink((operation, forward) => {
    operation.setContext({ sentAt: Date.now() });
    return forward(operation);
  });
  const errorLink = new ErrorLink(({ error, operation, forward }) => {
    const graphQLErrors = CombinedGraphQLErrors.is(error) ? error.errors : undefined;
    // Without a connection, nothing is wrong with the app.
    const log = graphQLErrors || ServerError.is(error) ? console.error : console.warn;
    log('Request failed', {
      operationName: operation.operationName,
      variables: JSON.stringify(withoutSecrets(operation.variables)),
      graphQLErrors: JSON.stringify(graphQLErrors),
      networkError: graphQLErrors ? undefined : JSON.stringify({ name: error.name, message: error.message }),
    });

    const isRefused = isTokenRefused(error);
    const { ignoreRenewal, login, headers, sentAt = 0 } = operation.getContext() as OperationContext;
    // After a spell in the background any error may come from a connection that died meanwhile. What changes data is sent
    // again only when the backend certainly did not take it.
    const wasAway = wasAwaySince(sentAt) && !isMutationOperation(operation.query);
    const isOver = () => login !== getLogin();
    if (isOver() || ignoreRenewal || signInOperations.has(operation.operationName ?? '') || !(isRefused || wasAway)) return;

    return from(isRefused ? replaceToken(headers?.Authorization) : comeBack()).pipe(
      switchMap(() => {
        if (isOver()) throw error;
        return forward(operation);
      }),
    );
  });
  return noteTime.concat(errorLink);
}

export function isTokenRefused(error: ErrorLike): boolean {
  if (CombinedGraphQLErrors.is(error)) return error.errors[0]?.extensions?.code === '401';
  return ServerError.is(error) && error.statusCode === 401;
}
