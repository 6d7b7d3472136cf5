/*
 * Tests lists that load page by page, both `usePages` itself and the hooks of single screens. The
 * answers come from a test client, a plain function or an Apollo link, and change between steps to
 * imitate a server whose data moves, fails or lacks a part. Each test waits for the first answer
 * before it changes the next, because what a list does then depends on what it already holds.
 */
import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import { from, of } from 'rxjs';
import { useSocialFeed } from '@/platform/community/posts/useSocialFeed';
import { useBrandProducts } from '@/platform/screens/brand/panels/useBrandProducts';
import { useLeaderboardPager } from '@/platform/screens/leaderboard/useLeaderboardPager';
import { createTestClient } from '@/testing/client';
import { comeBack } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { useBrandsPager } from '@/platform/workplace/pagers';
import { usePages } from './usePages';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

type Items = readonly { id: string }[];
type List = { items: Items; loadMore: () => unknown };

const all = Array.from({ length: 30 }, (_, place) => ({ id: String(place), name: `Number ${place}`, uuid: null }));

// Each row names the operation to answer and wraps its hook into the same `items` and `loadMore`,
// so one test body serves them all.
test.each<[string, string, () => List]>([
  [
    'posts',
    'SocialFeedPosts',
    () => {
      const { state, loadMore } = useSocialFeed({});
      return { items: state.items, loadMore };
    },
  ],
  ['leaders', 'Leaderboard', () => useLeaderboardPager('Global')],
  [
    'products of a brand',
    'PageProducts',
    () => useBrandProducts('1', { items: all.slice(0, 6), meta: { offset: 0, limit: 6, total: 30 } } as never),
  ],
  [
    'brands to choose from',
    'PageOptionBrands',
    () => {
      const { items, onLoadMore } = useBrandsPager([]);
      return { items, loadMore: onLoadMore };
    },
  ],
])('%s that moved to the next page meanwhile stand in the list once', async (_, operation, useList) => {
  let known = all;
  const { wrapper } = await createTestClient({
    [operation]: ({ page: { offset, limit } }) => {
      // The page is cut from `known` at the time of the request, so a later change to the list
      // shifts what an offset points to.
      const page = { items: known.slice(offset, offset + limit), facets: [], meta: { offset, limit, total: known.length }, user: null };
      return { nextPage: page, leaderboard: page };
    },
  });
  const { result } = renderHook(useList, { wrapper });
  await waitFor(() => expect(result.current.items.length).toBeGreaterThan(0));
  const { length } = result.current.items;
  // One new item in front moves the others down a place: offset 6, which began with id 5 + 1, now
  // begins with id 5 again. Without a check for known ids, that item would stand in the list
  // twice.
  known = [{ id: 'new', name: 'New', uuid: null }, ...all];
  await act(async () => result.current.loadMore());
  await waitFor(() => expect(result.current.items.length).toBeGreaterThan(length));
  const ids = result.current.items.map(({ id }) => id);
  expect(ids).toEqual([...new Set(ids)]);
});

test('a list whose length did not come goes on once somebody is back', async () => {
  const answer: { meta?: { total: number } } = {};
  const load = async (offset: number) => ({ items: all.slice(offset, offset + 10), ...answer });
  const { result } = renderHook(() => usePages({ load }));
  // Without `meta` the total falls back to 0, and 10 < 0 leaves nothing more to load. The answer
  // also counts as lacking a part, which is why coming back asks for offset 0 again and then finds
  // a total of 30.
  await waitFor(() => expect([result.current.items.length, result.current.hasMore]).toEqual([10, false]));
  answer.meta = { total: 30 };
  act(comeBack);
  await waitFor(() => expect(result.current.hasMore).toBe(true));
});

test('a list that failed to load anew is loaded anew by the next try, not read on', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const asked: number[] = [];
  let isDown = false;
  const load = async (offset: number) => {
    asked.push(offset);
    return isDown ? undefined : { items: all.slice(offset, offset + 10), meta: { total: 30 } };
  };
  const { result } = renderHook(() => usePages({ load }));
  await waitFor(() => expect(result.current.items).toHaveLength(10));
  isDown = true;
  await act(() => result.current.reload());
  isDown = false;
  await act(() => result.current.loadMore());
  await act(() => result.current.loadMore());
  // The offsets are those of the first load, the failed reload, the retry and the next page. The
  // first `loadMore` finds an error and repeats the failed request from 0; only the second reads
  // on, after the ten items on show.
  expect(asked).toEqual([0, 0, 0, 10]);
});

test('another leaderboard is never empty before it has answered, and until then one’s points stay on show without the place in the last', async () => {
  const user = { __typename: 'LeaderboardUser', id: '1', position: 10, points: 5, totalPoints: 50 };
  // Holds back the answer for Region, so that the renders before it can be observed.
  let answer = () => {};
  const arrival = new Promise<void>((resolve) => (answer = resolve));
  const link = new ApolloLink(({ variables: { location, page } }) => {
    const leaderboard = { __typename: 'Leaderboard', items: all.slice(0, 1), meta: { ...page, total: 1 } };
    if (location === 'Global') return of({ data: { leaderboard: { ...leaderboard, user } } });
    if (location === 'Door') return of({ data: { leaderboard: { ...leaderboard, user: null } } });
    if (location === 'Retailer') return of({ data: { leaderboard: null } });
    return from(arrival.then(() => ({ data: { leaderboard: { ...leaderboard, user: { ...user, position: 2 } } } })));
  });
  const { TestScreen } = testScreen(link);
  const seen: string[] = [];
  const useSeen = (location: 'Global' | 'Region' | 'Retailer' | 'Door') => {
    const { items, isLoading, user: own } = useLeaderboardPager(location);
    seen.push(`${location} ${items.length === 0 ? (isLoading ? 'loads' : 'is empty') : 'is there'}, ${own?.position} with ${own?.points}`);
  };
  const { rerender } = renderHook(useSeen, { wrapper: TestScreen, initialProps: 'Global' });
  await waitFor(() => expect(seen.at(-1)).toBe('Global is there, 10 with 5'));
  rerender('Region');
  await act(async () => answer());
  await waitFor(() => expect(seen.at(-1)).toBe('Region is there, 2 with 5'));
  // Every render is recorded and repeats are merged, so a single render that showed Region as
  // empty, or with the place 10 from Global, would fail here.
  expect([...new Set(seen.filter((state) => state.startsWith('Region')))]).toEqual([
    'Region loads, undefined with 5',
    'Region is there, 2 with 5',
  ]);
  jest.spyOn(console, 'warn').mockImplementation();
  // An answer without a leaderboard leaves the points from before on show but no place. For Door
  // the leaderboard does come, with a null user, and that clears the points too.
  rerender('Retailer');
  await waitFor(() => expect(seen.at(-1)).toBe('Retailer is empty, null with 5'));
  rerender('Door');
  await waitFor(() => expect(seen.at(-1)).toBe('Door is there, undefined with undefined'));
});
