import { type ApolloClient, gql, type TypedDocumentNode } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useReloadAfterOutage } from '@/platform/utils/screenFocus';
import { comeBack, setOnline } from '@/testing/connectivity';
import { createClient } from './client/createClient';
import { lazyQueryFunction, queryFunction } from './operationFunctions';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

type Item = { __typename: string; id: string; title: string; related?: { __typename: string; id: string; title: string } | null };
type Data = { item?: Item | null; settings?: { __typename: string; theme: string } | null };

// The device keeps the answers to queries of this name.
const document = gql`
  query Event($id: ID!) {
    item(id: $id) {
      id
      title
      related {
        id
        title
      }
    }
    settings(id: $id) {
      theme
    }
  }
` as TypedDocumentNode<Data, { id: string }>;
const useItem = queryFunction(document);
const useLazyItem = lazyQueryFunction(document);

const related = { __typename: 'Related', id: 'r', title: 'Lips' };
const item = (id: string, title = 'Rose') => ({ __typename: 'Item', id, title, related });
const settings = { __typename: 'Settings', theme: 'dark' };
const refused = (code: string, ...path: string[]) => ({ errors: [{ message: 'Failed', path, extensions: { code } }] });
const failed = (...path: string[]) => refused('500', ...path);

const json = (body: object, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
const page = (status: number) => () => new Response('<html>Access denied</html>', { status, headers: { 'content-type': 'text/html' } });

const answers = {
  complete: () => json({ data: { item: item('1', 'Peony'), settings } }),
  'without a part': () => json({ data: { item: { ...item('1', 'Peony'), related: null }, settings }, ...failed('item', 'related') }),
  'without a part, and without a word on which': () =>
    json({ data: { item: { ...item('1', 'Peony'), related: null }, settings }, errors: [{ message: 'Failed' }] }),
  'without what accompanies it': () => json({ data: { item: item('1', 'Peony'), settings: null }, ...failed('settings') }),
  'without the item': () => json({ data: { item: null, settings }, ...failed('item') }),
  'that there is none': () => json({ data: { item: null, settings } }),
  'that it is gone': () => json({ data: { item: null, settings }, ...refused('404', 'item') }),
  refused: () => json({ data: null, ...failed() }),
  'of a broken server': page(502),
  'of a firewall': page(403),
  'of a login page': page(200),
  'in another shape': () => json({ status: 'ok' }),
  'that never comes': () => Promise.reject(new TypeError('Failed to fetch')),
};

let client: ApolloClient;
let answer: (variables: { id: string }) => Response | Promise<Response>;
const fetch = jest.fn(async (_input: unknown, init?: RequestInit) => answer(JSON.parse(String(init?.body)).variables));

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  global.fetch = fetch as never;
  fetch.mockClear();
  client = await createClient({
    dev: false,
    version: '1.8.0',
    platform: 'multi',
    bffUri: 'http://backend.test/graphql',
    wsUrl: 'ws://backend.test/graphql',
    getAccessTokenHeader: async () => 'Bearer token',
    renewToken: async () => null,
    getLanguage: () => 'en',
    getEmail: () => 'mia@example.com',
    getLogin: () => 'first',
    getOwner: () => 'mia@example.com',
    getStoredOwner: async () => 'mia@example.com',
    PersistentStorage: class {
      getItem = async () => undefined;
      setItem = () => undefined;
      removeItem = () => undefined;
    },
  });
});

const wrapper = ({ children }: { children: ReactNode }) => <ApolloProvider client={client}>{children}</ApolloProvider>;

function open(id = '1') {
  const view = renderHook((given: { id: string }) => useItem({ variables: given }), { wrapper, initialProps: { id } });
  const settle = () => waitFor(() => expect(view.result.current.loading).toBe(false));
  return { ...view, settle };
}

/** Longer than what failed waits for its next try */
const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 400)));

type Kind = keyof typeof answers;

describe('an answer', () => {
  test.each<[Kind, Partial<Data> | undefined, string | undefined]>([
    ['complete', { item: item('1', 'Peony'), settings }, undefined],
    ['without a part', { item: { ...item('1', 'Peony'), related: undefined }, settings }, undefined],
    ['without a part, and without a word on which', { item: { ...item('1', 'Peony'), related: undefined }, settings }, undefined],
    ['without what accompanies it', { item: item('1', 'Peony'), settings: undefined }, undefined],
    ['without the item', undefined, 'Failed'],
    ['that there is none', { item: null, settings }, undefined],
    ['that it is gone', { item: null, settings }, undefined],
    ['refused', undefined, 'Failed'],
    ['of a broken server', undefined, 'Response not successful: Received status code 502'],
    ['of a firewall', undefined, 'The answer is not from the backend'],
    ['of a login page', undefined, 'The answer is not from the backend'],
    ['in another shape', undefined, 'The answer is not from the backend'],
    ['that never comes', undefined, 'Failed to fetch'],
  ])('%s shows what has come, or why there is nothing', async (kind, data, message) => {
    answer = answers[kind];
    const { result, settle } = open();
    await settle();
    expect(result.current.data).toEqual(data);
    expect(result.current.error?.message).toBe(message);
  });

  test.each<[Kind, Partial<Data>]>([
    ['complete', { item: item('1', 'Peony'), settings }],
    ['without a part', { item: item('1', 'Peony'), settings }],
    ['without a part, and without a word on which', { item: item('1', 'Peony'), settings }],
    ['without what accompanies it', { item: item('1', 'Peony'), settings }],
    ['without the item', { item: item('1'), settings }],
    ['that there is none', { item: null, settings }],
    ['that it is gone', { item: null, settings }],
    ['refused', { item: item('1'), settings }],
    ['of a broken server', { item: item('1'), settings }],
    ['of a firewall', { item: item('1'), settings }],
    ['that never comes', { item: item('1'), settings }],
  ])('%s takes nothing away from a page but what the backend says is gone', async (kind, data) => {
    answer = () => json({ data: { item: item('1'), settings } });
    const { result, settle, unmount } = open();
    await settle();
    answer = answers[kind];
    const loading: boolean[] = [];
    await act(async () => {
      const again = result.current.refetch().catch(() => undefined);
      loading.push(result.current.loading);
      await again;
    });
    expect(result.current).toMatchObject({ data, loading: false, error: undefined });
    expect(loading).toEqual([false]);

    // Whoever opens the page anew finds it, too.
    unmount();
    const anew = open();
    await anew.settle();
    expect(anew.result.current).toMatchObject({ data, error: undefined });
  });
});

/** The item as another page knows it, which has asked for less of its related one */
const writeTeaser = () => {
  const query = gql`
    query Teaser {
      item(id: "1") {
        id
        title
        related {
          id
        }
      }
    }
  `;
  client.writeQuery({ query, data: { item: { __typename: 'Item', id: '1', title: 'Rose', related: { __typename: 'Related', id: 'r' } } } });
};

test('a part that failed is not filled with half of it, which another page has asked for, and takes no known page away', async () => {
  writeTeaser();
  answer = answers['without a part'];
  const data = { item: { ...item('1', 'Peony'), related: undefined }, settings };
  for (const next of [answers.refused, answers['that never comes'], answers.refused]) {
    const { result, settle, unmount } = open();
    await settle();
    expect(result.current.data).toEqual(data);
    await act(async () => writeTeaser());
    await rest();
    expect(result.current.data).toEqual({ ...data, item: { ...data.item, title: 'Rose' } });
    unmount();
    data.item.title = 'Rose';
    answer = next;
  }
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('what is known of an item stays though a part of it had failed before it failed as a whole', async () => {
  answer = answers['without a part'];
  const { result, settle } = open();
  await settle();
  answer = answers['without the item'];
  await act(() => result.current.refetch());
  expect(result.current.data).toEqual({ item: { ...item('1', 'Peony'), related: undefined }, settings });
});

test('what failed while a list loaded anew stays, though what holds it has no id', async () => {
  const list = (total: number | null) => ({
    articles: { __typename: 'ContentPage', items: [item('1')], meta: { __typename: 'Meta', limit: 10, total } },
  });
  const useList = queryFunction(gql`
    query Articles {
      articles {
        items {
          id
          title
          related {
            id
            title
          }
        }
        meta {
          limit
          total
        }
      }
    }
  `);
  answer = () => json({ data: list(30) });
  const { result } = renderHook(() => useList(), { wrapper });
  await waitFor(() => expect(result.current.data).toEqual(list(30)));
  answer = () => json({ data: list(null), ...failed('articles', 'meta', 'total') });
  await act(() => result.current.refetch());
  expect(result.current.data).toEqual(list(30));
});

test('what failed of a part in a list stays, but not where another part has taken its place', async () => {
  const link = (address: string, title: string | null) => ({ __typename: 'BrandLink', link: address, title });
  const query = gql`
    query Brand {
      brand {
        id
        links {
          link
          title
        }
      }
    }
  `;
  const load = async (...links: object[]) => {
    const errors = [{ message: 'Failed', path: ['brand', 'links', 0, 'title'] }];
    answer = () =>
      json({ data: { brand: { __typename: 'BrandDetails', id: '1', links } }, errors: fetch.mock.calls.length > 1 ? errors : [] });
    return (await client.query<{ brand: { links: object[] } }>({ query })).data?.brand.links;
  };
  const known = [link('a', 'First'), link('b', 'Second')];
  expect(await load(...known)).toEqual(known);
  expect(await load(link('a', null), link('b', 'Second'))).toEqual(known);
  expect(await load(link('b', null))).toEqual([{ __typename: 'BrandLink', link: 'b' }]);
});

test('what one person’s page lacked is asked for where the next one opens it', async () => {
  answer = answers['without a part'];
  const question = { query: document, variables: { id: '1' }, fetchPolicy: 'cache-first' } as const;
  await client.query(question);
  await client.clearStore();
  const teaser = gql`
    query Teaser {
      item(id: "1") {
        id
        title
      }
      settings(id: "1") {
        theme
      }
    }
  `;
  client.writeQuery({ query: teaser, data: { item: { __typename: 'Item', id: '1', title: 'Rose' }, settings } });
  answer = answers.complete;
  expect((await client.query(question)).data).toEqual({ item: item('1', 'Peony'), settings });
});

test('a page that lacked a part opens also once all of it was forgotten', async () => {
  answer = answers['without a part'];
  const question = { query: document, variables: { id: '1' }, fetchPolicy: 'cache-first' } as const;
  await client.query(question);
  ['item', 'settings'].forEach((fieldName) => client.cache.evict({ fieldName }));
  answer = answers.complete;
  expect((await client.query(question)).data).toEqual({ item: item('1', 'Peony'), settings });
});

test('the device answers what is shown where no word of the backend comes, but nothing that would replace a copy', async () => {
  const ask = (context?: object) => client.query({ query: document, variables: { id: '1' }, fetchPolicy: 'no-cache', context });
  answer = () => json({ data: { item: item('1'), settings } });
  await client.query({ query: document, variables: { id: '1' } });
  for (const kind of ['of a broken server', 'of a firewall', 'of a login page', 'that never comes'] as const) {
    answer = answers[kind];
    for (const isOnline of [true, false]) {
      setOnline(isOnline);
      expect((await ask()).data).toEqual({ item: item('1'), settings });
      await expect(ask({ needsAll: true })).rejects.toThrow();
    }
  }
  setOnline(true);
  answer = answers.refused;
  await expect(ask()).rejects.toThrow('Failed');
});

test('a page that lacks a part, and most of a card, is taken from nobody, whether no answer comes or a refusal', async () => {
  const useCards = queryFunction(gql`
    query Cards {
      cards {
        id
        title
        related {
          id
          title
        }
        progress
      }
      settings {
        theme
      }
    }
  `);
  const cards = [
    { __typename: 'Card', id: '1', title: null, related: null, progress: null },
    { ...item('2'), progress: 1 },
  ];
  // Where a field must be there, the error names it, and what lacks it is missing.
  const errors = [['title'], ['related', 'title'], ['progress']].map((path) => ({ message: 'Failed', path: ['cards', 0, ...path] }));
  answer = () => json({ data: { cards, settings: null }, errors: [...errors, ...failed('settings').errors] });
  for (const next of [answers.refused, answers['of a broken server'], answers['that never comes'], answers.refused]) {
    const { result, rerender, unmount } = renderHook(() => useCards(), { wrapper });
    await waitFor(() => expect(result.current.loading).toBe(false));
    const { data } = result.current;
    rerender();
    // Pages would take another object for news.
    expect(result.current.data).toBe(data);
    expect(result.current.data).toEqual({
      cards: [
        { __typename: 'Card', id: '1' },
        { ...item('2'), progress: 1 },
      ],
    });
    unmount();
    answer = next;
  }
});

test('a list of which another page has asked for less is no known page', async () => {
  const list = (name: string, fields: string) =>
    gql(`query ${name} { list { ${fields} } }`) as TypedDocumentNode<object, Record<string, never>>;
  client.writeQuery({ query: list('Names', 'id'), data: { list: [{ __typename: 'Topic', id: '1' }] } });
  answer = answers.refused;
  const { result } = renderHook(() => queryFunction(list('Topics', 'id field'))(), { wrapper });
  await waitFor(() => expect(result.current.error?.message).toBe('Failed'));
});

test('a page stays known though another has asked for fewer sizes of its pictures', async () => {
  const story = (name: string, sizes: string) =>
    gql(`query ${name} { media { id style { ${sizes} } } }`) as TypedDocumentNode<object, Record<string, never>>;
  const write = (name: string, sizes: object) => {
    const style = { __typename: 'ImageStyles', ...sizes };
    client.writeQuery({ query: story(name, Object.keys(sizes).join(' ')), data: { media: [{ __typename: 'Media', id: '1', style }] } });
  };
  write('OurStory', { sm: 'a', lg: 'b', xl: 'c' });
  write('Preview', { sm: 'a' });
  answer = answers.refused;
  const { result } = renderHook(() => queryFunction(story('OurStory', 'sm lg xl'))(), { wrapper });
  await waitFor(() => expect(result.current.data).toMatchObject({ media: [{ style: { sm: 'a' } }] }));
});

test('a page that is known shows while the backend keeps silent, and still takes the answer', async () => {
  answer = () => json({ data: { item: item('1'), settings } });
  const known = open();
  await known.settle();
  known.unmount();
  let arrive = (_: Response) => {};
  answer = () => new Promise((resolve) => (arrive = resolve));
  jest.useFakeTimers();
  const { result } = renderHook(() => ({ page: useItem({ variables: { id: '1' } }), load: useLazyItem()[0] }), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(result.current.page.loading).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(result.current.page).toMatchObject({ loading: false, data: { item: { title: 'Rose' } } });
  await act(async () => arrive(answers.complete()));
  expect(result.current.page.data?.item?.title).toBe('Peony');

  const waiting = result.current.load({ variables: { id: '1' } });
  await act(() => jest.advanceTimersByTimeAsync(3100));
  expect((await waiting).data?.item?.title).toBe('Peony');

  // An item that was not there may have been published since.
  client.writeQuery({ query: document, variables: { id: '2' }, data: { item: null, settings } });
  const other = renderHook(() => useItem({ variables: { id: '2' } }), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(3100));
  expect(other.result.current.loading).toBe(true);
  await act(async () => arrive(answers['of a broken server']()));
  expect(other.result.current).toMatchObject({ data: undefined, error: { statusCode: 502 } });

  const landing = { __typename: 'Landing', title: 'Lips' };
  const showKnown = async (name: string, data: { landing: object | null }) => {
    const query = gql(`query ${name} { landing { title } }`) as TypedDocumentNode<typeof data, Record<string, never>>;
    client.writeQuery({ query, data });
    const view = renderHook(() => queryFunction(query)(), { wrapper });
    await act(() => jest.advanceTimersByTimeAsync(3100));
    return view.result.current.data;
  };
  expect(await showKnown('CustomLanding', { landing: null })).toEqual({ landing: null });
  expect(await showKnown('NotKept', { landing })).toBeUndefined();
  jest.useRealTimers();
});

test('a list whose items failed is no empty list', async () => {
  answer = () => json({ data: { list: { __typename: 'List', items: null, total: 30 } }, ...failed('list', 'items') });
  await expect(
    client.query({
      query: gql`
        query List {
          list {
            items {
              id
            }
            total
          }
        }
      `,
    }),
  ).rejects.toThrow('Failed');
});

test('a change is done though a part of its answer failed, and only then', async () => {
  const save = () =>
    client.mutate<{ save: Item }>({
      mutation: gql`
        mutation Save {
          save {
            id
            title
            related {
              id
            }
          }
        }
      `,
    });
  answer = () => json({ data: { save: { ...item('1'), related: null } }, ...failed('save', 'related') });
  expect((await save()).data?.save.title).toBe('Rose');
  answer = () => json({ data: { save: null }, ...failed('save') });
  await expect(save()).rejects.toThrow('Failed');
});

test('a server that names no errors is no failing one', async () => {
  const save = gql(`mutation Save { save { id title } }`) as TypedDocumentNode<{ save: Item }, Record<string, never>>;
  jest.mocked(console.error).mockClear();
  for (const errors of [null, []]) {
    answer = () => json({ data: { save: item('1') }, errors });
    expect((await client.mutate({ mutation: save })).data?.save.title).toBe('Rose');
    answer = () => json({ data: null, errors });
    await expect(client.query({ query: document, variables: { id: '1' } })).rejects.toThrow('The answer is empty');
  }
  expect(console.error).not.toHaveBeenCalled();
});

test('a list holds things alone, whatever the backend sends in the place of one', async () => {
  const query = gql(`query Cards { cards { id title } }`) as TypedDocumentNode<object, Record<string, never>>;
  const card = (id: string, title: string | null) => ({ __typename: 'Card', id, title });
  answer = () => json({ data: { cards: [null, card('1', 'Rose')] } });
  expect((await client.query({ query })).data).toEqual({ cards: [card('1', 'Rose')] });
  const errors = [[0], [2, 'title']].map((place) => ({ message: 'Failed', path: ['cards', ...place] }));
  answer = () => json({ data: { cards: [null, card('1', null), card('2', null)] }, errors });
  const cards = [card('1', null), { __typename: 'Card', id: '2' }];
  expect((await client.query({ query })).data).toEqual({ cards });
  answer = () => json({ data: { cards: [null] }, errors });
  expect((await client.query({ query })).data).toEqual({ cards });
});

test('what failed or came incomplete is asked for again once the app is in front and online, and nothing else', async () => {
  const first = [answers.complete, page(403), answers['without what accompanies it'], answers['that it is gone']];
  answer = ({ id }) => first[Number(id) - 1]!();
  const views = ['1', '2', '3', '4'].map((id) => open(id));
  for (const { settle } of views) await settle();
  fetch.mockClear();
  answer = ({ id }) => json({ data: { item: item(id), settings } });
  await act(async () => comeBack());
  await waitFor(() => expect(views[1]!.result.current.data?.item?.id).toBe('2'));
  await waitFor(() => expect(views[2]!.result.current.data?.settings).toEqual(settings));
  await waitFor(() => expect(views[3]!.result.current.data?.item?.id).toBe('4'));
  expect(fetch.mock.calls.map(([, init]) => JSON.parse(String(init?.body)).variables.id)).toEqual(['2', '3', '4']);

  fetch.mockClear();
  await act(async () => comeBack());
  await rest();
  expect(fetch).not.toHaveBeenCalled();
});

test('a page that loads anew by itself after an outage asks once, also where that failed the last time', async () => {
  answer = answers.complete;
  const useLiveItem = () => {
    const shown = useItem({ variables: { id: '1' } });
    useReloadAfterOutage(shown.refetch);
    return shown;
  };
  const { result } = renderHook(useLiveItem, { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  answer = answers.refused;
  for (let outage = 0; outage < 2; outage++) {
    fetch.mockClear();
    act(() => setOnline(false));
    act(() => setOnline(true));
    await rest();
    expect(fetch).toHaveBeenCalledTimes(1);
  }
});

test('a page shows the item that it is about, whatever comes late', async () => {
  let arrive = (_: Response) => {};
  answer = ({ id }) => (id === '1' ? new Promise((resolve) => (arrive = resolve)) : json({ data: { item: item(id), settings } }));
  const { result, rerender, settle } = open('1');
  rerender({ id: '2' });
  await settle();
  await act(async () => arrive(answers.complete()));
  expect(result.current.data?.item?.id).toBe('2');

  answer = answers.refused;
  rerender({ id: '3' });
  await settle();
  expect(result.current.data).toBeUndefined();
  expect(result.current.error?.message).toBe('Failed');
});

test('who waits for a page learns of a failure only where nothing is there to show', async () => {
  answer = ({ id }) => json({ data: { item: item(id), settings } });
  const known = open('1');
  await known.settle();
  known.unmount();
  answer = answers.refused;
  const { result } = renderHook(() => useLazyItem(), { wrapper });
  const load = (id: string) => act(() => result.current[0]({ variables: { id } }));
  expect((await load('1')).data?.item?.id).toBe('1');
  expect(result.current[1]).toMatchObject({ data: { item: { id: '1' } }, error: undefined });
  await expect(load('2')).rejects.toThrow('Failed');
});
