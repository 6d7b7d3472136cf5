import { type ApolloClient, gql, type OperationVariables } from '@apollo/client';
import { waitFor } from '@testing-library/react';
import type { DocumentNode } from 'graphql';
import { operationsHash } from '@/platform/api/generated/cache';
import { FlagType } from '@/platform/api/generated/schema';
import {
  ArticleCommentsCountDocument,
  ArticleUnitDocument,
  LrsConfigDocument,
  UpdateFlagDocument,
  UserVerificationDocument,
} from '@/platform/api/operations';
import { setOnline } from '@/testing/connectivity';
import { createClient } from './createClient';
import type { ClientOptions } from './options';
import { RECENTLY_SEARCHED } from './recentlySearched';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const sent: { operationName: string; headers: Record<string, string> }[] = [];
let stored = new Map<string, string>();
let answer: (operationName: string, authorization: string) => Response | Promise<Response>;
let token: string;
let email: string | undefined;
let login: string;
const renewToken = jest.fn();
const onAnswer = jest.fn();

/** A client of an earlier test that still stores something finds that test's device. */
class Storage {
  private device = stored;
  getItem = async (key: string) => this.device.get(key);
  setItem = (key: string, value: string) => void this.device.set(key, value);
  removeItem = (key: string) => void this.device.delete(key);
}

const owners: { here?: string; onDevice?: string } = {};

const options: ClientOptions = {
  dev: false,
  version: '1.8.0',
  platform: 'multi',
  bffUri: 'http://backend.test/graphql',
  wsUrl: 'ws://backend.test/graphql',
  getAccessTokenHeader: async () => `Bearer ${token}`,
  renewToken,
  onAnswer,
  getLanguage: () => 'en',
  getEmail: () => email,
  getLogin: () => login,
  getOwner: () => owners.here,
  getStoredOwner: async () => owners.onDevice,
  PersistentStorage: Storage,
};

const reply = (data: unknown) => new Response(JSON.stringify({ data }), { headers: { 'content-type': 'application/json' } });
const refusal = () => new Response('', { status: 401 });
const lrsConfig = { clientConfig: null, currentUser: null };

let client: ApolloClient;
beforeEach(async () => {
  setOnline(true);
  sent.length = 0;
  stored = new Map();
  token = 'old';
  email = 'mia@example.com';
  login = 'first';
  renewToken.mockReset().mockImplementation(async () => {
    token = 'new';
    return { token_type: 'Bearer', access_token: 'new' };
  });
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  global.fetch = jest.fn(async (_input, init) => {
    const { operationName } = JSON.parse(String(init?.body)) as { operationName: string };
    const headers = Object.fromEntries(new Headers(init?.headers));
    sent.push({ operationName, headers });
    return answer(operationName, headers.authorization ?? '');
  });
  client = await createClient(options);
});

const ask = () => client.query({ query: LrsConfigDocument });
const toggle = () => client.mutate({ mutation: UpdateFlagDocument, variables: { flagged: true, uuid: '1', type: FlagType.Bookmark } });

test('a refused token is renewed and the request sent once more', async () => {
  answer = (_name, authorization) => (authorization === 'Bearer new' ? reply(lrsConfig) : refusal());
  await Promise.all([ask(), ask(), ask()]);
  expect(sent.map(({ headers }) => headers.authorization)).toEqual([...Array(3).fill('Bearer old'), ...Array(3).fill('Bearer new')]);
  expect(sent[3]!.headers).toMatchObject({ email: 'mia@example.com', platform: 'multi', 'targeting-brands': '[]' });
});

test('a refusal that comes after the renewal takes the new token', async () => {
  let refuse = () => {};
  const late = new Promise<Response>((resolve) => (refuse = () => resolve(refusal())));
  answer = (_name, authorization) => (authorization === 'Bearer new' ? reply(lrsConfig) : sent.length === 1 ? late : refusal());
  const first = ask();
  await ask();
  refuse();
  await first;
  expect(renewToken).toHaveBeenCalledTimes(1);
});

test('a second refusal reaches the caller, and no third request follows', async () => {
  answer = refusal;
  await expect(ask()).rejects.toMatchObject({ statusCode: 401 });
  expect(sent).toHaveLength(2);
});

test('an answer with neither data nor errors is a failure', async () => {
  answer = () => reply(null);
  await expect(ask()).rejects.toThrow('The answer is empty');
});

test('what fails while the app is away is asked again in front, but never sent again where it changes data', async () => {
  const show = (visibilityState: DocumentVisibilityState) => {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  answer = () => new Response('', { status: 500 });
  jest.mocked(console.error).mockClear();
  show('hidden');
  await expect(toggle()).rejects.toThrow();
  expect(sent).toHaveLength(1);
  const asked = ask();
  await waitFor(() => expect(console.error).toHaveBeenCalledTimes(2));
  expect(sent).toHaveLength(2);
  answer = () => reply(lrsConfig);
  show('visible');
  await asked;
  expect(sent).toHaveLength(3);
  // The token may have run out meanwhile; one that serves is not renewed.
  expect(renewToken.mock.calls.map(([, force]) => force)).toEqual([false]);
});

test.each(['before its refusal', 'before it is renewed'])('what somebody did is never sent for whoever signs in %s', async (moment) => {
  const signIn = () => {
    login = 'next';
    token = 'of June';
  };
  answer = () => {
    if (moment === 'before its refusal') signIn();
    return refusal();
  };
  renewToken.mockImplementation(async () => {
    signIn();
    return { token_type: 'Bearer', access_token: token };
  });
  await expect(toggle()).rejects.toMatchObject({ statusCode: 401 });
  expect(sent).toHaveLength(1);
});

test('signing in never renews, and no secret reaches the log', async () => {
  answer = refusal;
  email = undefined;
  const variables = { email: 'mia@example.com', password: 'Sample-pass1', isSso: false };
  await expect(client.query({ query: UserVerificationDocument, variables })).rejects.toThrow();
  expect(renewToken).not.toHaveBeenCalled();
  expect(sent[0]!.headers).not.toHaveProperty('email');
  const log = JSON.stringify(jest.mocked(console.error).mock.calls);
  expect(log).toContain('UserVerification');
  expect(log).toContain('mia@example.com');
  expect(log).not.toContain('Sample-pass1');
});

test('losing the connection ends the request', async () => {
  answer = () => new Promise<Response>(() => undefined);
  global.fetch = jest.fn(
    (_input, init) =>
      new Promise<Response>((_resolve, reject) => init!.signal!.addEventListener('abort', () => reject(new Error('aborted')))),
  );
  setOnline(null);
  // A phone says several times that it knows nothing yet.
  setTimeout(() => [null, true, false].forEach(setOnline), 50);
  await expect(ask()).rejects.toThrow('The Internet connection was lost while making a request to the server.');
});

test('an answer that comes to a halt ends the request, and so does the failure that only phones know', async () => {
  jest.useFakeTimers();
  global.fetch = jest.fn(async (_input, init) => {
    const halted = new ReadableStream({ start: (body) => init!.signal!.addEventListener('abort', () => body.error(new Error('aborted'))) });
    return new Response(halted, { headers: { 'content-type': 'application/json' } });
  });
  const asked = expect(ask()).rejects.toThrow(TypeError);
  await jest.advanceTimersByTimeAsync(30_000);
  await asked;
  jest.useRealTimers();

  global.fetch = jest.fn(() => Promise.reject(new Error('fetch failed: timeout')));
  await expect(ask()).rejects.toThrow(TypeError);
});

test('without internet, what was loaded before answers, and whoever shows it gets the latest once the internet is back', async () => {
  const comments = (commentCount: number) => ({ article: { __typename: 'BlogDetailsBFF', commentCount } });
  const query = { query: ArticleCommentsCountDocument, variables: { id: '1' } };
  onAnswer.mockClear();
  answer = () => reply(comments(1));
  await client.query(query);

  answer = () => Promise.reject(new TypeError('Failed to fetch'));
  await expect(client.query(query)).rejects.toThrow('Failed to fetch');
  setOnline(false);
  await expect(client.query({ ...query, variables: { id: '2' } })).rejects.toThrow('Internet');
  await expect(client.query(query)).rejects.toThrow('Internet');
  owners.here = 'mia';
  const shown: unknown[] = [];
  const watching = client.watchQuery(query).subscribe(({ data, loading }) => !loading && shown.push(data));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(shown).toEqual([comments(1)]);

  answer = () => reply(comments(2));
  setOnline(true);
  await waitFor(() => expect(shown).toEqual([comments(1), comments(2)]));
  // Only the backend's own answers are news.
  expect(onAnswer.mock.calls.map(([data]) => data)).toEqual([comments(1), comments(2)]);
  watching.unsubscribe();
  owners.here = undefined;
});

test('a query for one detail leaves what is cached of the rest', () => {
  const article = { __typename: 'BlogDetailsBFF', uuid: 'a', sourceName: 'Roses', brand: null, bundle: null };
  const articleUnit = { ...article, preview: null, gallery: null, platform: null, points: 5 };
  const variables = { id: '1' };
  client.writeQuery({ query: ArticleUnitDocument, variables, data: { articleUnit } });
  client.writeQuery({ query: ArticleCommentsCountDocument, variables, data: { article: { commentCount: 2 } } });
  expect(client.readQuery({ query: ArticleUnitDocument, variables })).toEqual({ articleUnit });

  const item = (image: object) => ({
    item: { __typename: 'Product', id: '1', preview: { __typename: 'MediaContent', image: { __typename: 'ImageDTO', ...image } } },
  });
  const askFor = (field: string) => ({ query: gql(`{ item { id preview { image { ${field} } } } }`) });
  client.writeQuery({ ...askFor('type'), data: item({ type: 'image' }) });
  client.writeQuery({ ...askFor('url'), data: item({ url: '/1.jpg' }) });
  expect(client.readQuery(askFor('type'))).toEqual(item({ type: 'image' }));
});

describe('the stored cache', () => {
  const searched = { recentlySearched: ['rose'] };
  // Nobody who sees a page can close the app any sooner.
  const see = () => jest.advanceTimersByTimeAsync(200);
  beforeEach(async () => {
    jest.useFakeTimers();
    client = await createClient(options);
  });
  afterEach(() => void jest.useRealTimers());

  const readSearched = (from: ApolloClient) => from.readQuery({ query: RECENTLY_SEARCHED });

  test('keeps the recent searches, and counts as none when it is damaged', async () => {
    client.writeQuery({ query: RECENTLY_SEARCHED, data: searched });
    await see();
    expect(readSearched(await createClient(options))).toEqual(searched);
    stored.set('graphql-cache', '{"ROOT');
    expect(readSearched(await createClient(options))).toBeNull();
  });

  test('belongs to the session that the device keeps', async () => {
    const restart = async (here?: string, onDevice?: string) => {
      Object.assign(owners, { here, onDevice });
      client = await createClient(options);
      const known = readSearched(client);
      client.writeQuery({ query: RECENTLY_SEARCHED, data: searched });
      await see();
      return [known !== null, JSON.parse(stored.get('graphql-cache') ?? '{}').owner];
    };
    expect(await restart('june')).toEqual([false, undefined]);
    expect(stored.has('graphql-cache')).toBe(false);
    expect(await restart('mia', 'mia')).toEqual([false, 'mia']);
    expect(await restart('mia', 'june')).toEqual([false, 'mia']);
    expect(await restart('mia', 'mia')).toEqual([true, 'mia']);
    Object.assign(owners, { here: undefined, onDevice: undefined });
  });

  const article = gql`
    query Article($id: String!) {
      blogDetailsBFF(id: $id) {
        id
        text
      }
    }
  `;
  const rose = { blogDetailsBFF: { __typename: 'BlogDetailsBFF', id: '7', text: 'A rose' } };
  type Known = { query: DocumentNode; variables?: OperationVariables; data?: Record<string, unknown> };
  const openArticle: Known = { query: article, variables: { id: '7' } };
  const list = (name: string, field: string, page = 0): Required<Known> => ({
    query: gql(`query ${name}($page: Int) { ${field}(page: $page) { text } }`),
    variables: { page },
    data: { [field]: { __typename: 'List', text: 'x'.repeat(60_000) } },
  });
  const home = list('HomePage', 'bannersBFF');
  const blog = (page: number) => list('PageBlogs', 'blogBFF', page);

  test('once it is full, forgets what was used longest ago, home last, and never what is on show', async () => {
    // Of an earlier version
    const lists = Array.from({ length: 15 }, (_, index) => [`blogBFF({"brand":${index}})`, blog(0).data.blogBFF]);
    stored.set('graphql-cache', JSON.stringify({ content: { ROOT_QUERY: Object.fromEntries(lists) }, pages: [] }));
    client = await createClient(options);
    const seen: unknown[] = [];
    answer = () => reply(rose);
    client.watchQuery(openArticle).subscribe(({ data, loading }) => void (loading || seen.push(data)));
    client.writeQuery(home);
    // A page that asks for the same
    client.writeQuery({ ...home, query: list('BrandLanding', 'bannersBFF').query });
    client.writeQuery({ query: RECENTLY_SEARCHED, data: searched });
    for (let page = 1; page <= 30; page++) {
      // Somebody comes back to the first page again and again.
      [page, 1].forEach((opened) => client.writeQuery(blog(opened)));
      await see();
      expect(stored.get('graphql-cache')!.length).toBeLessThanOrEqual(1_000_000);
    }
    expect([seen, sent.length]).toEqual([[rose], 1]);

    const restarted = await createClient(options);
    for (const device of [client, restarted]) {
      const known = [openArticle, home, { query: RECENTLY_SEARCHED }, ...[1, 21, 25, 30, 2].map(blog)];
      expect(known.map((query) => device.readQuery(query) !== null)).toEqual([...Array(7).fill(true), false]);
    }
  });

  test('holds what is marked, and no more of what an earlier version left', async () => {
    const cities = list('Cities', 'citiesBFF');
    client.writeQuery({ ...openArticle, data: rose });
    client.writeQuery(cities);
    await see();
    expect(client.readQuery(cities)).not.toBeNull();
    const restarted = await createClient(options);
    expect([openArticle, cities].map((query) => restarted.readQuery(query))).toEqual([rose, null]);

    const content = {
      ...(client.extract() as object),
      ROOT_SUBSCRIPTION: { 'lessonCreated({"authToken":"secret"})': 'x'.repeat(2_000_000) },
    };
    stored.set('graphql-cache', JSON.stringify({ content, pages: ['blogDetailsBFF({"id":"7"})'] }));
    client = await createClient(options);
    client.writeQuery({ query: RECENTLY_SEARCHED, data: searched });
    await see();
    expect([openArticle, cities].map((query) => client.readQuery(query))).toEqual([rose, null]);
    expect(stored.get('graphql-cache')!.length).toBeLessThan(1000);
  });
  describe('of a page that lacks a part', () => {
    const known = { __typename: 'BlogDetailsBFF', id: '7' };
    const name = 'blogDetailsBFF({"id":"7"})';
    const held = (gaps: string[], operations?: string) => ({
      operations,
      answers: [['Article{"id":"7"}', { names: [name], isLast: false, gaps }]],
    });
    const openWithout = async (answers: object) => {
      Object.assign(owners, { here: 'mia', onDevice: 'mia' });
      const content = { ROOT_QUERY: { __typename: 'Query', [name]: known } };
      stored.set('graphql-cache', JSON.stringify({ owner: 'mia', content, ...answers }));
      client = await createClient(options);
      answer = () => Promise.reject(new TypeError('Failed to fetch'));
      return client.query(openArticle).finally(() => Object.assign(owners, { here: undefined, onDevice: undefined }));
    };
    test.each([
      ['this version', held(['.blogDetailsBFF.text'], operationsHash)],
      ['a version that asked for less', held([])],
      ['earlier versions', { answers: [[name, false]] }],
      ['the first versions', {}],
    ])('shows without internet what %s have stored', async (_, answers) => {
      expect((await openWithout(answers)).data).toEqual({ blogDetailsBFF: known });
    });
    test('shows nothing where the page had come whole', async () => {
      await expect(openWithout(held([], operationsHash))).rejects.toThrow('Failed to fetch');
    });
  });
});
