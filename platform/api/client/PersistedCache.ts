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

// What the user did offline and the backend has not heard of: bookmark toggles and learning records, per e-mail.
const unsentFields = /^(bookmarks|progress)\(/;
const clientOnlyFields = /^((bookmarks|progress)\(|recentlySearched$)/;

type RootFields = Record<string, unknown>;

/**
 * The client's cache with a copy on the device. The whole cache is stored in batches, off the way of a press. The few
 * entries that exist nowhere else are stored apart and at once, so that not even a sudden end loses them.
 */
export class PersistedCache extends InMemoryCache {
  private storage?: TextStorage;
  private timer?: ReturnType<typeof setTimeout>;
  private storedClientOnly = '{}';
  private shouldPersist: () => boolean = () => true;

  /** Restores the stored copy, or starts empty where there is none that can be read; from then on keeps it up to date. */
  async attach(storage: TextStorage, shouldPersist: () => boolean): Promise<void> {
    try {
      const [cache, clientOnly] = await Promise.all([storage.getItem(CACHE_KEY), storage.getItem(CLIENT_ONLY_KEY)]);
      if (cache) this.restore(JSON.parse(cache) as NormalizedCacheObject);
      if (clientOnly) this.writeRootFields(JSON.parse(clientOnly) as RootFields);
    } catch (error) {
      console.error('The stored cache cannot be read and is discarded', error instanceof Error ? error.name : error);
      this.restore({});
      storage.removeItem(CACHE_KEY);
    }
    this.storedClientOnly = JSON.stringify(this.rootFields(clientOnlyFields));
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
    const clientOnly = this.shouldPersist() ? this.rootFields(clientOnlyFields) : (JSON.parse(this.storedClientOnly) as RootFields);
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
    const text = JSON.stringify(this.rootFields(clientOnlyFields));
    if (text === this.storedClientOnly) return;
    this.storedClientOnly = text;
    this.storage?.setItem(CLIENT_ONLY_KEY, text);
  }

  private rootFields(names: RegExp): RootFields {
    const root = (this.extract().ROOT_QUERY ?? {}) as RootFields;
    return Object.fromEntries(Object.entries(root).filter(([name]) => names.test(name)));
  }

  private writeRootFields(fields: RootFields): void {
    if (Object.keys(fields).length === 0) return;
    const content = this.extract();
    const root = { __typename: 'Query', ...content.ROOT_QUERY, ...fields };
    this.restore({ ...content, ROOT_QUERY: root } as NormalizedCacheObject);
  }
}
