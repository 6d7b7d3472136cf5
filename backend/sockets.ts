/*
 * Runs GraphQL operations over WebSockets, with the schema that HTTP requests use. It opens no
 * port: the server passes on connections that ask for an upgrade. Each subscription is logged with
 * `control` and meets the faults set there, and its user comes from a token.
 */
import { GraphQLError } from 'graphql';
import { useServer } from 'graphql-ws/use/ws';
import { WebSocketServer } from 'ws';
import { contextFor } from './context.ts';
import type { Control } from './control.ts';
import { schema } from './schema.ts';
import type { State } from './state.ts';

/** A token among the variables goes before the one with which the connection was opened. */
function authorizationOf(variables: Record<string, unknown> | null | undefined, connection: Record<string, unknown> | undefined) {
  // Once the variables have `userParams`, the connection's parameters are not consulted, even if
  // no token is in there.
  const { authToken } = (variables?.userParams ?? connection ?? {}) as { authToken?: unknown };
  return typeof authToken === 'string' ? authToken : undefined;
}

/** Live messages, by the GraphQL protocol for WebSockets. */
export function createSockets(state: State, control: Control) {
  const sockets = new WebSocketServer({ noServer: true });
  useServer(
    {
      schema,
      context: ({ connectionParams }, _, { variables }) => contextFor(state, authorizationOf(variables, connectionParams)),
      onSubscribe: ({ connectionParams, extra }, _, { operationName, variables }) => {
        // Shaped like a logged HTTP request, so that `takeFaults` can treat both alike; the
        // connection's parameters take the place of a body.
        const asked = {
          at: new Date().toISOString(),
          method: 'SUBSCRIBE',
          path: '/graphql',
          query: '',
          headers: {},
          body: connectionParams,
        };
        const logged = { ...asked, operation: operationName ?? undefined, variables: variables ?? undefined };
        control.requests.push(logged);
        // Only these two kinds take effect here. Returned errors refuse the subscription, while
        // undefined lets it proceed.
        for (const fault of control.takeFaults(logged)) {
          if (fault.kind === 'drop') extra.socket.terminate();
          if (fault.kind === 'graphqlError') return [new GraphQLError(fault.message ?? fault.code, { extensions: { code: fault.code } })];
        }
        return undefined;
      },
    },
    sockets,
  );
  return sockets;
}
