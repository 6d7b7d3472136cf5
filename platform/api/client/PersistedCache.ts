import { InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import type { Owners, TextStorage } from './options';

const CACHE_KEY = 'graphql-cache';

export const discardPersistedCache = (storage: TextStorage): void => storage.removeItem(CACHE_KEY);

type Stored = { owner?: string; content?: NormalizedCacheObject };

/** Milliseconds that writes are gathered: a browser that closes waits for nothing, and whoever saw a page fill must find it again. */
const GATHERING_TIME = 100;
/** A large cache is stored more rarely, so that it takes no more than this share of the time. */
const SHARE = 0.2;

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
 * stored in batches, off the way of a press.
 */
export class PersistedCache extends InMemoryCache {
  private storage?: TextStorage;
  private timer?: ReturnType<typeof setTimeout>;
  private owners?: Owners;
  private pause = GATHERING_TIME;

  /** Restores what is stored, as far as it can be read, and from then on keeps it up to date. */
  async attach(storage: TextStorage, owners: Owners): Promise<void> {
    const [owner, { owner: cacheOwner, content }] = await Promise.all([
      owners.getStoredOwner().catch(() => undefined),
      read<Stored>(storage, CACHE_KEY),
    ]);
    if (content && cacheOwner === owner) this.restore(content);
    this.storage = storage;
    this.owners = owners;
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
    if (owner !== storedOwner) return;
    const start = performance.now();
    this.storage?.setItem(CACHE_KEY, JSON.stringify({ owner, content: this.extract() } satisfies Stored));
    this.pause = Math.max(GATHERING_TIME, (performance.now() - start) / SHARE);
  }

  protected override broadcastWatches(options?: Parameters<InMemoryCache['performTransaction']>[1] & object): void {
    super.broadcastWatches(options as never);
    if (this.storage) this.timer ??= setTimeout(() => this.flush(), this.pause);
  }
}
