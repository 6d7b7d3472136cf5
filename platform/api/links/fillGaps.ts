import { mapValues } from 'es-toolkit/object';
import type { GraphQLFormattedError } from 'graphql';

type Part = Record<string, unknown>;

const identify = (part: unknown): unknown => {
  const { id, uuid } = (part ?? {}) as { id?: unknown; uuid?: unknown };
  return id ?? uuid;
};

/**
 * The data of an answer with errors beside it. In each place that failed stands what is known of it, or nothing at all: null is
 * the backend's word that there is none. Where nothing has come, there is no data.
 */
export function fillGaps(data: Part, known: Part | undefined, errors: readonly GraphQLFormattedError[]): Part | null {
  const filled = errors.reduce((part, { path }) => fill(part, known, path), data);
  return Object.entries(filled).some(([name, value]) => name !== '__typename' && value != null) ? filled : null;
}

/** Paths of all places that failed and are not known. Errors may name what lies below them, or no place at all. */
export const findGaps = (part: unknown, path: string[] = []): string[] => {
  if (part === undefined) return [path.join('.')];
  return part && typeof part === 'object' ? Object.entries(part).flatMap(([key, value]) => findGaps(value, [...path, key])) : [];
};

/** An error that names no path may stand for any null. */
function fill<Whole>(whole: Whole, known: unknown, path?: readonly (string | number)[]): Whole {
  if (!whole || typeof whole !== 'object' || path?.length === 0) return whole;
  const hasFailed = (key: string | number) => !path || path[0] === key;
  const rest = path?.slice(1);
  if (Array.isArray(whole)) {
    // The list may have shifted since, and an item that failed as a whole doesn't tell which it was.
    const findKnown = (item: unknown) => {
      const id = identify(item);
      return id !== undefined && Array.isArray(known) ? known.find((other) => identify(other) === id) : undefined;
    };
    return whole.map((item, index) => (item && hasFailed(index) ? fill(item, findKnown(item), rest) : item)) as Whole;
  }
  const knownParts = identify(whole) === identify(known) ? (known as Part | null | undefined) : undefined;
  return mapValues(whole as Part, (part, key) => {
    if (!hasFailed(key)) return part;
    return part === null ? (knownParts?.[key] ?? undefined) : fill(part, knownParts?.[key], rest);
  }) as Whole;
}
