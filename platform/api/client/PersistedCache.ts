import { type FieldMergeFunction, InMemoryCache, type NormalizedCacheObject } from '@apollo/client';
import { objectQueries } from '@/platform/api/generated/cache';
import type { Owners, TextStorage } from './options';

const CACHE_KEY = 'graphql-cache';

export const discardPersistedCache = (storage: TextStorage): void => storage.removeItem(CACHE_KEY);

type Stored = { owner?: string; content?: NormalizedCacheObject; pages?: string[] };

/** Characters that are stored at most: all of it is read at each start, and written at each change. */
const LIMIT = 1_000_000;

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
 * stored in batches, off the way of a press. Once it is full, the item whose page was opened longest ago goes first; what
 * home, the menus and the user's own pages show stays.
 */
export class PersistedCache extends InMemoryCache {
  private storage?: TextStorage;
  private timer?: ReturnType<typeof setTimeout>;
  private owners?: Owners;
  private pause = GATHERING_TIME;
  /** Queries for single items, the one that was last answered at the end */
  private pages = new Set<string>();

  constructor(config: ConstructorParameters<typeof InMemoryCache>[0]) {
    super(config);
    // Asking for an article's comment count alone must not make the cache forget the article.
    const merge: FieldMergeFunction = (known, read, { args, mergeObjects, storeFieldName }) => {
      if (args?.id) {
        this.pages.delete(storeFieldName);
        this.pages.add(storeFieldName);
      }
      return mergeObjects(known, read);
    };
    this.policies.addTypePolicies({ Query: { fields: Object.fromEntries(objectQueries.map((name) => [name, { merge }])) } });
  }

  /** Restores what is stored, as far as it can be read, and from then on keeps it up to date. */
  async attach(storage: TextStorage, owners: Owners): Promise<void> {
    const [owner, { owner: cacheOwner, content, pages }] = await Promise.all([
      owners.getStoredOwner().catch(() => undefined),
      read<Stored>(storage, CACHE_KEY),
    ]);
    if (content && cacheOwner === owner) {
      this.restore(content);
      this.pages = new Set(pages);
    }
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
    const write = () => JSON.stringify({ owner, content: this.extract(), pages: [...this.pages] } satisfies Stored);
    let text = write();
    while (text.length > LIMIT && this.pages.size > 0) {
      this.forgetOldPages();
      text = write();
    }
    this.storage?.setItem(CACHE_KEY, text);
    this.pause = Math.max(GATHERING_TIME, (performance.now() - start) / SHARE);
  }

  override reset(options?: Parameters<InMemoryCache['reset']>[0]): Promise<void> {
    this.pages.clear();
    return super.reset(options);
  }

  /** Many at once, so that it is rarely done */
  private forgetOldPages(): void {
    const old = [...this.pages].slice(0, Math.ceil(this.pages.size / 4));
    for (const page of old) this.pages.delete(page);
    this.modify({ fields: Object.fromEntries(old.map((page) => [page, (_value, { DELETE }) => DELETE])), broadcast: false });
    this.gc({ resetResultCache: true });
  }

  protected override broadcastWatches(options?: Parameters<InMemoryCache['performTransaction']>[1] & object): void {
    super.broadcastWatches(options as never);
    if (this.storage) this.timer ??= setTimeout(() => this.flush(), this.pause);
  }
}
