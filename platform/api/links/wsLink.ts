import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { type Client, createClient } from 'graphql-ws';
import type { ClientOptions } from '@/platform/api/client/options';
import { getEmptyTargeting, getTargeting } from '@/platform/api/targeting';
import { wait } from '@/platform/utils/loading';
import { getRetryPause } from '@/platform/utils/retryPause';

const PING_PAUSE = 30_000;
const PONG_PATIENCE = 20_000;

let socket: Client | undefined;
let lost: ReturnType<typeof setTimeout> | undefined;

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
    // Networks drop a connection that is silent for long, and tell nobody: without an answer, a new one takes its place.
    keepAlive: PING_PAUSE,
    on: {
      ping: (isReceived) => {
        if (!isReceived) lost = setTimeout(closeWebSocket, PONG_PATIENCE);
      },
      pong: () => clearTimeout(lost),
      closed: () => clearTimeout(lost),
    },
  });
  return new GraphQLWsLink(socket);
}

/** A connection keeps the token and audience that it was opened with, so it ends with the session that opened it. */
export const closeWebSocket = (): void => socket?.terminate();
