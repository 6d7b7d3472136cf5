import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { type Client, createClient } from 'graphql-ws';
import type { ClientOptions } from '@/platform/api/client/options';
import { getEmptyTargeting, getTargeting } from '@/platform/api/targeting';
import { wait } from '@/platform/utils/loading';
import { getRetryPause } from '@/platform/utils/retryPause';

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
    retryWait: async (retries) => void (await wait(getRetryPause(retries + 1))),
    // Networks drop a connection that is silent for long, and tell nobody.
    keepAlive: 30_000,
  });
  return new GraphQLWsLink(socket);
}

/** A connection keeps the token and audience that it was opened with, so it ends with the session that opened it. */
export const closeWebSocket = (): void => socket?.terminate();
