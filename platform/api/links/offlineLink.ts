import { type ApolloClient, ApolloLink, CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { isQueryOperation } from '@apollo/client/utilities';
import { catchError } from 'rxjs';
import type { ClientOptions } from '@/platform/api/client/options';
import type { OperationContext } from '@/platform/api/contexts';
import { addConnectivityListener, getConnectivity } from '@/platform/device/connectivity';

/** Without internet, what was loaded before answers a query again. Once the internet is back, pages that show it load anew. */
export function offlineLink({ client, getOwner }: Pick<ClientOptions, 'getOwner'> & { client: ApolloClient }): ApolloLink {
  const outdated = new Set<string | undefined>();
  addConnectivityListener(({ isInternetReachable }) => {
    if (!isInternetReachable || outdated.size === 0) return;
    const names = new Set(outdated);
    outdated.clear();
    client
      .refetchQueries({ include: 'active', onQueryUpdated: ({ queryName }) => names.has(queryName) })
      .catch((error: unknown) => console.warn('Pages stay as they were without internet', error));
  });

  return new ApolloLink((operation, forward) => {
    const { query, variables, operationName } = operation;
    if (!isQueryOperation(query)) return forward(operation);
    return forward(operation).pipe(
      catchError(async (error: unknown) => {
        // During a login, the cache may still hold what the last user saw.
        const { owner } = operation.getContext() as OperationContext;
        if (!owner || owner !== getOwner()) throw error;
        const isAnswer = CombinedGraphQLErrors.is(error) || ServerError.is(error);
        if (isAnswer || (await getConnectivity()).isInternetReachable) throw error;
        const data = client.readQuery<Record<string, unknown>>({ query, variables });
        outdated.add(operationName);
        if (!data) throw error;
        return { data };
      }),
    );
  });
}
