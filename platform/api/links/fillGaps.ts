import type { MissingTree } from '@apollo/client/cache';
import { mapValues } from 'es-toolkit/object';
import type { GraphQLFormattedError } from 'graphql';

type Part = Record<string, unknown>;
/** What the cache knows of an answer, and what it lacks */
export type Known = { result: Part | null; missing?: { missing: MissingTree } };

/**
 * What can be shown of it. An item in a list may lack a part or two, as it did when it came: a card without its brand and picture
 * must not take the whole page away. Where the item itself lacks more, only another page has asked for the list, which needs less
 * of it. Of the page itself nothing may be missing.
 */
export const getShowable = (known: Known | null): Part | undefined => (isShowable(known?.missing?.missing) && known?.result) || undefined;

const isShowable = (lacks: MissingTree = {}, isListed = false): boolean =>
  typeof lacks === 'string'
    ? isListed
    : Object.entries(lacks).every(([key, part]) => {
        const isItem = /^\d+$/.test(key);
        return !(isItem && isShort(part)) && isShowable(part, isListed || isItem);
      });

const isShort = (item: MissingTree) =>
  typeof item === 'object' && Object.values(item).filter((part) => typeof part === 'string').length > 2;

const identify = (part: unknown): unknown => {
  const { id, uuid } = (part ?? {}) as { id?: unknown; uuid?: unknown };
  return id ?? uuid;
};

/**
 * The data of an answer with errors beside it. In each place that failed stands what is known of it, or nothing at all: null is
 * the backend's word that there is none. Where nothing has come, there is no data.
 */
export function fillGaps(data: Part, known: Known | null, errors: readonly GraphQLFormattedError[]): Part | null {
  const filled = errors.reduce((part, { path }) => fill(part, known?.result, known?.missing?.missing, path), data);
  return Object.entries(filled).some(([name, value]) => name !== '__typename' && value != null) ? filled : null;
}

const lacksOf = (lacks: MissingTree | undefined, key: string | number) => (typeof lacks === 'object' ? lacks[key] : undefined);

/** An error that names no path may stand for any null. */
function fill<Whole>(whole: Whole, known: unknown, lacks?: MissingTree, path?: readonly (string | number)[]): Whole {
  if (!whole || typeof whole !== 'object' || path?.length === 0) return whole;
  const hasFailed = (key: string | number) => !path || path[0] === key;
  const rest = path?.slice(1);
  if (Array.isArray(whole)) {
    // The list may have shifted since, and an item that failed as a whole doesn't tell which it was.
    const findKnown = (item: unknown) => {
      const id = identify(item);
      return id !== undefined && Array.isArray(known) ? known.findIndex((other) => identify(other) === id) : -1;
    };
    return whole.map((item, index) => {
      if (!item || !hasFailed(index)) return item;
      const place = findKnown(item);
      return fill(item, (known as unknown[] | undefined)?.[place], lacksOf(lacks, place), rest);
    }) as Whole;
  }
  const knownParts = identify(whole) === identify(known) ? (known as Part | null | undefined) : undefined;
  return mapValues(whole as Part, (part, key) => {
    if (!hasFailed(key)) return part;
    const lacksHere = lacksOf(lacks, key);
    if (part !== null) return fill(part, knownParts?.[key], lacksHere, rest);
    // Other pages ask for less of it.
    return (lacksHere ? undefined : knownParts?.[key]) ?? undefined;
  }) as Whole;
}
