/*
 * Runs useCommentsList and the comment counters against a test client whose answers the tests
 * change on the way. openComments renders the list over a mutable backend object, and later steps
 * reach the list through its own methods or through commentsEventSource, as other parts of the app
 * would. Counts outlive a single test, so the tests about counters use entity ids of their own.
 */
import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createTestClient } from '@/testing/client';
import { hearCommentCounts, useCommentsCount, useLiveCommentsCount } from './commentCounts';
import { commentsEventSource } from './commentsEventSource';
import { useCommentsList } from './useCommentsList';

const entity = { entityId: 12, entityType: 'Node' } as const;
const author = (id: number) => ({ id: `author of ${id}`, firstName: 'Ana', lastName: 'Silva', photo: null });
const reply = (top: number, id: number) => ({
  id: String(id),
  uuid: `uuid ${id}`,
  thread: `${top}.${id}/`,
  body: `Reply ${id}`,
  created: 0,
  changed: null,
  isChanged: false,
  replyCount: 0,
  author: author(id),
});
/** Comment 1 has the replies 13, 12 and 11, comment 2 has none. */
const replies = [13, 12, 11].map((id) => reply(1, id));
/**
 * The backend sends comment 1 with its three replies, of which the list shows just the newest at
 * first. The body comes from reply, so comment 2 reads "Reply 2".
 */
const comment = (id: number) => ({
  ...reply(0, id),
  thread: `${id}/`,
  replyCount: id === 1 ? replies.length : 0,
  replies: id === 1 ? replies : [],
});

async function openComments() {
  jest.spyOn(console, 'warn').mockImplementation();
  // Comments stand newest first. A thread begins with its first comment, so its replies start at
  // offset 1: comment 1, 13, 12, 11.
  const backend = { comments: [2, 1].map(comment), thread: [comment(1), ...replies], isDown: false };
  const { wrapper, sent } = await createTestClient({
    // Reads backend at each request, so a change made by a test counts from the next request on.
    // Null gives an answer without nextPage, on which the list's load throws.
    PageComments: ({ thread, page: { offset, limit } }) => {
      const all = thread ? backend.thread : backend.comments;
      const meta = { offset, limit, total: all.length };
      return backend.isDown ? null : { nextPage: { items: all.slice(offset, offset + limit), meta } };
    },
  });
  // The count comes from this callback, so no CommentsCount request is sent and sent holds page
  // requests alone.
  const { result } = renderHook(() => useCommentsList(entity.entityId, entity.entityType, async () => backend.comments.length), {
    wrapper,
  });
  await waitFor(() => expect(result.current.state.isPageLoading).toBe(false));
  const shownReplies = () => result.current.state.items.find(({ id }) => id === '1')!.replies.map(({ id }) => id);
  return { backend, sent, result, shownReplies };
}

test('a thread opens with its newest reply, goes on with older ones, and shows a new one however much of it is open', async () => {
  const { backend, result, shownReplies } = await openComments();
  expect(shownReplies()).toEqual(['13']);
  await act(() => result.current.loadReplies('1/', { offset: 1, limit: 5 }));
  expect(shownReplies()).toEqual(['13', '12', '11']);
  expect(result.current.state.items[1]!.replies[0]!.replyTo?.id).toBe('author of 1');

  backend.thread.splice(1, 0, reply(1, 14) as never);
  // Thread 1.12/ lies within 1/, so the replies of 1/ are reloaded. Three are shown, which makes
  // the page offset 1, limit 4 and brings in 14 as well.
  await act(async () => commentsEventSource.requestReload({ ...entity, thread: '1.12/' }));
  await waitFor(() => expect(shownReplies()).toEqual(['14', '13', '12', '11']));
  expect(result.current.state.items[1]!.replyCount).toBe(4);
});

test('a new reply shows as well where the backend puts it last', async () => {
  const { backend, result, shownReplies } = await openComments();
  // Oldest first: a page with just as many replies as were shown before would end at 13 and miss
  // 14.
  backend.thread = [comment(1), ...replies.toReversed()];
  await act(() => result.current.loadReplies('1/', { offset: 1, limit: 5 }));
  backend.thread.push(reply(1, 14) as never);
  await act(async () => commentsEventSource.requestReload({ ...entity, thread: '1/' }));
  await waitFor(() => expect(shownReplies()).toEqual(['11', '12', '13', '14']));
});

test('replies that come after the comments were loaded anew leave no gap', async () => {
  const { result, shownReplies } = await openComments();
  await act(() => result.current.loadReplies('1/', { offset: 1, limit: 2 }));
  expect(shownReplies()).toEqual(['13', '12']);
  await act(() => result.current.reloadComments());
  // The reload has cut the thread back to 13. This page begins at offset 3 with reply 11, so
  // adding it would leave out 12; the list drops it instead.
  await act(() => result.current.loadReplies('1/', { offset: 3, limit: 2 }));
  expect(shownReplies()).toEqual(['13']);
});

test('comments that fail to load leave what is there, and no loader', async () => {
  const { backend, result } = await openComments();
  backend.isDown = true;
  await act(() => result.current.reloadComments());
  const { items, isFirstCommentLoading, hasFailed } = result.current.state;
  expect([items.length, isFirstCommentLoading, hasFailed]).toEqual([2, false, true]);
});

test('what was written or deleted is seen though the list fails to load, and the same is asked for again', async () => {
  const { backend, sent, result } = await openComments();
  // The total comes first, then the ids: 2 comments, plus the written 3, minus the deleted 2, give
  // [2, '3', '1'].
  const shown = () => [result.current.state.meta.total, ...result.current.state.items.map(({ id }) => id)];
  backend.isDown = true;
  await act(async () => commentsEventSource.requestReload({ ...entity, written: comment(3) }));
  await act(async () => commentsEventSource.requestReload({ ...entity, deleted: comment(2) }));
  await waitFor(() => expect(result.current.state.hasFailed).toBe(true));
  expect(shown()).toEqual([2, '3', '1']);
  // The reply is put before 13 and raises replyCount from 3 to 4, although the reload of the
  // thread fails.
  await act(async () => commentsEventSource.requestReload({ ...entity, thread: '1/', written: reply(1, 14) }));
  expect(result.current.state.items[1]).toMatchObject({ replyCount: 4, replies: [{ id: '14' }, { id: '13' }] });

  Object.assign(backend, { isDown: false, comments: [4, 3, 1].map(comment) });
  // Reloading replies does not go through ask, so retry repeats the list's own reload from offset
  // 0, which brings in comment 4 too.
  await act(async () => void (await result.current.retry()));
  expect(shown()).toEqual([3, '4', '3', '1']);
  expect(sent.at(-1)!.variables).toMatchObject({ page: { offset: 0 } });
});

test('only what is told of the same thing changes a list', async () => {
  const { sent, result } = await openComments();
  const update = { ...result.current.state.items[0]!, body: 'Edited' };
  await act(async () => commentsEventSource.updateComment({ ...entity, entityType: 'SocialPost' }, update));
  await act(async () => commentsEventSource.requestReload({ ...entity, entityId: 13 }));
  expect(result.current.state.items[0]!.body).toBe('Reply 2');
  expect(sent).toHaveLength(1);
  await act(async () => commentsEventSource.updateComment(entity, update));
  expect(result.current.state.items[0]!.body).toBe('Edited');
  expect(commentsEventSource.getCount(entity)).toBe(2);
});

test('comments on an item that does not say how many it has are counted, and an answer that fails changes nothing', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let isDown = false;
  const { wrapper, sent } = await createTestClient({
    PageComments: () => ({ nextPage: { items: [comment(2)], meta: { offset: 0, limit: 1, total: 1 } } }),
    CommentsCount: () => (isDown ? null : { nextPage: { meta: { total: 7 } } }),
  });
  const open = (entityId: number) => {
    // Same id, two types: the count for the social post must reach its own counter and leave the
    // other one at the fallback of 3.
    const useCounts = () => {
      useCommentsList(entityId, 'SocialPost');
      return [useLiveCommentsCount(entityId, 3, 'SocialPost'), useLiveCommentsCount(entityId, 3)];
    };
    return renderHook(useCounts, { wrapper }).result;
  };
  const counts = open(40);
  await waitFor(() => expect(counts.current).toEqual([7, 3]));
  expect(sent).toContainEqual({ name: 'CommentsCount', variables: { entityId: 40, entityType: 'SocialPost' } });
  const useCount = () => {
    useCommentsCount(42, 'Node');
    return useLiveCommentsCount(42, 3);
  };
  const { result: count } = renderHook(useCount, { wrapper });
  await waitFor(() => expect(count.current).toBe(7));
  isDown = true;
  const unknown = open(41);
  await waitFor(() => expect(console.warn).toHaveBeenCalled());
  expect(unknown.current).toEqual([3, 3]);
});

test('a counter follows what was asked last, whether a page, a list or another counter has asked', () => {
  // The id is a string here and the number 60 in the update below; both mean the same entity. The
  // first counter follows nodes, the second social posts.
  const { result } = renderHook(() => [useLiveCommentsCount('60', 3), useLiveCommentsCount('60', 1, 'SocialPost')]);
  const hear = (commentCount: number | null, askedAt: number) => {
    const item = { __typename: 'ExtendedEntityTeaser', id: '60', commentCount };
    act(() => hearCommentCounts({ home: { sections: [{ items: [null, item] }] } }, askedAt));
    return result.current;
  };
  expect(result.current).toEqual([3, 1]);
  act(() => commentsEventSource.updateCommentsCount({ entityId: 60, entityType: 'Node' }, 4, performance.now()));
  expect(result.current).toEqual([4, 1]);
  // This 3 was asked for a second before the 4, so it is ignored. The 6 was asked for later and
  // wins, and a null count, though later still, carries no number to show.
  expect(hear(3, performance.now() - 1000)).toEqual([4, 1]);
  expect(hear(6, performance.now() + 1000)).toEqual([6, 1]);
  expect(hear(null, performance.now() + 2000)).toEqual([6, 1]);
  act(() => hearCommentCounts({ post: { __typename: 'PostDTO', id: '60', commentCount: 2 } }, performance.now()));
  expect(result.current).toEqual([6, 2]);

  // Comments belong to numbers: other items say their count themselves.
  act(() => hearCommentCounts({ id: 'rose', commentCount: 9 }, performance.now()));
  // Neither id is a number. If both became NaN and served as a key, peony would show the 9 of
  // rose.
  expect(renderHook(() => useLiveCommentsCount('peony', 3)).result.current).toBe(3);
});

test('a number that was asked for earlier replaces no newer one', async () => {
  const { wrapper, sent } = await createTestClient({ CommentsCount: () => ({ nextPage: { meta: { total: 4 } } }) });
  const useCount = () => {
    useCommentsCount(61, 'Node');
    return useLiveCommentsCount(61);
  };
  // Mounting asks for the count. The 5 heard next has a later time, so the 4 that arrives within
  // the 50 ms must not replace it.
  const { result } = renderHook(useCount, { wrapper });
  act(() => hearCommentCounts({ __typename: 'ExtendedEntityTeaser', id: '61', commentCount: 5 }, performance.now()));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect([sent.length, result.current]).toEqual([1, 5]);
});
