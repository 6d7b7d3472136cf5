import { accountOf, type Account, members } from './people/accounts.ts';
import { everything } from './content/index.ts';
import { tell, type News } from './people/news.ts';
import type { LoggedRequest } from './requests.ts';
import { json, type Route } from './routes.ts';
import type { Settings } from './settings.ts';
import type { State } from './state.ts';

/** A fault that the next matching requests meet. `match` is an operation name or the beginning of a path; `*` is every request. */
export type Fault = { match: string; times?: number } & (
  | { kind: 'status'; status: number; /** A text goes out as it is, anything else as JSON. */ body?: unknown }
  | { kind: 'graphqlError'; code: string; message?: string }
  | { kind: 'gap'; /** Part of the answer that fails while the rest arrives, as `currentUser.door` or `banners.items.0` */ path: string }
  | { kind: 'delay'; milliseconds: number }
  | { kind: 'drop' }
);

/** What a journey does behind the app's back: in the same process through these methods, from elsewhere through the routes. */
export class Control {
  requests: LoggedRequest[] = [];
  faults: Fault[] = [];
  /** Breaks all open sockets. */
  dropConnections: () => void = () => undefined;
  readonly #state: State;

  constructor(state: State) {
    this.#state = state;
  }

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

  /** A person by mail address, id, uuid or employee id. */
  account(key: string): Account {
    const found = accountOf(this.#state.people.accounts, key);
    if (!found) throw new RangeError(`Nobody is called ${key}`);
    return found;
  }

  /** Something happens to a person, who learns of it at once. */
  tell(key: string, news: News) {
    return tell(this.#state, this.account(key).user.id, news);
  }

  changeUser(key: string, { user, ...rest }: Partial<Omit<Account, 'user'>> & { user?: Partial<Account['user']> }) {
    const account = this.account(key);
    Object.assign(account.user, user);
    Object.assign(account, rest);
    if (!members([account]).length) this.#state.people.sessions.closeAll(account.user.id);
    return account;
  }

  /** Changes a piece of content, by its id, in lists and on its own page. */
  changeContent(id: string, fields: Record<string, unknown>) {
    const item = everything(this.#state.content).find(({ teaser }) => teaser.id === id);
    if (!item) throw new RangeError(`No content has the id ${id}`);
    Object.assign(item.teaser, fields);
    if ('details' in item) Object.assign(item.details as object, fields);
    return item.teaser;
  }

  routes: Route[] = [
    { method: 'GET', path: '/control/requests', handle: () => json(this.requests) },
    { method: 'DELETE', path: '/control/requests', handle: () => json((this.requests = [])) },
    { method: 'GET', path: '/control/faults', handle: () => json(this.faults) },
    {
      method: 'PUT',
      path: '/control/faults',
      handle: async ({ request }) => json((this.faults = [(await request.json()) as Fault | Fault[]].flat())),
    },
    { method: 'GET', path: '/control/letters', handle: ({ state }) => json(state.people.letters) },
    {
      method: 'PATCH',
      path: '/control/settings',
      handle: async ({ request, state: { settings } }) => {
        const { brand, ...rest } = (await request.json()) as Partial<Settings>;
        Object.assign(settings.brand, brand);
        return json(Object.assign(settings, rest));
      },
    },
    {
      method: 'PATCH',
      path: '/control/users/:key',
      handle: async ({ request, params }) => json(this.changeUser(params.key!, await request.json()).user),
    },
    {
      method: 'PATCH',
      path: '/control/content/:id',
      handle: async ({ request, params }) => json(this.changeContent(params.id!, await request.json())),
    },
    {
      method: 'POST',
      path: '/control/news/:key',
      handle: async ({ request, params }) => json(this.tell(params.key!, (await request.json()) as News)),
    },
    { method: 'DELETE', path: '/control/connections', handle: () => json(this.dropConnections() ?? null) },
  ];
}
