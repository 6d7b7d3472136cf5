import {
  type DefaultContext,
  type DocumentNode,
  type ErrorLike,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useLazyQuery, useMutation, useQuery, useSubscription, useSuspenseQuery } from '@apollo/client/react';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { filter, firstValueFrom } from 'rxjs';
import { recall } from './client/PersistedCache';

type Outcome<Data> = {
  /** Called with the data of each answer. */
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
};

type State = 'complete' | 'empty';
type Result<Data> = { data?: Data; error?: ErrorLike; loading: boolean };
/** Options may be left out where the operation needs no variables. */
type Optional<Variables, Options> = Record<string, never> extends Variables ? [options?: Options] : [options: Options];

type QueryOptions<Data, Variables extends OperationVariables> = Omit<useQuery.Options<Data, Variables>, 'errorPolicy'> & Outcome<Data>;

type LazyQueryOptions<Data, Variables extends OperationVariables> = Omit<useLazyQuery.Options<Data, Variables>, 'errorPolicy'> &
  Outcome<Data> & { context?: DefaultContext };

type Prepared<Data, Variables extends OperationVariables> = LazyQueryOptions<Data, Variables> & { variables?: Variables };

type LazyQueryResult<Data, Variables extends OperationVariables, Asked extends OperationVariables> = [
  execute: useLazyQuery.ExecFunction<Data, Asked>,
  result: useLazyQuery.Result<Data, Variables, State>,
];

type LazyQueryFunction<Data, Variables extends OperationVariables> = {
  /** The variables given here serve every execution, whose own are laid over them. */
  (options: LazyQueryOptions<Data, Variables> & { variables: Variables }): LazyQueryResult<Data, Variables, Partial<Variables>>;
  (options?: LazyQueryOptions<Data, Variables>): LazyQueryResult<Data, Variables, Variables>;
};

export const queryFunction = <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  function useDocumentQuery(...[options]: Optional<Variables, QueryOptions<Data, Variables>>) {
    const { onCompleted, onError, ...queryOptions } = (options ?? {}) as QueryOptions<Data, OperationVariables>;
    const result = useQuery<Data>(document, queryOptions);
    useOutcome(result as Result<Data>, { onCompleted, onError });
    return keepShown(document, result) as unknown as useQuery.Result<Data, Variables, State>;
  };

export const lazyQueryFunction = <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  function useDocumentLazyQuery(options: Prepared<Data, Variables> = {}) {
    const { onCompleted, onError, variables, context, ...queryOptions } = options;
    const { fetchPolicy = 'network-only' } = queryOptions;
    // With the client's own next policy, another answer that comes meanwhile would make it ask for the same thing again.
    const nextFetchPolicy = fetchPolicy === 'network-only' ? fetchPolicy : undefined;
    const [run, result] = useLazyQuery<Data>(document, { nextFetchPolicy, ...queryOptions } as useLazyQuery.Options<Data>);
    useOutcome(result as Result<Data>, { onCompleted, onError });

    const prepared = useRef({ variables, context });
    useLayoutEffect(() => {
      prepared.current = { variables, context };
    });
    // Callers start queries from effects, so the function must stay the same.
    const { client, observable } = result;
    const latest = useRef<symbol>(undefined);
    const execute = useCallback(
      (given: useLazyQuery.ExecOptions = {}) => {
        const execution = (latest.current = Symbol('execution'));
        let onKnown = () => {};
        const known = new Promise<void>((resolve) => (onKnown = resolve)).then(() => observable.getCurrentResult());
        const request = run({
          variables: { ...prepared.current.variables, ...given.variables },
          context: { ...(given.context ?? prepared.current.context), onKnown },
        }).catch(async (error: Error): Promise<Pick<Result<unknown>, 'data' | 'error'>> => {
          // When something else changes its part of the cache, the client drops the request for a new one, whose answer counts.
          const isReplaced = error.name === 'AbortError' && latest.current === execution && observable.hasObservers();
          if (isReplaced) return firstValueFrom(observable.pipe(filter(({ loading }) => !loading)));
          // Whoever waits learns of a failure only where nothing is there to show.
          const shown = observable.getCurrentResult().data ?? recall(client.cache, observable);
          if (!shown) throw error;
          return { data: shown, error };
        });
        const answer = Promise.race([request, known]);
        // The result carries the failure for those who do not wait.
        answer.catch(() => undefined);
        return answer;
      },
      [run, client, observable],
    );
    return [execute, keepShown(document, result)];
  } as LazyQueryFunction<Data, Variables>;

export const suspenseQueryFunction = <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  function useDocumentSuspenseQuery(...[options]: Optional<Variables, useSuspenseQuery.Options<Variables>>) {
    return useSuspenseQuery(
      document as TypedDocumentNode<Data>,
      { ...options } as useSuspenseQuery.Options,
    ) as unknown as useSuspenseQuery.Result<Data, Variables>;
  };

export const mutationFunction = <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  function useDocumentMutation(options?: useMutation.Options<Data, Variables>) {
    return useMutation(
      document as TypedDocumentNode<Data>,
      { ...options } as useMutation.Options<Data>,
    ) as unknown as useMutation.ResultTuple<Data, Variables>;
  };

export const subscriptionFunction = <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  function useDocumentSubscription(...[options]: Optional<Variables, useSubscription.Options<Data, Variables>>) {
    return useSubscription<Data>(document, { ...options } as useSubscription.Options<Data>);
  };

type Loaded = Result<unknown> & Pick<useQuery.Result, 'client' | 'variables' | 'networkStatus'>;

/**
 * What a page shows stays on show: while it is loaded again, and when that fails. Only where there is nothing to show, the result
 * is loading, or holds an error.
 */
function keepShown<Shown extends Loaded>(query: DocumentNode, result: Shown): Shown {
  const { client, variables, error, networkStatus } = result;
  // The client gives up what the cache knows once the first request of a page fails.
  const hasFailed = Boolean(error) || networkStatus === NetworkStatus.refetch;
  const data = result.data ?? (hasFailed ? recall(client.cache, { query, variables }) : undefined);
  return { ...result, data, loading: result.loading && !data, error: data ? undefined : error };
}

function useOutcome<Data>({ data, error, loading }: Result<Data>, { onCompleted, onError }: Outcome<Data>) {
  const tell = useEffectEvent(() => {
    if (loading) return;
    if (error) onError?.(error);
    else if (data) onCompleted?.(data);
  });
  useEffect(() => tell(), [data, error, loading]);
}
