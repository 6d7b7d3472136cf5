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
export function fillGaps(data: Part, known: Part | null | undefined, errors: readonly GraphQLFormattedError[]): Part | null {
  const filled = errors.reduce((part, { path }) => (path ? fill(part, known, path) : part), data);
  return Object.entries(filled).some(([name, value]) => name !== '__typename' && value != null) ? filled : null;
}

function fill<Whole>(whole: Whole, known: unknown, [key, ...rest]: readonly (string | number)[]): Whole {
  if (key === undefined || !whole || typeof whole !== 'object') return whole;
  if (Array.isArray(whole)) {
    // The list may have shifted since, and an item that failed as a whole doesn't tell which it was.
    const findKnown = (item: unknown) => Array.isArray(known) && known.find((other) => identify(other) === identify(item));
    return whole.map((item, index) => (index === key && item ? fill(item, findKnown(item), rest) : item)) as Whole;
  }
  const part = (whole as Part)[key];
  const knownPart = identify(whole) === identify(known) ? (known as Part | null | undefined)?.[key] : undefined;
  return { ...whole, [key]: part === null ? (knownPart ?? undefined) : fill(part, knownPart, rest) };
}
