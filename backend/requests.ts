import { readForm } from './form.ts';

export type LoggedRequest = {
  at: string;
  /** SUBSCRIBE for what comes over the socket. */
  method: string;
  path: string;
  query: string;
  headers: Record<string, string>;
  /** GraphQL operation name and variables, or the body of another request. */
  operation?: string;
  variables?: Record<string, unknown>;
  body?: unknown;
  status?: number;
};

export async function describe(request: Request, url: URL): Promise<LoggedRequest> {
  const logged: LoggedRequest = {
    at: new Date().toISOString(),
    method: request.method,
    path: url.pathname,
    query: url.search,
    headers: Object.fromEntries(request.headers),
  };
  if (request.method === 'GET' || request.method === 'HEAD') return logged;
  if (request.headers.get('content-type')?.startsWith('multipart/')) return { ...logged, body: await formOf(request) };
  const text = await request.text();
  const body = parse(text);
  if (url.pathname !== '/graphql') return { ...logged, body };
  const { operationName, variables } = (body ?? {}) as { operationName?: string; variables?: Record<string, unknown> };
  return { ...logged, operation: operationName, variables };
}

/** The fields of a form, with a file told by its name, type and size. */
async function formOf(request: Request) {
  const fields = [...(await readForm(request))];
  return Object.fromEntries(
    fields.map(([name, value]) => [name, typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size }]),
  );
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
