import '@/testing/brand';
import { ApolloLink, ServerError } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import { type Observable, of, throwError } from 'rxjs';
import { FlagType } from '@/platform/api/generated/schema';
import { createTestClient } from '@/testing/client';
import { comeBack, setOnline } from '@/testing/connectivity';
import { bookmarkWishes, fetchUserBookmarks, heardWishes, showKnownBookmarks, syncOfflineBookmarks } from './bookmarks';
import { requestFlag } from './flags';
import { expectMarks, getMark, markedUuids } from './marks';
import { useBookmarkStatus } from './useBookmarkStatus';
import { useFlagStatus } from './useFlagStatus';
import { enterAs, leave } from '@/testing/session';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const email = 'mia@example.com';

/** A backend that keeps flags, except those that it refuses. Of some, it can't load what it would answer. */
async function start(flagged: string[] = []) {
  const kept = new Set(flagged);
  const refused = new Set<string>();
  const failing = new Set<string>();
  const unlisted = new Set<string>();
  const meanwhile: { act?: () => void } = {};
  const hearts = { areLost: false };
  const status = (uuid: string) => ({ uuid, flagged: kept.has(uuid), count: Number(kept.has(uuid)) });
  const services = await createTestClient({
    FlagStatus: ({ type: _, ...uuids }) =>
      hearts.areLost
        ? null
        : Object.fromEntries(Object.values(uuids as Record<string, string>).map((uuid, index) => [`flag${index}`, status(uuid)])),
    UpdateFlag: ({ uuid, flagged }) => {
      const { act: change } = meanwhile;
      delete meanwhile.act;
      change?.();
      if (refused.has(uuid)) return { updateFlag: null };
      if (flagged) kept.add(uuid);
      else kept.delete(uuid);
      if (failing.has(uuid)) return { updateFlag: { uuid }, errors: [{ message: 'Failed', path: ['updateFlag', 'flagged'] }] };
      return { updateFlag: status(uuid) };
    },
    UserBookmarks: ({ page: { offset, limit } }) => {
      const listed = [...kept].filter((uuid) => !unlisted.has(uuid));
      const items = listed.slice(offset, offset + limit).map((uuid) => (failing.has(uuid) ? null : { uuid }));
      const errors = failing.size > 0 ? [{ message: 'Failed', path: ['bookmarks', 'items', items.indexOf(null)] }] : undefined;
      meanwhile.act?.();
      return { bookmarks: { items, meta: { total: listed.length } }, errors };
    },
  });
  const { sent, wrapper } = services;
  const toggleBookmark = async (uuid: string) => {
    const { result, unmount } = renderHook(() => useBookmarkStatus({ id: uuid, uuid }), { wrapper });
    await act(() => result.current.toggleBookmark());
    unmount();
  };
  const updates = () => sent.flatMap(({ name, variables }) => (name === 'UpdateFlag' ? [[variables.uuid, variables.flagged]] : []));
  return { ...services, kept, refused, failing, unlisted, meanwhile, hearts, updates, toggleBookmark };
}

const isBookmarked = (uuid: string) => getMark(FlagType.Bookmark, uuid)?.status?.flagged;

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  setOnline(true);
  enterAs(email);
});
afterEach(async () => {
  act(leave);
  await bookmarkWishes.remove(
    email,
    (await bookmarkWishes.read(email)).map(({ id }) => id),
  );
});

test('what a list draws bit by bit is asked for at two times, and its first hearts wait for none of the others', async () => {
  const { client, sent } = await start();
  jest.useFakeTimers();
  const drawn: string[] = [];
  for (let place = 0; place < 12; place++) {
    drawn.push(`heart-${place}`);
    requestFlag(client, FlagType.Like, drawn[place]!);
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(sent).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  expect(sent).toHaveLength(2);
  expect(sent.flatMap(({ variables: { type: _, ...uuids } }) => Object.values(uuids))).toEqual(drawn);
});

test('hearts whose request failed are asked for again once somebody comes back', async () => {
  const { hearts, sent, wrapper } = await start(['a']);
  hearts.areLost = true;
  const { result } = renderHook(() => useFlagStatus('a', FlagType.Like), { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.status).toBeUndefined();
  hearts.areLost = false;
  act(comeBack);
  await waitFor(() => expect(result.current.status).toMatchObject({ flagged: true }));
  act(comeBack);
  await new Promise((done) => setTimeout(done, 400));
  expect(sent).toHaveLength(2);
});

test('all hearts of a page are one request, those of an item agree, and a change draws no other item', async () => {
  const { sent, refused, wrapper } = await start(['b']);
  const drawn = { a: 0, b: 0 };
  const heart = (uuid: 'a' | 'b') =>
    renderHook(
      () => {
        drawn[uuid] += 1;
        return useFlagStatus(uuid, FlagType.Like);
      },
      { wrapper },
    ).result;
  const [first, second, other] = [heart('a'), heart('a'), heart('b')];
  expect(first.current.loading).toBe(true);
  await waitFor(() => expect(other.current.status).toMatchObject({ flagged: true, count: 1 }));
  expect(sent.map(({ name }) => name)).toEqual(['FlagStatus']);

  const drawnBefore = drawn.b;
  await act(() => first.current.toggleFlag());
  expect(second.current).toMatchObject({ loading: false, status: { flagged: true, count: 1 } });
  expect(drawn.b).toBe(drawnBefore);

  refused.add('a');
  await act(() => second.current.toggleFlag());
  expect(first.current).toMatchObject({ loading: false, status: { flagged: true } });
});

test('an answer that was asked for before a change, or for somebody who has left, changes nothing', async () => {
  const { client, toggleBookmark } = await start(['a']);
  await fetchUserBookmarks(client);
  const takeIn = expectMarks(FlagType.Bookmark);
  await toggleBookmark('a');
  takeIn([['a', { flagged: true }]]);
  expect(isBookmarked('a')).toBe(false);
  await fetchUserBookmarks(client);
  expect(isBookmarked('a')).toBe(false);

  const late = fetchUserBookmarks(client);
  act(() => enterAs('june@example.com'));
  await late;
  expect(markedUuids(FlagType.Bookmark)).toEqual([]);
});

test('a list that changes while it loads, or lags behind, takes no mark away', async () => {
  const many = Array.from({ length: 150 }, (_, index) => `item ${index}`);
  const { client, kept, refused, unlisted, meanwhile, toggleBookmark } = await start(many);
  await fetchUserBookmarks(client);
  expect(markedUuids(FlagType.Bookmark)).toEqual(many);
  // What comes after it moves up, and one of them past the next page.
  meanwhile.act = () => kept.delete('item 0');
  await fetchUserBookmarks(client);
  expect(markedUuids(FlagType.Bookmark)).toEqual(many);
  delete meanwhile.act;
  await fetchUserBookmarks(client);
  expect(markedUuids(FlagType.Bookmark)).toEqual(many.slice(1));

  unlisted.add('new');
  await toggleBookmark('new');
  await fetchUserBookmarks(client);
  expect(isBookmarked('new')).toBe(true);

  await toggleBookmark('item 1');
  // The backend does it, though its answer doesn't say so.
  meanwhile.act = () => [kept, refused].forEach((uuids) => uuids.add('item 1'));
  await toggleBookmark('item 1');
  await fetchUserBookmarks(client);
  expect(isBookmarked('item 1')).toBe(true);
});

test('a bookmark that fails to load hides no other, and loses no mark', async () => {
  const uuids = ['first', 'second', 'third'];
  const { client, failing, toggleBookmark } = await start(uuids);
  failing.add('third');
  await fetchUserBookmarks(client);
  expect(uuids.map(isBookmarked)).toEqual([true, true, undefined]);
  await toggleBookmark('third');
  failing.add('first');
  await fetchUserBookmarks(client);
  expect(uuids.map(isBookmarked)).toEqual([true, true, true]);
});

test('bookmarks set without internet reach the backend later, and one that it refuses is tried again', async () => {
  const { client, kept, refused, meanwhile, updates, toggleBookmark } = await start(['kept']);
  refused.add('b');
  setOnline(false);
  // The last press counts, whatever the backend has.
  for (const uuid of ['a', 'b', 'kept', 'kept']) await toggleBookmark(uuid);
  expect(['a', 'b', 'kept'].map(isBookmarked)).toEqual([true, true, false]);
  expect(updates()).toEqual([]);

  let shown: boolean | undefined;
  meanwhile.act = () => (shown = getMark(FlagType.Bookmark, 'a')?.next);
  await syncOfflineBookmarks(client, email);
  expect(shown).toBe(true);
  expect(updates()).toEqual([
    ['a', true],
    ['b', true],
    ['kept', false],
  ]);
  expect([...kept]).toEqual(['a']);
  expect(['a', 'b', 'kept'].map(isBookmarked)).toEqual([true, true, false]);

  refused.clear();
  await syncOfflineBookmarks(client, email);
  expect(updates().slice(3)).toEqual([['b', true]]);
  expect(await bookmarkWishes.read(email)).toEqual([]);

  await toggleBookmark('a');
  setOnline(true);
  await toggleBookmark('a');
  expect([updates().at(-1), await bookmarkWishes.read(email)]).toEqual([['a', true], []]);
});

test('a wish that the backend refuses for a week is given up, and one that does not reach it is not', async () => {
  const { client, refused } = await start();
  refused.add('gone');
  await bookmarkWishes.put(email, { id: 'gone', flagged: true });
  await syncOfflineBookmarks(client, email);
  await syncOfflineBookmarks(client, email);
  const [{ refusedSince = 0 } = {}] = await bookmarkWishes.read(email);
  expect(Date.now() - refusedSince).toBeLessThan(10_000);
  const old = { flagged: true, refusedSince: refusedSince - 8 * 24 * 3_600_000 };
  await bookmarkWishes.put(email, { id: 'gone', ...old });
  await syncOfflineBookmarks(client, email);
  expect([await bookmarkWishes.read(email), isBookmarked('gone')]).toEqual([[], false]);

  // Some items are a fault of the backend's own each time.
  await bookmarkWishes.put(email, { id: 'gone', ...old });
  const fault = { message: 'Failed', extensions: { code: '500' } };
  client.setLink(new ApolloLink(() => of({ data: null, errors: [fault] })));
  await syncOfflineBookmarks(client, email);
  expect(await bookmarkWishes.read(email)).toEqual([]);

  await bookmarkWishes.put(email, { id: 'a', ...old });
  client.setLink(new ApolloLink(() => throwError(() => new TypeError('Failed to fetch'))));
  await syncOfflineBookmarks(client, email);
  expect(await bookmarkWishes.read(email)).toEqual([{ id: 'a', ...old }]);
});

test.each<[string, Observable<ApolloLink.Result>]>([
  ['on a line that has just died', throwError(() => new TypeError('Failed to fetch'))],
  [
    'with a token that has just run out',
    throwError(() => new ServerError('No', { response: new Response(null, { status: 401 }), bodyText: '' })),
  ],
  ['while the backend fails', of({ data: null, errors: [{ message: 'Failed', extensions: { code: '500' } }] })],
])('a bookmark pressed %s shows, and is sent once that is over', async (_, answer) => {
  const { client, kept, toggleBookmark } = await start();
  const { link } = client;
  const tried: (string | undefined)[] = [];
  const broken = new ApolloLink(({ operationName }) => {
    tried.push(operationName);
    return answer;
  });
  client.setLink(broken);
  const heard = heardWishes();
  await toggleBookmark('a');
  expect([await bookmarkWishes.read(email), isBookmarked('a')]).toEqual([[{ id: 'a', flagged: true }], true]);
  act(comeBack);
  await waitFor(() => expect(tried).toEqual(['UpdateFlag', 'UpdateFlag', 'UserBookmarks']));
  // An open library has nothing new to load.
  expect(heardWishes()).toBe(heard);

  client.setLink(link);
  act(comeBack);
  await waitFor(async () => expect(await bookmarkWishes.read(email)).toEqual([]));
  expect([...kept]).toEqual(['a']);
  await waitFor(() => expect(heardWishes()).toBe(heard + 1));
});

test('a press on its way is not sent a second time, which could overtake the next one', async () => {
  const { client, meanwhile, updates, toggleBookmark } = await start();
  let syncing: Promise<void> | undefined;
  meanwhile.act = () => (syncing = syncOfflineBookmarks(client, email));
  await toggleBookmark('a');
  await toggleBookmark('a');
  await syncing;
  expect(updates()).toEqual([
    ['a', true],
    ['a', false],
  ]);
});

test('a bookmark that changes while earlier ones are being sent stays as it was left', async () => {
  const { client, kept, meanwhile, toggleBookmark } = await start();
  for (const id of ['a', 'b', 'c']) await bookmarkWishes.put(email, { id, flagged: true });
  await showKnownBookmarks(client, email);
  const changes: Promise<void>[] = [];
  // The second change is made in another tab.
  meanwhile.act = () => changes.push(toggleBookmark('b'), bookmarkWishes.put(email, { id: 'a', flagged: false }));
  await syncOfflineBookmarks(client, email);
  await Promise.all(changes);
  expect([...kept]).toEqual(['a', 'c']);
  expect(await bookmarkWishes.read(email)).toEqual([{ id: 'a', flagged: false }]);
});

test.each([
  ['to hear of the internet', false],
  ['for its answer', true],
])('a press that waits %s is kept for whoever made it', async (_, isSent) => {
  const { refused, meanwhile, updates, toggleBookmark } = await start();
  const comeNext = () => act(() => enterAs('june@example.com'));
  refused.add('a');
  meanwhile.act = comeNext;
  const pressed = toggleBookmark('a');
  if (!isSent) comeNext();
  await pressed;
  expect(updates()).toHaveLength(Number(isSent));
  expect(await bookmarkWishes.read(email)).toEqual([{ id: 'a', flagged: true }]);
});

test('whoever signs in meanwhile gets none of the bookmarks', async () => {
  const { client, sent } = await createTestClient({
    UpdateFlag: ({ uuid }) => {
      enterAs('june@example.com');
      return { updateFlag: { count: 1, flagged: true, uuid } };
    },
  });
  for (const id of ['a', 'b']) await bookmarkWishes.put(email, { id, flagged: true });
  await syncOfflineBookmarks(client, email);
  expect(sent.map(({ name, variables }) => [name, variables.uuid])).toEqual([['UpdateFlag', 'a']]);
  expect(await bookmarkWishes.read(email)).toEqual([{ id: 'b', flagged: true }]);
});
