import { json, type Route } from './routes.ts';

export type LoggedRequest = {
  at: string;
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

/** A fault that the next matching requests meet. `match` is an operation name or the beginning of a path; `*` is every request. */
export type Fault = { match: string; times?: number } & (
  | { kind: 'status'; status: number; body?: string }
  | { kind: 'graphqlError'; code: string; message?: string }
  | { kind: 'delay'; milliseconds: number }
  | { kind: 'drop' }
);

export class Control {
  requests: LoggedRequest[] = [];
  faults: Fault[] = [];

  /** The faults that this request meets; those with `times` are used up by it. */
  takeFaults(request: LoggedRequest): Fault[] {
    const met = this.faults.filter(
      ({ match }) => match === '*' || match === request.operation || (match.startsWith('/') && request.path.startsWith(match)),
    );
    for (const fault of met) if (fault.times !== undefined) fault.times -= 1;
    this.faults = this.faults.filter((fault) => fault.times === undefined || fault.times > 0);
    return met;
  }

  operations(name: string) {
    return this.requests.filter((request) => request.operation === name);
  }

  routes: Route[] = [
    { method: 'GET', path: '/control/requests', handle: () => json(this.requests) },
    { method: 'DELETE', path: '/control/requests', handle: () => json((this.requests = [])) },
    { method: 'GET', path: '/control/faults', handle: () => json(this.faults) },
    { method: 'PUT', path: '/control/faults', handle: async ({ request }) => json((this.faults = (await request.json()) as Fault[])) },
  ];
}
