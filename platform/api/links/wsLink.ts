import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { type Client, createClient } from 'graphql-ws';
import type { ClientOptions } from '../client/options';
import { getEmptyTargeting, getTargeting } from '../targeting';

let socket: Client | undefined;

export function wsLink({
  wsUrl,
  getLanguage,
  getAccessTokenHeader,
}: Pick<ClientOptions, 'wsUrl' | 'getLanguage' | 'getAccessTokenHeader'>) {
  socket = createClient({
    url: wsUrl,
    connectionParams: async () => ({
      authToken: await getAccessTokenHeader(),
      targeting: { ...getEmptyTargeting(), ...getTargeting() },
      language: getLanguage(),
    }),
    shouldRetry: () => true,
    retryAttempts: Number.POSITIVE_INFINITY,
  });
  return new GraphQLWsLink(socket);
}

/** A connection keeps the token and audience that it was opened with, so it ends with the session that opened it. */
export const closeWebSocket = (): void => socket?.terminate();
