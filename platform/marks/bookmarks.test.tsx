import { act, renderHook } from '@testing-library/react';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { setOnline } from '@/testing/connectivity';
import { readOfflineBookmarks, sessionBookmarksVar, writeOfflineBookmarks } from './bookmarks';
import { syncOfflineBookmarks } from './syncOfflineBookmarks';
import { useBookmarkStatus } from './useBookmarkStatus';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

test('bookmarks set without internet reach the backend later, and one that it refuses is tried again', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  sessionStorage.setItem('email', 'mia@example.com');
  const refused = new Set(['b']);
  const kept = new Set<string>();
  const { client, sent, wrapper } = await createTestClient({
    UpdateFlag: ({ uuid, flagged }) => {
      if (refused.has(uuid)) return null;
      if (flagged) kept.add(uuid);
      else kept.delete(uuid);
      return { updateFlag: { count: 1, flagged, uuid } };
    },
    UserBookmarks: () => ({ bookmarks: { items: [...kept].map((uuid) => ({ uuid })), meta: { total: kept.size } } }),
  });
  const updates = () => sent.flatMap(({ name, variables }) => (name === 'UpdateFlag' ? [[variables.uuid, variables.flagged]] : []));
  const toggle = async (uuid: string) => {
    const { result, unmount } = renderHook(() => useBookmarkStatus({ id: uuid, uuid }), { wrapper });
    await act(() => result.current.toggleBookmark());
    unmount();
  };

  setOnline(false);
  for (const uuid of ['a', 'b', 'c', 'c']) await toggle(uuid);
  expect(sessionBookmarksVar()).toEqual({ a: true, b: true, c: false });
  expect(updates()).toEqual([]);

  await syncOfflineBookmarks(client, 'mia@example.com');
  expect(updates()).toEqual([
    ['a', true],
    ['b', true],
    ['c', false],
  ]);
  expect(sessionBookmarksVar()).toEqual({ a: true });

  refused.clear();
  await syncOfflineBookmarks(client, 'mia@example.com');
  expect(updates().slice(3)).toEqual([['b', true]]);
  expect(sessionBookmarksVar()).toEqual({ a: true, b: true });

  await toggle('a');
  setOnline(true);
  await toggle('a');
  expect([updates().at(-1), sessionBookmarksVar().a]).toEqual([['a', true], true]);
  expect(readOfflineBookmarks(client, 'mia@example.com')).toEqual({});
});

test('whoever signs in meanwhile gets none of the bookmarks', async () => {
  sessionStorage.setItem('email', 'mia@example.com');
  const { client, sent } = await createTestClient({
    UpdateFlag: ({ uuid }) => {
      sessionStorage.setItem('email', 'june@example.com');
      return { updateFlag: { count: 1, flagged: true, uuid } };
    },
  });
  writeOfflineBookmarks(client, 'mia@example.com', { a: true, b: true });
  await syncOfflineBookmarks(client, 'mia@example.com');
  expect(sent.map(({ name, variables }) => [name, variables.uuid])).toEqual([['UpdateFlag', 'a']]);
  expect(readOfflineBookmarks(client, 'mia@example.com')).toEqual({ b: true });
});
