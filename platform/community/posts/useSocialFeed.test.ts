/*
 * Runs the feed hook against a fake backend holding 45 posts, in pages of 20. It loads, is
 * refused, resumes and reaches the end, then checks the offsets and filters that were sent. Last
 * it deletes a post.
 */
import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createTestClient } from '@/testing/client';
import { useSocialFeed } from './useSocialFeed';

test('the feed goes on page by page to its end, and a refused page can be asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let isRefused = false;
  const { wrapper, sent } = await createTestClient({
    SocialFeedPosts: ({ page: { offset, limit } }) => {
      // The last page is short: at offset 40, min(20, 45 - 40) gives 5 items.
      const items = Array.from({ length: Math.min(limit, 45 - offset) }, (_, place) => ({ id: String(offset + place) }));
      return isRefused ? null : { nextPage: { items, facets: [], meta: { offset, limit, total: 45 } } };
    },
  });
  const { result } = renderHook(() => useSocialFeed({ userIds: ['7'], brand: ['1'] }), { wrapper });
  const settle = () => waitFor(() => expect(result.current.loading).toBe(false));
  const loadMore = async () => {
    await act(() => result.current.loadMore());
    await settle();
    return result.current.state.items.length;
  };
  await settle();
  isRefused = true;
  expect(await loadMore()).toBe(20);
  isRefused = false;
  expect([await loadMore(), await loadMore(), await loadMore()]).toEqual([40, 45, 45]);
  // The refused offset 20 appears twice, and the last call, made with all 45 items present, sent
  // nothing.
  expect(sent.map(({ variables }) => variables.page.offset)).toEqual([0, 20, 20, 40]);
  expect(sent[0]!.variables.filters).toEqual({ location: [], tagIds: [], userIds: ['7'], brand: [] });

  act(() => result.current.onDeletePost('3'));
  expect(result.current.state.items.filter(({ isDeleted }) => isDeleted)).toHaveLength(1);
});
