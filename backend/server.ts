import { readdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { createServerAdapter } from '@whatwg-node/server';
import { useServer } from 'graphql-ws/use/ws';
import { createSchema, createYoga } from 'graphql-yoga';
import { WebSocketServer } from 'ws';
import type { GraphQLContext } from './context.ts';
import { Control, type LoggedRequest } from './control.ts';
import { serveFile } from './files.ts';
import { resolvers } from './resolvers/index.ts';
import { restRoutes } from './rest/index.ts';
import { findRoute, json } from './routes.ts';
import { createState, type State } from './state.ts';

export type Backend = { url: string; state: State; control: Control; close: () => Promise<void> };

const schemaFolder = new URL('./schema/', import.meta.url);
const typeDefs = readdirSync(schemaFolder).map((name) => readFileSync(new URL(name, schemaFolder), 'utf8'));
const anyOrigin = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*',
  'access-control-allow-methods': '*',
  'access-control-expose-headers': '*',
};

export async function startBackend({ port = 0, appFolder }: { port?: number; appFolder?: string } = {}): Promise<Backend> {
  const state = createState();
  const control = new Control();
  const schema = createSchema<GraphQLContext>({ typeDefs, resolvers });
  const yoga = createYoga<{ state: State }>({
    schema,
    graphqlEndpoint: '/graphql',
    landingPage: false,
    logging: false,
    maskedErrors: false,
    cors: false,
  });
  const routes = [...restRoutes, ...control.routes];

  async function answer(request: Request, drop: () => void): Promise<Response> {
    const url = new URL(request.url);
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    if (url.pathname.startsWith('/control/')) {
      const found = findRoute(routes, request.method, url.pathname);
      return found ? found.route.handle({ request, url, params: found.params, state }) : json({ error: 'unknown control' }, 404);
    }

    const logged = await describe(request.clone(), url);
    const isContent = appFolder !== undefined && request.method === 'GET' && !findRoute(routes, 'GET', url.pathname);
    if (!isContent) control.requests.push(logged);

    for (const fault of control.takeFaults(logged)) {
      if (fault.kind === 'delay') await new Promise((resolve) => setTimeout(resolve, fault.milliseconds));
      if (fault.kind === 'drop') drop();
      if (fault.kind === 'status') return finish(new Response(fault.body ?? '', { status: fault.status }));
      if (fault.kind === 'graphqlError') {
        return finish(json({ data: null, errors: [{ message: fault.message ?? fault.code, extensions: { code: fault.code } }] }));
      }
    }

    if (url.pathname === '/graphql') return finish(await yoga.fetch(request, { state }));
    const found = findRoute(routes, request.method, url.pathname);
    if (found) return finish(await found.route.handle({ request, url, params: found.params, state }));
    return finish(serveFile(request, url, appFolder));

    function finish(response: Response) {
      logged.status = response.status;
      return response;
    }
  }

  const adapter = createServerAdapter<{ req: { socket: Socket } }>(async (request, { req }) => {
    const response = await answer(request, () => req.socket.destroy());
    const headers = new Headers(response.headers);
    for (const [name, value] of Object.entries(anyOrigin)) headers.set(name, value);
    return new Response(response.body, { status: response.status, headers });
  });

  const server = createServer(adapter);
  const sockets = new WebSocketServer({ server, path: '/graphql' });
  useServer({ schema, context: () => ({ state }) }, sockets);
  // Sample users and faults are for this machine only.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, '127.0.0.1', resolve));
  state.address = `http://localhost:${(server.address() as AddressInfo).port}`;

  return {
    url: state.address,
    state,
    control,
    close: async () => {
      for (const client of sockets.clients) client.terminate();
      sockets.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

async function describe(request: Request, url: URL): Promise<LoggedRequest> {
  const logged: LoggedRequest = {
    at: new Date().toISOString(),
    method: request.method,
    path: url.pathname,
    query: url.search,
    headers: Object.fromEntries(request.headers),
  };
  if (request.method === 'GET' || request.method === 'HEAD') return logged;
  const text = await request.text();
  const isJson = request.headers.get('content-type')?.includes('json');
  const body: unknown = isJson && text ? parse(text) : text;
  if (url.pathname !== '/graphql') return { ...logged, body };
  const { operationName, variables } = (body ?? {}) as { operationName?: string; variables?: Record<string, unknown> };
  return { ...logged, operation: operationName, variables };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
