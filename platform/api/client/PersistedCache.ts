import { type Cache, InMemoryCache, type NormalizedCacheObject, type OperationVariables, type Reference } from '@apollo/client';
import type { MissingTree } from '@apollo/client/cache';
import { canonicalStringify, getMainDefinition } from '@apollo/client/utilities';
import { mapValues, pick } from 'es-toolkit/object';
import { type DocumentNode, type FieldNode, Kind } from 'graphql';
import { keptQueries, operationsHash, unkeptFields } from '@/platform/api/generated/cache';
import { parseRecord } from '@/platform/storage/secureStorage';
import type { Owners, TextStorage } from './options';

const CACHE_KEY = 'graphql-cache';

export const discardPersistedCache = (storage: TextStorage): void => storage.removeItem(CACHE_KEY);

type Part = Record<string, unknown>;
type Question<Data = unknown> = Pick<Cache.ReadOptions<Data, never>, 'query'> & { variables?: OperationVariables };
type Answer = {
  /** Names that its fields have in the cache, where the device keeps them */
  names: string[];
  /** Whether it is forgotten after all others */
  isLast?: boolean;
  /** Paths of the parts that it lacked. What another version has stored may lack anything. */
  gaps?: string[];
};
/** Earlier versions noted each field by itself, and the first ones none. */
type Stored = {
  owner?: string;
  /** Tells the version's questions from those of others under the same names. */
  operations?: string;
  content?: NormalizedCacheObject;
  answers?: [key: string, answer: Answer | boolean][];
};

/** Name and variables of a question */
export const keyOf = ({ query, variables = {} }: Question): string =>
  `${getMainDefinition(query).name?.value}${canonicalStringify(variables)}`;

/**
 * Paths of the parts that an answer lacks. What it doesn't hold stands as it was known before: where that was not at all, the cache
 * may know half of it from elsewhere.
 */
function findGaps(answer: unknown, known: unknown, lacks: MissingTree = {}, path = ''): string[] {
  const part = (answer === undefined ? known : answer) as Part | null | undefined;
  if (!part || typeof lacks === 'string') return [path];
  // The items of a list may have shifted.
  const before = Array.isArray(part) ? undefined : (known as Part | undefined);
  return Object.entries(lacks).flatMap(([key, lack]) => findGaps(part[key], before?.[key], lack, `${path}.${key}`));
}

/** What the cache knows of an answer, without the gaps that this had. Where it lacks more, that is null. */
function withoutGaps(gaps: string[], known: unknown, lacks: MissingTree = {}, path = ''): unknown {
  if (gaps.includes(path)) return undefined;
  // Of what was forgotten as a whole, nothing is known at all.
  if (typeof lacks === 'string' || !known) return null;
  const parts = mapValues(lacks, (lack, key) => withoutGaps(gaps, (known as Part)[key], lack, `${path}.${key}`));
  if (Object.values(parts).includes(null)) return null;
  return Object.assign(Array.isArray(known) ? [...known] : { ...(known as Part) }, parts);
}

/** Characters that are stored at most: all of it is read at each start, and written at each change. */
const LIMIT = 1_000_000;

/** Milliseconds that writes are gathered: a browser that closes waits for nothing, and whoever saw a page fill must find it again. */
const GATHERING_TIME = 100;
/** A large cache is stored more rarely, so that it takes no more than this share of the time. */
const SHARE = 0.2;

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
  private device?: { storage: TextStorage; owners: Owners };
  private timer?: ReturnType<typeof setTimeout>;
  private pause = GATHERING_TIME;
  /** What is kept or has gaps, by its question, or its field where the first versions stored it. What came last is at the end. */
  private answers = new Map<string, Answer>();
  private onShow = new Set<Question>();
  /** What was last left of answers without their gaps: pages would take another object for news. */
  private rests = new WeakMap<string[], { known: unknown; rest: unknown }>();

  /** Restores what is stored, as far as it can be read, and from then on keeps it up to date. */
  async attach(storage: TextStorage, owners: Owners): Promise<void> {
    const [owner, text] = await Promise.all([
      owners.getStoredOwner().catch(() => undefined),
      storage.getItem(CACHE_KEY).catch((error: unknown) => void console.error('The stored cache cannot be read', error)),
    ]);
    const { owner: cacheOwner, operations, content, answers } = parseRecord<Stored>(text);
    if (content && cacheOwner === owner) {
      const names = Object.keys(content.ROOT_QUERY ?? {}).filter((name) => !unkeptFields.includes(name.split('(')[0]!));
      // What takes arguments may be of a page that nobody opens again. Home and the menus say at once that theirs go last, but a
      // start without internet only reads which brand the build is for.
      const goesLast = (name: string) => !name.includes('(') || name.startsWith('brandsBFF(');
      const known = answers ?? names.map((name) => [name, goesLast(name)] as const);
      this.answers = new Map(known.map(([key, answer]) => [key, typeof answer === 'boolean' ? { names: [key], isLast: answer } : answer]));
      if (operations !== operationsHash) for (const answer of this.answers.values()) delete answer.gaps;
      this.restore(select(content, namesOf(this.answers)));
    }
    this.device = { storage, owners };
  }

  /** Stores what is still being gathered: when the app leaves the screen, its process may end without notice. */
  flush(): void {
    if (this.timer === undefined) return;
    clearTimeout(this.timer);
    this.timer = undefined;
    this.store().catch((error: unknown) => console.warn('The cache is not stored', error));
  }

  private async store(): Promise<void> {
    const { storage, owners } = this.device!;
    const storedOwner = await owners.getStoredOwner();
    const owner = owners.getOwner();
    if (owner !== storedOwner) return;
    const start = performance.now();
    const write = () => {
      const answers = [...this.answers].filter(([, { names }]) => names.length > 0);
      const content = select(this.extract(), namesOf(answers));
      return JSON.stringify({ owner, operations: operationsHash, content, answers } satisfies Stored);
    };
    let text = write();
    while (text.length > LIMIT && this.forget()) text = write();
    storage.setItem(CACHE_KEY, text);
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

  /** Whether another version has stored the answer, which may lack anything. Of the first ones, only the fields are known. */
  isOfOtherVersion(question: Question): boolean {
    const answer = this.answers.get(keyOf(question));
    return answer ? !answer.gaps : this.getNames(question).every((name) => this.answers.has(name));
  }

  override writeQuery<Data, Variables extends OperationVariables>(
    options: Cache.WriteQueryOptions<Data, Variables>,
  ): Reference | undefined {
    const question = { query: options.query, variables: options.variables };
    const key = keyOf(question);
    const isLast = findMark(options.query);
    const names = isLast === undefined ? [] : this.getNames(question);
    const known = recall(this, question);
    const written = super.writeQuery(options);
    const gaps = findGaps(options.data, known, super.diff({ ...question, optimistic: true }).missing?.missing);
    this.answers.delete(key);
    if (names.length + gaps.length > 0) this.answers.set(key, { names, isLast, gaps });
    return written;
  }

  /** An answer is complete though it lacks what it lacked when it came: only the link that brought it asks for that again. */
  override diff(options: Cache.DiffOptions): never {
    const diff = super.diff(options);
    const gaps = diff.complete ? undefined : this.answers.get(keyOf(options))?.gaps;
    if (!gaps?.length) return diff as never;
    const { result: known, missing } = super.diff({ ...options, returnPartialData: true });
    if (this.rests.get(gaps)?.known !== known) this.rests.set(gaps, { known, rest: withoutGaps(gaps, known, missing?.missing) });
    const result = this.rests.get(gaps)!.rest;
    return (result ? { result, complete: true } : diff) as never;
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
    if (this.device) this.timer ??= setTimeout(() => this.flush(), this.pause);
  }
}

/** What is known of an answer that has come, with the gaps that it had. Where only other answers hold some of it, that is nothing. */
export function recall<Data>(cache: Cache.Implementation, { query, variables }: Question<Data>): Data | undefined {
  const { result, complete } = cache.diff<Data>({ query, variables, returnPartialData: true, optimistic: false });
  const isKnown = complete || (cache instanceof PersistedCache && cache.isOfOtherVersion({ query, variables }));
  const subject = findSubject(query);
  // An item that was not there may have come since, and nobody must be told that it is missing.
  const isMissing = isItem(subject) && (result as Part | null)?.[nameOf(subject)] == null;
  return (isKnown && !isMissing && (result as Data)) || undefined;
}

/** What a question is about: an item where it is asked for by its id */
export const findSubject = (query: DocumentNode) => getMainDefinition(query).selectionSet.selections[0] as FieldNode;
export const isItem = (field: FieldNode) => field.arguments?.some(({ name }) => name.value === 'id') ?? false;
export const nameOf = ({ alias, name }: FieldNode) => (alias ?? name).value;
