import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import type { TextStorage } from './options';

const CACHE_KEY = 'graphql-cache';
const CLIENT_ONLY_KEY = 'graphql-client-only';

/** Removes what an earlier installation left behind, even what it had not sent: nobody can say whose it is. */
export function discardPersistedCache(storage: TextStorage): void {
  storage.removeItem(CACHE_KEY);
  storage.removeItem(CLIENT_ONLY_KEY);
}

/** Milliseconds that writes are gathered before the whole cache is stored */
const GATHERING_TIME = 1000;

// What the user did offline and the backend has not heard of: bookmark toggles and learning records, per e-mail. The
// backend has a list of bookmarks as well, which knows no e-mail.
const unsentFields = /^(bookmarks|progress)\(\{"email":/;
const isClientOnly = (name: string) => name === 'recentlySearched' || unsentFields.test(name);

type RootFields = Record<string, unknown>;

async function read<Content extends object>(storage: TextStorage, key: string): Promise<Content> {
  try {
    return JSON.parse((await storage.getItem(key)) || '{}') as Content;
  } catch (error) {
    console.error('What was stored cannot be read', key, error instanceof Error ? error.name : error);
    return {} as Content;
  }
}

/**
 * The client's cache with a copy on the device. The whole cache is stored in batches, off the way of a press. The few
 * entries that exist nowhere else are stored apart and at once, so that not even a sudden end loses them.
 */
export class PersistedCache extends InMemoryCache {
  private storage?: TextStorage;
  private timer?: ReturnType<typeof setTimeout>;
  private storedClientOnly = '{}';
  private shouldPersist: () => boolean = () => true;

  /** Restores what is stored, as far as it can be read, and from then on keeps it up to date. */
  async attach(storage: TextStorage, shouldPersist: () => boolean): Promise<void> {
    // Each on its own: a damaged cache must not take the user's work with it.
    const [cache, clientOnly] = await Promise.all([
      read<NormalizedCacheObject>(storage, CACHE_KEY),
      read<RootFields>(storage, CLIENT_ONLY_KEY),
    ]);
    this.restore(cache);
    this.writeRootFields(clientOnly);
    this.storedClientOnly = JSON.stringify(this.clientOnlyFields());
    this.storage = storage;
    this.shouldPersist = shouldPersist;
  }

  /** Stores what is still being gathered: when the app leaves the screen, its process may end without notice. */
  flush(): void {
    if (this.timer === undefined) return;
    clearTimeout(this.timer);
    this.timer = undefined;
    this.storage?.setItem(CACHE_KEY, JSON.stringify(this.extract()));
  }

  /** Empties the cache, here and on the device. What the user did offline stays until the backend has it. */
  override async reset(options?: { discardWatches?: boolean }): Promise<void> {
    // A shared device keeps nothing of its session, but what others left on it before.
    const clientOnly = this.shouldPersist() ? this.clientOnlyFields() : (JSON.parse(this.storedClientOnly) as RootFields);
    const unsent = Object.fromEntries(Object.entries(clientOnly).filter(([name]) => unsentFields.test(name)));
    await super.reset(options);
    clearTimeout(this.timer);
    this.timer = undefined;
    this.storage?.removeItem(CACHE_KEY);
    this.writeRootFields(unsent);
    this.storeClientOnly();
  }

  protected override broadcastWatches(options?: Parameters<InMemoryCache['performTransaction']>[1] & object): void {
    super.broadcastWatches(options as never);
    if (!this.storage || !this.shouldPersist()) return;
    this.storeClientOnly();
    this.timer ??= setTimeout(() => this.flush(), GATHERING_TIME);
  }

  private storeClientOnly(): void {
    const text = JSON.stringify(this.clientOnlyFields());
    if (text === this.storedClientOnly) return;
    this.storedClientOnly = text;
    this.storage?.setItem(CLIENT_ONLY_KEY, text);
  }

  private clientOnlyFields(): RootFields {
    const root = (this.extract().ROOT_QUERY ?? {}) as RootFields;
    return Object.fromEntries(Object.entries(root).filter(([name]) => isClientOnly(name)));
  }

  private writeRootFields(fields: RootFields): void {
    if (Object.keys(fields).length === 0) return;
    const content = this.extract();
    const root = { __typename: 'Query', ...content.ROOT_QUERY, ...fields };
    this.restore({ ...content, ROOT_QUERY: root } as NormalizedCacheObject);
  }
}
