import { type ApolloClient, ApolloLink, ServerError } from '@apollo/client';
import { isQueryOperation } from '@apollo/client/utilities';
import { mapValues, omitBy } from 'es-toolkit/object';
import { isNil, isPlainObject, isUndefined } from 'es-toolkit/predicate';
import type { DocumentNode, GraphQLFormattedError } from 'graphql';
import { catchError, connect, filter, map, merge, takeUntil, tap, timer } from 'rxjs';
import type { ClientOptions } from '@/platform/api/client/options';
import { findSubject, isItem, keyOf, nameOf, recall } from '@/platform/api/client/PersistedCache';
import type { OperationContext } from '@/platform/api/contexts';
import { keptQueries } from '@/platform/api/generated/cache';
import { addReadyListener } from '@/platform/device/connectivity';

/** Milliseconds that people wait for news of what the device knows: some networks stay connected and still never answer. */
const PATIENCE = 3000;

/** Milliseconds in which pages ask for what they load anew after an outage by themselves. Nothing is asked for twice. */
const HEAD_START = 300;

/**
 * What is there stays. Parts that failed are left out, so that the cache goes on with what it knows of them. Where no word of the
 * backend comes, the cache answers as a whole, and while it keeps silent, for the time being. What a screen shows of a failed or
 * incomplete answer is asked for again once the app is in front and online.
 */
export function keepLink({ client, getOwner }: Pick<ClientOptions, 'getOwner'> & { client: ApolloClient }): ApolloLink {
  /** When each question was last asked that has no whole answer */
  const failures = new Map<string, number>();
  addReadyListener(() => {
    const readyAt = performance.now();
    setTimeout(() => {
      for (const query of client.getObservableQueries()) {
        if ((failures.get(keyOf(query)) ?? Infinity) >= readyAt) continue;
        query.refetch().catch((error: unknown) => console.warn('A page stays as it was', query.queryName, error));
      }
    }, HEAD_START);
  });

  return new ApolloLink((operation, forward) => {
    const { query, operationName } = operation;
    if (!isQueryOperation(query)) return forward(operation).pipe(map(takeChange));
    const { needsAll, ignoreRenewal, onKnown } = operation.getContext() as OperationContext;
    // What the device knows is no proof that a token serves.
    const canStandIn = !needsAll && !ignoreRenewal;
    const key = keyOf(operation);
    const askedAt = performance.now();
    if (failures.has(key)) failures.set(key, askedAt);
    const readKnown = (): Record<string, unknown> | undefined => {
      // During a login, the cache may still hold what the last user saw.
      const { owner } = operation.getContext() as OperationContext;
      return owner && owner === getOwner() ? recall(client.cache, operation) : undefined;
    };

    return forward(operation).pipe(
      map((result) => {
        if (!result.errors?.length) {
          failures.delete(key);
          return { ...result, data: leaveOutEmpty(result.data) };
        }
        failures.set(key, askedAt);
        const gone = findGone(operation, result.errors);
        if (gone) return { ...result, data: { ...leaveOutFailed(result.data, result.errors), [gone]: null }, errors: undefined };
        if (!result.data) return result;
        const data = leaveOutFailed(result.data, result.errors);
        const known = canStandIn ? readKnown() : undefined;
        const isEnough = !needsAll && hasSubject(query, { ...known, ...omitBy(data, isUndefined) });
        return { ...result, data, errors: isEnough ? undefined : result.errors };
      }),
      catchError(async (error: unknown) => {
        failures.set(key, askedAt);
        const isRefused = ServerError.is(error) && error.statusCode < 500;
        const data = canStandIn && !isRefused ? readKnown() : undefined;
        if (!data) throw error;
        return { data };
      }),
      connect((answer) => {
        // Other answers may be out of date for what begins with them, as the place where somebody goes on with a short lesson.
        if (needsAll || keptQueries[operationName ?? ''] === undefined) return answer;
        const known = timer(PATIENCE).pipe(
          takeUntil(answer),
          map(() => ({ data: readKnown() })),
          filter(({ data }) => data !== undefined),
          tap(onKnown),
        );
        return merge(answer, known);
      }),
    );
  });
}

/**
 * The data of an answer without what has failed, for null is the backend's word that there is none. Errors may name what lies below a
 * null, or no place at all: then it may be any.
 */
const leaveOutFailed = <Data>(data: Data, errors: readonly GraphQLFormattedError[]): Data =>
  leaveOutEmpty(errors.reduce((part, { path }) => leaveOut(part, path) as Data, data));

function leaveOut(whole: unknown, path?: readonly (string | number)[]): unknown {
  if (!whole || typeof whole !== 'object' || path?.length === 0) return whole;
  const clear = (part: unknown, place: string | number) => {
    if (path && path[0] !== place) return part;
    return part === null && !Array.isArray(whole) ? undefined : leaveOut(part, path?.slice(1));
  };
  if (!Array.isArray(whole)) return mapValues(whole as Record<string, unknown>, clear);
  const parts = whole.map(clear);
  // A list of which nothing has come is no empty one.
  return parts.length > 0 && parts.every((part) => part === null) ? undefined : parts;
}

/** Pages take whatever a list holds for a thing, but some backends leave null where one is gone. */
function leaveOutEmpty<Part>(part: Part): Part {
  if (Array.isArray(part)) return part.filter((item) => item !== null).map(leaveOutEmpty) as Part;
  return isPlainObject(part) ? (mapValues(part, leaveOutEmpty) as Part) : part;
}

/** What the backend has changed is changed, though it could not load all that was asked of it afterwards. */
function takeChange(result: ApolloLink.Result): ApolloLink.Result {
  const { data, errors = [] } = result;
  const isDone = data && Object.values(data).every((part) => part !== null) && errors.every(({ path = [] }) => path.length > 1);
  return isDone ? { ...result, data: leaveOutFailed(data, errors), errors: undefined } : result;
}

/** Whether there is something to show: a page that begins with an item needs it, a list by itself its items, others take any part. */
function hasSubject(query: DocumentNode, parts: Record<string, unknown>): boolean {
  if (Object.values(parts).every(isNil)) return false;
  const field = findSubject(query);
  const subject = parts[nameOf(field)];
  if (subject === undefined) return !isItem(field);
  return Object.keys(parts).length > 1 || !isPlainObject(subject) || !('items' in subject) || subject.items !== undefined;
}

/** Under which name an answer lacks the page that was asked for, since it is gone: nothing that is known may stand in for that. */
function findGone({ query, operationName = '' }: ApolloLink.Operation, errors: readonly GraphQLFormattedError[]): string | undefined {
  const subject = findSubject(query);
  const name = nameOf(subject);
  const isGone = errors.some(({ path, extensions }) => path?.length === 1 && path[0] === name && String(extensions?.code) === '404');
  // What lists and courses ask of it takes the page from nobody who reads it.
  return isGone && isItem(subject) && keptQueries[operationName] !== undefined ? name : undefined;
}
