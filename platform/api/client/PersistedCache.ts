import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { takeOverUnsentWork } from '@/platform/storage/earlierUnsentWork';
import type { TextStorage } from './options';

const CACHE_KEY = 'graphql-cache';
const CLIENT_ONLY_KEY = 'graphql-client-only';

export const discardPersistedCache = (storage: TextStorage): void => storage.removeItem(CACHE_KEY);

/** What an earlier installation had not sent goes too: nobody can say whose it is. */
export function discardEarlierData(storage: TextStorage): void {
  discardPersistedCache(storage);
  storage.removeItem(CLIENT_ONLY_KEY);
}

/** Whose session the app runs, and whose the device keeps. On a shared device, or once another tab has signed somebody in, they differ. */
export type Owners = { getOwner: () => string | undefined; getStoredOwner: () => Promise<string | undefined> };

type Stored = { owner?: string; content?: NormalizedCacheObject };

/** Milliseconds that writes are gathered before the whole cache is stored */
const GATHERING_TIME = 1000;

const isClientOnly = (name: string) => name === 'recentlySearched';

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
 * The client's cache with a copy on the device, which belongs to the session that the device keeps. The whole cache is
 * stored in batches, off the way of a press. The few entries that exist nowhere else are stored apart and at once, so that
 * not even a sudden end loses them.
 */
export class PersistedCache extends InMemoryCache {
  private storage?: TextStorage;
  private timer?: ReturnType<typeof setTimeout>;
  private storedClientOnly = '{}';
  private shouldPersist: () => boolean = () => true;
  private owners?: Owners;

  /** Restores what is stored, as far as it can be read, and from then on keeps it up to date. */
  async attach(storage: TextStorage, owners: Owners, shouldPersist: () => boolean): Promise<void> {
    // Each on its own: a damaged cache must not take the user's work with it.
    const [owner, { owner: cacheOwner, content }, clientOnly] = await Promise.all([
      owners.getStoredOwner().catch(() => undefined),
      read<Stored>(storage, CACHE_KEY),
      read<RootFields>(storage, CLIENT_ONLY_KEY),
    ]);
    if (content && cacheOwner === owner) this.restore(content);
    const { recentlySearched, ...earlierWork } = clientOnly;
    await takeOverUnsentWork(earlierWork).catch((error: unknown) => console.error('Earlier unsent work cannot be read', error));
    if (recentlySearched) this.writeRootFields({ recentlySearched });
    this.storedClientOnly = JSON.stringify(clientOnly);
    this.storage = storage;
    this.owners = owners;
    this.shouldPersist = shouldPersist;
    this.storeClientOnly();
  }

  /** Stores what is still being gathered: when the app leaves the screen, its process may end without notice. */
  flush(): void {
    if (this.timer === undefined) return;
    clearTimeout(this.timer);
    this.timer = undefined;
    this.store().catch((error: unknown) => console.warn('The cache is not stored', error));
  }

  private async store(): Promise<void> {
    const storedOwner = await this.owners?.getStoredOwner();
    const owner = this.owners?.getOwner();
    if (owner === storedOwner) this.storage?.setItem(CACHE_KEY, JSON.stringify({ owner, content: this.extract() } satisfies Stored));
  }

  /** Empties the cache, and soon its copy. */
  override async reset(options?: { discardWatches?: boolean }): Promise<void> {
    await super.reset(options);
    this.storeClientOnly();
  }

  protected override broadcastWatches(options?: Parameters<InMemoryCache['performTransaction']>[1] & object): void {
    super.broadcastWatches(options as never);
    if (!this.storage) return;
    if (this.shouldPersist()) this.storeClientOnly();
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
