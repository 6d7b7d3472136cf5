import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { createServerAdapter } from '@whatwg-node/server';
import { type ExecutionResult, GraphQLError } from 'graphql';
import { createYoga } from 'graphql-yoga';
import { contextFor, type GraphQLContext } from './context.ts';
import { Control } from './control.ts';
import { serveFile } from './files.ts';
import { describe } from './requests.ts';
import { restRoutes } from './rest/index.ts';
import { findRoute, json } from './routes.ts';
import { schema } from './schema.ts';
import { createSockets } from './sockets.ts';
import { createState, type State } from './state.ts';

export type Backend = { url: string; state: State; control: Control; close: () => Promise<void> };

const anyOrigin = {
  'access-control-allow-origin': '*',
  // The star does not cover this one.
  'access-control-allow-headers': '*, authorization',
  'access-control-allow-methods': '*',
  'access-control-expose-headers': '*',
};

/** Bytes that a body may have: enough for any photo */
const LARGEST_BODY = 20_000_000;
const ownNames = ['localhost', '127.0.0.1'];

const isTooLarge = ({ headers }: IncomingMessage) =>
  Number(headers['content-length'] ?? (headers['transfer-encoding'] ? Infinity : 0)) > LARGEST_BODY;

/** Why a request is answered no further */
function refusalOf(url: URL): Response | undefined {
  // A foreign page can give its own name this machine's address, and would read what the app sent.
  if (url.pathname.startsWith('/control/') && !ownNames.includes(url.hostname)) return json({ error: 'foreign host' }, 403);
  return isPath(url.pathname) ? undefined : json({ message: 'This is no path' }, 400);
}

function isPath(text: string): boolean {
  try {
    return !decodeURIComponent(text).includes('\0');
  } catch {
    return false;
  }
}

type Part = Record<string, unknown>;

/** Places in a list are numbers, as a backend names them. */
const toPath = (text: string) => text.split('.').map((key) => (/^\d+$/.test(key) ? Number(key) : key));

/** The answer of a backend that could not load these parts */
function leaveOut(gaps: (string | number)[][], answer: ExecutionResult): ExecutionResult {
  for (const path of gaps) {
    const whole = path.slice(0, -1).reduce((part, name) => part?.[name] as Part | undefined, answer.data as Part | undefined);
    if (whole) whole[path.at(-1)!] = null;
  }
  const errors = gaps.map((path) => new GraphQLError('Failed', { path, extensions: { code: '500' } }));
  return { ...answer, errors: [...(answer.errors ?? []), ...errors] };
}

type Options = {
  port?: number;
  /** Folder of a built app, to be served too */
  appFolder?: string;
  /** What the backend calls itself where it stands behind another server */
  address?: string;
};

export async function startBackend({ port = 0, appFolder, address }: Options = {}): Promise<Backend> {
  const state = createState();
  const control = new Control(state);
  const yoga = createYoga<GraphQLContext>({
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
    const refusal = refusalOf(url);
    if (refusal) return refusal;
    const found = findRoute(routes, request.method, url.pathname);
    const handle = async () => found?.route.handle({ request, url, params: found.params, state });
    if (url.pathname.startsWith('/control/')) {
      return (await handle().catch((error: unknown) => json({ error: String(error) }, 400))) ?? json({ error: 'unknown control' }, 404);
    }

    const logged = await describe(request.clone(), url);
    const isContent = appFolder !== undefined && request.method === 'GET' && !found;
    if (!isContent) control.requests.push(logged);

    const faults = control.takeFaults(logged);
    const response =
      (await meetFaults()) ?? (url.pathname === '/graphql' ? await askGraphQL() : await handle()) ?? serveFile(request, url, appFolder);
    logged.status = response.status;
    return response;

    async function meetFaults() {
      for (const fault of faults) {
        if (fault.kind === 'delay') await setTimeout(fault.milliseconds, undefined, { ref: false });
        if (fault.kind === 'drop') drop();
        if (fault.kind === 'graphqlError') {
          return json({ data: null, errors: [{ message: fault.message ?? fault.code, extensions: { code: fault.code } }] });
        }
        if (fault.kind !== 'status') continue;
        const { status, body = '' } = fault;
        return typeof body === 'string' ? new Response(body || null, { status }) : json(body, status);
      }
      return undefined;
    }

    async function askGraphQL() {
      const answered = await yoga.fetch(request, contextFor(state, request.headers.get('authorization')));
      if (answered.status === 401) return json({ message: 'Unauthorized' }, 401);
      const gaps = faults.flatMap((fault) => (fault.kind === 'gap' ? [toPath(fault.path)] : []));
      return gaps.length > 0 ? json(leaveOut(gaps, (await answered.json()) as ExecutionResult)) : answered;
    }
  }

  const adapter = createServerAdapter<{ req: { socket: Socket } }>(async (request, { req }) => {
    // The host is whatever the request calls it.
    if (!URL.canParse(request.url)) return json({ message: 'This is no address' }, 400);
    const response = await answer(request, () => req.socket.destroy());
    const headers = new Headers(response.headers);
    // What the app sent holds tokens: no page that happens to be open in the same browser may read it.
    const isControl = new URL(request.url).pathname.startsWith('/control/');
    if (!isControl) for (const [name, value] of Object.entries(anyOrigin)) headers.set(name, value);
    return new Response(response.body, { status: response.status, headers });
  });

  const server = createServer((request, response) => {
    // The connection ends with the answer, for the body is not read.
    if (isTooLarge(request)) response.writeHead(413, { connection: 'close' }).end();
    else void adapter(request, response);
  });
  const sockets = createSockets(state, control);
  control.dropConnections = () => {
    for (const client of sockets.clients) client.terminate();
  };
  server.on('upgrade', (request, socket, head) => {
    if (request.url?.split('?')[0] !== '/graphql') return void socket.destroy();
    sockets.handleUpgrade(request, socket, head, (client) => sockets.emit('connection', client, request));
  });
  // Sample users and faults are for this machine only.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, '127.0.0.1', resolve));
  state.address = address ?? `http://localhost:${(server.address() as AddressInfo).port}`;

  return {
    url: state.address,
    state,
    control,
    close: async () => {
      control.dropConnections();
      sockets.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
