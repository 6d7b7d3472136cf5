import { type Cache, InMemoryCache, type NormalizedCacheObject, type OperationVariables, type Reference } from '@apollo/client';
import type { MissingTree } from '@apollo/client/cache';
import { canonicalStringify, getMainDefinition } from '@apollo/client/utilities';
import { pick } from 'es-toolkit/object';
import { type DocumentNode, Kind } from 'graphql';
import { keptQueries, unkeptFields } from '@/platform/api/generated/cache';
import type { Owners, TextStorage } from './options';

const CACHE_KEY = 'graphql-cache';

export const discardPersistedCache = (storage: TextStorage): void => storage.removeItem(CACHE_KEY);

type Question<Data = unknown> = Pick<Cache.ReadOptions<Data, never>, 'query'> & { variables?: OperationVariables };
/** The names that an answer's fields have in the cache, and whether it goes after all others */
type Answer = { names: string[]; isLast: boolean };
/** Earlier versions noted each field by itself, and the first ones none. */
type Stored = { owner?: string; content?: NormalizedCacheObject; answers?: [key: string, answer: Answer | boolean][] };

/** Name and variables of a question */
export const keyOf = ({ query, variables = {} }: Question): string =>
  `${getMainDefinition(query).name?.value}${canonicalStringify(variables)}`;

/** Paths of all that the cache lacks */
const leavesOf = (lacks: MissingTree = {}, path: string[] = []): string[] =>
  typeof lacks === 'string' ? [path.join('.')] : Object.entries(lacks).flatMap(([key, part]) => leavesOf(part, [...path, key]));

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

/** Whether the answers of a query go last. Of one that isn't marked, none are kept. */
function findMark(query: DocumentNode): boolean | undefined {
  const definition = getMainDefinition(query);
  // What never reaches the backend is nowhere else.
  const isOwn = definition.selectionSet.selections.some(({ directives }) => directives?.some(({ name }) => name.value === 'client'));
  return isOwn || keptQueries[definition.name?.value ?? ''];
}

const namesOf = (answers: Iterable<[key: string, answer: Answer]>): string[] => [...answers].flatMap(([, { names }]) => names);

/** The fields of the given names, with all that they refer to */
function select(content: NormalizedCacheObject, names: string[]): NormalizedCacheObject {
  const selected: NormalizedCacheObject = { ROOT_QUERY: pick(content.ROOT_QUERY ?? {}, names) };
  const follow = (value: unknown) => {
    if (typeof value !== 'object' || value === null) return;
    const { __ref: id } = value as Partial<Reference>;
    if (!id) Object.values(value).forEach(follow);
    else if (content[id] && !selected[id]) {
      selected[id] = content[id];
      follow(content[id]);
    }
  };
  follow(selected.ROOT_QUERY);
  return selected;
}

/**
 * The client's cache with a copy on the device, which belongs to the session that the device keeps. The copy holds the
 * answers of queries that are marked with `@keep`, and is written in batches, off the way of a press. Once it is full, what
 * was used longest ago is forgotten, here and there, but never what is on show.
 */
export class PersistedCache extends InMemoryCache {
  private storage?: TextStorage;
  private timer?: ReturnType<typeof setTimeout>;
  private owners?: Owners;
  private pause = GATHERING_TIME;
  /** The kept answers by their questions, the one that came last at the end */
  private answers = new Map<string, Answer>();
  private onShow = new Set<Question>();
  /** Paths of the gaps that failures left in the last answer, by question. Nobody but the link that notes them asks for it again. */
  readonly failures = new Map<string, string[]>();

  /** Restores what is stored, as far as it can be read, and from then on keeps it up to date. */
  async attach(storage: TextStorage, owners: Owners): Promise<void> {
    const [owner, { owner: cacheOwner, content, answers }] = await Promise.all([
      owners.getStoredOwner().catch(() => undefined),
      read<Stored>(storage, CACHE_KEY),
    ]);
    if (content && cacheOwner === owner) {
      const names = Object.keys(content.ROOT_QUERY ?? {}).filter((name) => !unkeptFields.includes(name.split('(')[0]!));
      // What takes arguments may be of a page that nobody opens again. Home and the menus say at once that theirs go last, but a
      // start without internet only reads which brand the build is for.
      const goesLast = (name: string) => !name.includes('(') || name.startsWith('brandsBFF(');
      const known = answers ?? names.map((name) => [name, goesLast(name)] as const);
      this.answers = new Map(known.map(([key, answer]) => [key, typeof answer === 'boolean' ? { names: [key], isLast: answer } : answer]));
      this.restore(select(content, namesOf(this.answers)));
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
    const write = () =>
      JSON.stringify({ owner, content: select(this.extract(), namesOf(this.answers)), answers: [...this.answers] } satisfies Stored);
    let text = write();
    while (text.length > LIMIT && this.forget()) text = write();
    this.storage?.setItem(CACHE_KEY, text);
    this.pause = Math.max(GATHERING_TIME, (performance.now() - start) / SHARE);
  }

  /** Many at once, so that it is rarely done. Tells whether there was something to forget. */
  private forget(): boolean {
    const shown = new Set([...this.onShow].map(keyOf));
    const unseen = [...this.answers].filter(([key]) => !shown.has(key));
    const first = unseen.filter(([, { isLast }]) => !isLast);
    const old = first.length > 0 ? first : unseen;
    for (const [key] of old.slice(0, Math.ceil(old.length / 4))) this.answers.delete(key);
    // What is on show may have come as the answer to other questions.
    const names = [...this.onShow].flatMap((question) => this.getNames(question));
    this.restore(select(this.extract(), [...namesOf(this.answers), ...names]));
    return old.length > 0;
  }

  /** The names that what is asked for has in the cache */
  private getNames({ query, variables }: Question): string[] {
    return getMainDefinition(query).selectionSet.selections.flatMap((field) =>
      field.kind === Kind.FIELD
        ? [this.policies.getStoreFieldName({ typename: 'Query', fieldName: field.name.value, field, variables })]
        : [],
    );
  }

  wasAnswered(question: Question): boolean {
    // Of earlier versions, only the fields are known.
    return this.answers.has(keyOf(question)) || this.getNames(question).every((name) => this.answers.has(name));
  }

  override write<Data, Variables extends OperationVariables>(options: Cache.WriteOptions<Data, Variables>): Reference | undefined {
    const isLast = findMark(options.query);
    if (isLast !== undefined) {
      this.answers.delete(keyOf(options));
      this.answers.set(keyOf(options), { names: this.getNames(options), isLast });
    }
    return super.write(options);
  }

  override diff(options: Cache.DiffOptions): never {
    const diff = super.diff(options);
    const failed = diff.complete ? undefined : this.failures.get(keyOf(options));
    const isAnswered = failed && leavesOf(diff.missing?.missing).every((path) => failed.includes(path));
    return (isAnswered ? { result: super.diff({ ...options, returnPartialData: true }).result, complete: true } : diff) as never;
  }

  override watch<Data, Variables extends OperationVariables>(query: Cache.WatchOptions<Data, Variables>): () => void {
    const stop = super.watch(query);
    this.onShow.add(query);
    return () => {
      this.onShow.delete(query);
      stop();
    };
  }

  override reset(options?: Parameters<InMemoryCache['reset']>[0]): Promise<void> {
    this.answers.clear();
    return super.reset(options);
  }

  protected override broadcastWatches(options?: Parameters<InMemoryCache['performTransaction']>[1] & object): void {
    super.broadcastWatches(options as never);
    if (this.storage) this.timer ??= setTimeout(() => this.flush(), this.pause);
  }
}

/** What is known of an answer that has come, whatever it lacked. Where only other answers hold some of it, that is nothing. */
export function recall<Data>(cache: Cache.Implementation, { query, variables }: Question<Data>): Data | undefined {
  const { result, complete } = cache.diff<Data>({ query, variables, returnPartialData: true, optimistic: false });
  const isKnown = complete || (cache instanceof PersistedCache && cache.wasAnswered({ query, variables }));
  return (isKnown && (result as Data)) || undefined;
}
