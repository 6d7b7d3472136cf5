import { ApolloClient, ApolloLink, gql, InMemoryCache, type DocumentNode, type OperationVariables } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Kind, visit } from 'graphql';
import { of } from 'rxjs';
import type { ReactNode } from 'react';
import { createTestClient } from '@/testing/client';
import { Bundle, FlagType, Language, SortBy, SortOrder } from './generated/schema';
import * as operations from './operations';

const documents = Object.entries(operations).filter(
  (entry): entry is [string, DocumentNode & typeof operations.CurrentUserDocument] => 'kind' in entry[1],
);

const endings: Record<string, string[]> = {
  query: ['Query', 'LazyQuery', 'SuspenseQuery'],
  mutation: ['Mutation'],
  subscription: ['Subscription'],
};

describe('the generated names', () => {
  test('give every operation its functions', () => {
    const expected = documents.flatMap(([name, { definitions }]) =>
      definitions[0]?.kind === Kind.OPERATION_DEFINITION
        ? endings[definitions[0].operation]!.map((ending) => `use${name.replace(/Document$/, '')}${ending}`)
        : [],
    );
    expect(expected).toContain('useRegisterMutation');
    expect(Object.keys(operations)).toEqual(expect.arrayContaining(expected));
  });

  test('keep what goes over the wire apart from what the code says', () => {
    expect(operations.RegisterDocument.definitions[0]).toMatchObject({ name: { value: 'register' } });
    expect(operations.SubscribeEventDocument.definitions[0]).toMatchObject({ name: { value: 'subscribeEvent' } });
    expect([Bundle.Rsm, SortBy.PromoteBlp, SortOrder.Asc]).toEqual(['RSM', 'PromoteBLP', 'ASC']);
    expect([Language.PtBr, Language.PtPt, Language.ZhHantHk]).toEqual(['ptBR', 'ptPt', 'zhHantHk']);
  });
});

test('every document carries each fragment that it reaches once, and no other', () => {
  for (const [name, document] of documents) {
    const reached = new Set<string>();
    visit(document, { FragmentSpread: (spread) => void reached.add(spread.name.value) });
    const [, ...fragments] = document.definitions.map(
      (definition) => definition.kind === Kind.FRAGMENT_DEFINITION && definition.name.value,
    );
    expect([name, fragments.sort()]).toEqual([name, [...reached].sort()]);
  }
});

describe('the generated functions', () => {
  function setUp(answer: (variables: OperationVariables) => ApolloLink.Result) {
    const sent: { variables: OperationVariables; flag: unknown }[] = [];
    const link = new ApolloLink((operation) => {
      sent.push({ variables: operation.variables, flag: operation.getContext().ignoreTargeting });
      return of(answer(operation.variables));
    });
    const client = new ApolloClient({ link, cache: new InMemoryCache() });
    const wrapper = ({ children }: { children: ReactNode }) => <ApolloProvider client={client}>{children}</ApolloProvider>;
    return { sent, wrapper };
  }
  const flagOf = ({ uuid }: OperationVariables) => ({ data: { flagStatus: { __typename: 'FlagStatus', count: 1, flagged: true, uuid } } });

  test('a lazy query lays what an execution gives over what was prepared, and tells of each answer', async () => {
    const { sent, wrapper } = setUp(flagOf);
    const onCompleted = jest.fn();
    const options = { variables: { uuid: 'a', type: FlagType.Like }, context: { ignoreTargeting: true }, onCompleted };
    const { result, rerender } = renderHook(() => operations.useFlagStatusLazyQuery({ ...options, fetchPolicy: 'network-only' }), {
      wrapper,
    });
    const [execute] = result.current;
    rerender();
    expect(result.current[0]).toBe(execute);
    expect(sent).toEqual([]);

    await act(() => execute());
    await act(() => execute({ variables: { uuid: 'b' } }));
    expect(sent).toEqual([
      { variables: { uuid: 'a', type: 'Like' }, flag: true },
      { variables: { uuid: 'b', type: 'Like' }, flag: true },
    ]);
    expect(onCompleted.mock.calls.map(([data]) => data.flagStatus.uuid)).toEqual(['a', 'b']);
    expect(result.current[1].data?.flagStatus?.uuid).toBe('b');
  });

  test.each([
    ['network-only', 1],
    [undefined, 1],
    ['cache-first', 2],
  ] as const)('a lazy query (%s) has its answer also when the cache changes on the way', async (fetchPolicy, requests) => {
    const { client, sent, wrapper } = await createTestClient({ FlagStatus: ({ uuid }) => flagOf({ uuid }).data });
    const variables = { uuid: 'a', type: FlagType.Like };
    const { result } = renderHook(() => operations.useFlagStatusLazyQuery({ variables, fetchPolicy }), {
      wrapper,
    });
    await act(async () => {
      const answer = result.current[0]();
      const part = gql`
        query Part($uuid: String!, $type: FlagType!) {
          flagStatus(uuid: $uuid, type: $type) {
            count
          }
        }
      `;
      client.writeQuery({ query: part, variables, data: { flagStatus: { __typename: 'FlagStatus', count: 7 } } });
      expect((await answer).data?.flagStatus).toMatchObject({ flagged: true });
    });
    expect(sent).toHaveLength(requests);
  });

  test('a query tells of its answer once, or of its error', async () => {
    const variables = { uuid: 'a', type: FlagType.Like };
    for (const [answer, outcome] of [
      [flagOf, 'completed'],
      [() => ({ data: null, errors: [{ message: 'refused' }] }), 'refused'],
    ] as const) {
      const told: string[] = [];
      const { wrapper } = setUp(answer);
      const options = { variables, onCompleted: () => told.push('completed'), onError: (error: Error) => told.push(error.message) };
      const { result, rerender } = renderHook(() => operations.useFlagStatusQuery(options), { wrapper });
      await waitFor(() => expect(result.current.loading).toBe(false));
      rerender();
      expect(told).toEqual([outcome]);
    }
  });
});
