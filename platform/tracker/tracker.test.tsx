import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { secureStore } from '@/platform/device/secureStore';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { comeBack, setOnline } from '@/testing/connectivity';
import { hasUntriedRecords, offlineProgress, sendBehind, sendWaiting } from './offlineProgress';
import { TrackerProvider, useTracker } from './TrackerContext';
import { enterAs, leave } from '@/testing/session';
import { getOwner } from '@/platform/storage/owner';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/uuid', () => ({ ...jest.requireActual('@/platform/device/uuid'), uuidOf: async (text: string) => text }));
jest.mock('@/platform/auth/renewal', () => ({ getServingTokens: async () => undefined }));

const clientConfig = {
  hasNotEnoughTranslations: false,
  lrsConfig: {
    auth: null,
    endpoint: 'http://store.test',
    actor: '{"name":"Mia","mbox_sha1sum":"ab"}',
    language: 'en',
    registration: null,
  },
};
/** The record store, and the user whom the backend finds behind the session's token */
const config = () => {
  const uuid = getOwner()?.replace(/@.*/, '');
  return { clientConfig, currentUser: { uuid, location: [], brand: [] } };
};

type Statement = { id: string; verb: { id: string }; object: { id: string }; actor: object };
const received: Statement[] = [];
const learned = () => received.filter(({ verb }) => !verb.id.endsWith('/visited'));
const contents = () => learned().map(({ object }) => object.id);
let answer: (statement: Statement) => Response | Promise<Response>;
let answerConfig: () => object | null;

async function start() {
  const { client, wrapper: Services } = await createTestClient({ LrsConfig: () => answerConfig() });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Services>
      <TrackerProvider getTokens={() => sessionStorage.getItem('tokens')}>{children}</TrackerProvider>
    </Services>
  );
  const { result } = renderHook(useTracker, { wrapper });
  const queue = (email = 'mia@example.com') => offlineProgress.read(email);
  return { client, queue, tracker: () => result.current };
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  setOnline(true);
  received.length = 0;
  answer = () => new Response('[]');
  answerConfig = config;
  global.fetch = jest.fn(async (_input, init) => {
    const statement = JSON.parse(String(init?.body)) as Statement;
    const response = await answer(statement);
    if (response.ok) received.push(statement);
    return response;
  });
  enterAs('mia@example.com');
});
afterEach(async () => {
  act(leave);
  for (const email of ['mia@example.com', 'june@example.com']) {
    const records = await offlineProgress.read(email);
    await offlineProgress.remove(
      email,
      records.map(({ id }) => id),
    );
  }
});

test('learning is queued until there is a record store, and sent without a name', async () => {
  answerConfig = () => ({ ...config(), clientConfig: { ...clientConfig, lrsConfig: null } });
  const { queue, tracker } = await start();
  expect(tracker()).toMatchObject({ isInitialized: true, isOnlineTracker: false });
  await act(() => tracker().trackProgress('course', 'a', 0));
  expect(await queue()).toMatchObject([{ uuid: 'a', progress: null }]);

  // Nobody has to wait for what was learned online.
  expect(await hasUntriedRecords('mia@example.com')).toBe(false);
  const { trackView } = tracker();

  // The store needs no brand of the profile that fails to load.
  answerConfig = () => ({ ...config(), errors: [{ message: 'Failed', path: ['currentUser', 'brand', 0] }] });
  await waitFor(() => expect(tracker().isOnlineTracker).toBe(true), { timeout: 3000 });
  await waitFor(() => expect(contents()).toEqual(['http://a']));
  // A step that was on its way into the queue as the store was named
  await trackView('article', 'b');
  await waitFor(() => expect(learned()[1]).toMatchObject({ object: { id: 'http://b' }, actor: { mbox_sha1sum: 'ab' } }), { timeout: 3000 });
  expect(learned()[0]!.actor).not.toHaveProperty('name');

  act(() => setOnline(false));
  expect(tracker().isOnlineTracker).toBe(false);
  act(leave);
  expect(tracker().isInitialized).toBe(false);
});

test('after a change of the mail address, the store is told the new one, or that there is none', async () => {
  let actor = '{"mbox_sha1sum":"ab"}';
  const asked = jest.fn(() => ({ ...config(), clientConfig: { ...clientConfig, lrsConfig: { ...clientConfig.lrsConfig, actor } } }));
  answerConfig = asked;
  const { tracker } = await start();
  const change = async (email: string | null, next = actor) => {
    actor = next;
    act(() => sessionStorage.setItem('email', email));
    await waitFor(() => expect(tracker().lrsTracker?.config?.actor).toBe(actor));
  };
  // The profile comes after the start.
  await change('mia@example.com');
  await change(null, '{"account":{"name":"7"}}');
  await change('mia@new.example', '{"mbox_sha1sum":"cd"}');
  expect(asked).toHaveBeenCalledTimes(3);
});

test('a backend without a record store is asked ever more rarely', async () => {
  jest.useFakeTimers();
  const asked = jest.fn(() => null);
  answerConfig = asked;
  const { tracker } = await start();
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(asked.mock.calls.length).toBeGreaterThan(2);
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect(asked.mock.calls.length).toBeLessThan(40);
  answerConfig = config;
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(tracker().isOnlineTracker).toBe(true);
  jest.useRealTimers();
});

test('a record that could not be sent stays, keeps its id, and is sent behind', async () => {
  const { queue, tracker } = await start();
  await waitFor(() => expect(tracker().isOnlineTracker).toBe(true));
  const { put } = offlineProgress;
  let kept = 0;
  const keeping = jest.spyOn(offlineProgress, 'put').mockImplementation(async (...record) => {
    await put(...record);
    kept += 1;
  });
  const tried: string[] = [];
  const keptBefore: number[] = [];
  const untried: boolean[] = [];
  answer = async ({ id }) => {
    tried.push(id);
    keptBefore.push(kept);
    untried.push(await hasUntriedRecords('mia@example.com'));
    return new Response('{"message":"Busy"}', { status: 503 });
  };
  await tracker().launchLesson('course', 'a', '7', 'multi');
  await waitFor(() => expect(untried).toHaveLength(1));
  keeping.mockRestore();
  // An app that ends on the way must find it again, and nothing may keep the user from going on.
  expect([keptBefore, untried]).toEqual([[1], [false]]);
  expect(await queue()).toMatchObject([{ uuid: 'a', brands: '7', platform: 'multi' }]);
  expect(await hasUntriedRecords('mia@example.com')).toBe(false);

  answer = () => new Response('[]');
  act(() => setOnline(false));
  // Whoever opens the lesson again begins it no second time.
  await tracker().launchLesson('course', 'a', '7', 'multi');
  expect(await queue()).toHaveLength(1);
  act(() => setOnline(true));
  await waitFor(async () => expect(await queue()).toEqual([]));
  expect(learned().map(({ id }) => id)).toEqual(tried);
});

test('what waits is sent once, in order and at little cost; what failed or came meanwhile stays', async () => {
  const { queue, tracker } = await start();
  await waitFor(() => expect(tracker().isOnlineTracker).toBe(true));
  const { lrsTracker } = tracker();
  act(() => setOnline(false));
  for (const uuid of ['a', 'b', 'c', ...Array.from({ length: 100 }, (_, index) => `${index}`)]) {
    await tracker().trackView('article', uuid);
  }
  await sendBehind('mia@example.com');

  answer = async ({ object }) => {
    if (object.id === 'http://a') await tracker().trackView('article', 'd');
    return new Response('{}', { status: object.id === 'http://b' ? 500 : 200 });
  };
  const writing = jest.spyOn(secureStore, 'updateItem');
  const send = () => sendWaiting('mia@example.com', lrsTracker!);
  const [left] = await Promise.all([send(), send()]);
  expect(left.map(({ uuid }) => uuid)).toEqual(['b']);
  expect(contents()).toHaveLength(102);
  expect(contents().slice(0, 3)).toEqual(['http://a', 'http://c', 'http://0']);
  expect((await queue()).map(({ uuid }) => uuid)).toEqual(['b', 'd']);
  expect(writing.mock.calls.length).toBeLessThan(10);
});

test('what a network has made malformed arrives from another one, and what the store never takes is given up after days', async () => {
  jest.useFakeTimers({ now: new Date(2030, 4, 9, 12) });
  const pass = (milliseconds = 100) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const refuse = () => new Response('{"message":"No version"}', { status: 400 });
  answer = refuse;
  const { queue, tracker } = await start();
  await pass();
  // The store itself will take none that is called by a number.
  for (const uuid of '12345abcdefghijk') await tracker().trackView('article', uuid);
  await pass();
  const countRequests = async (act: () => void, milliseconds?: number) => {
    jest.mocked(fetch).mockClear();
    act();
    await pass(milliseconds);
    return jest.mocked(fetch).mock.calls.length;
  };
  expect(await countRequests(() => undefined, 600_000)).toBe(0);
  // With the day's visit; on the second return, a few tell enough.
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0.9);
  expect([await countRequests(comeBack), await countRequests(comeBack)]).toEqual([17, 6]);
  expect(await countRequests(() => undefined, 600_000)).toBe(0);
  jest.setSystemTime(new Date(2030, 4, 10));
  expect(await countRequests(comeBack)).toBe(17);

  answer = ({ object }) => (/\d$/.test(object.id) ? refuse() : new Response('[]'));
  // One of the later records is tried.
  chance.mockReturnValueOnce(0.9).mockReturnValueOnce(0);
  act(comeBack);
  await pass();
  expect(contents().sort()).toEqual([...'abcdefghijk'].map((uuid) => `http://${uuid}`));
  for (let day = 11; day <= 15; day++) {
    expect(await queue()).toHaveLength(5);
    for (const hour of [9, 18]) {
      jest.setSystemTime(new Date(2030, 4, day, hour));
      act(comeBack);
      await pass();
    }
  }
  expect(await queue()).toEqual([]);
  chance.mockRestore();
  jest.useRealTimers();
});

test('nothing is recorded for whoever signs in next', async () => {
  const answers: (() => void)[] = [];
  const { client, queue, tracker } = await start();
  await waitFor(() => expect(tracker().isOnlineTracker).toBe(true));
  const ofMia = tracker();

  jest.spyOn(client, 'query').mockImplementation(() => {
    const data = config();
    return new Promise((resolve) => answers.push(() => resolve({ data } as never)));
  });
  act(() => sessionStorage.setItem('language', 'ko'));
  act(() => enterAs('june@example.com'));
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => answers[1]!());
  await act(async () => answers[0]!());
  expect(tracker().lrsTracker?.userId).toBe('june');

  await ofMia.trackView('article', 'a');
  expect(learned()).toEqual([]);
  expect(await queue()).toMatchObject([{ uuid: 'a' }]);
  expect(await queue('june@example.com')).toEqual([]);
});

test('an app that stays open counts a visit on each day that somebody comes back to it, also where the store refuses it at first', async () => {
  jest.useFakeTimers({ now: new Date(2030, 4, 9, 12) });
  const visits = () => received.filter(({ verb }) => verb.id.endsWith('/visited'));
  const pass = () => act(() => jest.advanceTimersByTimeAsync(100));
  await start();
  await pass();
  act(comeBack);
  await pass();
  expect(visits()).toHaveLength(1);
  jest.setSystemTime(new Date(2030, 4, 10, 9));
  answer = () => new Response('{"message":"Busy"}', { status: 503 });
  act(comeBack);
  await pass();
  answer = () => new Response('[]');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(visits()).toHaveLength(2);
  jest.useRealTimers();
});
