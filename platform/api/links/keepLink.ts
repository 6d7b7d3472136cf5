import { type ApolloClient, ApolloLink, ServerError } from '@apollo/client';
import { getMainDefinition, isQueryOperation } from '@apollo/client/utilities';
import { isPlainObject } from 'es-toolkit/predicate';
import type { DocumentNode, FieldNode } from 'graphql';
import { catchError, connect, filter, map, merge, takeUntil, tap, timer } from 'rxjs';
import type { ClientOptions } from '@/platform/api/client/options';
import { keyOf, type PersistedCache, recall } from '@/platform/api/client/PersistedCache';
import type { OperationContext } from '@/platform/api/contexts';
import { keptQueries } from '@/platform/api/generated/cache';
import { addReadyListener } from '@/platform/device/connectivity';
import { fillGaps, findGaps } from './fillGaps';

/** Milliseconds that people wait for news of what the device knows: some networks stay connected and still never answer. */
const PATIENCE = 3000;

/** Milliseconds in which pages ask for what they load anew after an outage by themselves. Nothing is asked for twice. */
const HEAD_START = 300;

/**
 * What is there stays. Parts that failed are filled with what the cache knows of them. Where no word of the backend comes, the cache
 * answers as a whole, and while it keeps silent, for the time being. What a screen shows of a failed or incomplete answer is asked
 * for again once the app is in front and online.
 */
export function keepLink({ client, getOwner }: Pick<ClientOptions, 'getOwner'> & { client: ApolloClient }): ApolloLink {
  const { failures } = client.cache as PersistedCache;
  /** What was asked for since the app came to the front or online, for as long as failures wait for their next try */
  let renewed: Set<string> | undefined;
  const askAgain = () => {
    for (const query of client.getObservableQueries()) {
      const key = keyOf(query);
      if (renewed?.has(key) || (!query.getCurrentResult().error && !failures.has(key))) continue;
      query.refetch().catch((error: unknown) => console.warn('A page stays as it was', query.queryName, error));
    }
    renewed = undefined;
  };
  addReadyListener(() => {
    renewed = new Set();
    setTimeout(askAgain, HEAD_START);
  });

  return new ApolloLink((operation, forward) => {
    const { query, operationName } = operation;
    if (!isQueryOperation(query)) return forward(operation).pipe(map(takeChange));
    const { needsAll, ignoreRenewal, onKnown } = operation.getContext() as OperationContext;
    const key = keyOf(operation);
    renewed?.add(key);
    const readKnown = (): Record<string, unknown> | undefined => {
      // During a login, the cache may still hold what the last user saw.
      const { owner } = operation.getContext() as OperationContext;
      return owner && owner === getOwner() ? recall(client.cache, operation) : undefined;
    };

    return forward(operation).pipe(
      map((result) => {
        if (!result.errors?.length) failures.delete(key);
        if (!result.errors?.length || !result.data) return result;
        const data = fillGaps(result.data, readKnown(), result.errors);
        if (needsAll || !hasSubject(query, data)) return { ...result, data };
        failures.set(key, findGaps(data));
        return { ...result, data, errors: undefined };
      }),
      catchError(async (error: unknown) => {
        const isRefused = ServerError.is(error) && error.statusCode < 500;
        // What the device knows is no proof that a token serves.
        const data = needsAll || ignoreRenewal || isRefused ? undefined : readKnown();
        if (!data) throw error;
        if (!failures.has(key)) failures.set(key, []);
        return { data };
      }),
      connect((answer) => {
        // Other answers may be out of date for what begins with them, as the place where somebody goes on with a short lesson.
        if (needsAll || keptQueries[operationName ?? ''] === undefined) return answer;
        const subject = findSubject(query);
        const known = timer(PATIENCE).pipe(
          takeUntil(answer),
          map(() => ({ data: readKnown() })),
          // An item that was not there may have come since, and nobody must be told that it is missing.
          filter(({ data }) => data !== undefined && !(isItem(subject) && data[nameOf(subject)] == null)),
          tap(onKnown),
        );
        return merge(answer, known);
      }),
    );
  });
}

/** What the backend has changed is changed, though it could not load all that was asked of it afterwards. */
function takeChange(result: ApolloLink.Result): ApolloLink.Result {
  const { data, errors = [] } = result;
  const isDone = data && Object.values(data).every((part) => part !== null) && errors.every(({ path = [] }) => path.length > 1);
  return isDone ? { ...result, data: fillGaps(data, undefined, errors), errors: undefined } : result;
}

/** Whether there is something to show: a page that begins with an item needs it, a list by itself its items, others take any part. */
function hasSubject(query: DocumentNode, data: Record<string, unknown> | null): boolean {
  if (!data) return false;
  const field = findSubject(query);
  const subject = data[nameOf(field)];
  if (subject === undefined) return !isItem(field);
  return Object.keys(data).length > 1 || !isPlainObject(subject) || !('items' in subject) || subject.items !== undefined;
}

const findSubject = (query: DocumentNode) => getMainDefinition(query).selectionSet.selections[0] as FieldNode;
const isItem = (field: FieldNode) => field.arguments?.some(({ name }) => name.value === 'id') ?? false;
const nameOf = ({ alias, name }: FieldNode) => (alias ?? name).value;
