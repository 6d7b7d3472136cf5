/*
 * Posts through usePostComment while the backend loses a request or an answer, and checks that
 * what was meant stands there once. openThread renders the hook beside the list, since the list's
 * first load notes which comments were there before the first try. The tests then compare what the
 * backend holds with the draft that remains.
 */
import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { logout } from '@/platform/auth/session';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { type CommentTask, getDraft, writeDraft } from './drafts';
import type { Comment } from './threads';
import { useCommentsList } from './useCommentsList';
import { usePostComment } from './usePostComment';
import { enterAs } from '@/testing/session';

/**
 * Mia's older comment has these very words, so a retry that compared words alone would take the
 * old one for the new.
 */
const ANSWER = 'Thank you!';
/** Ids grow from one thread to the next. */
let lastId = 0;

type Start = { isEmpty?: boolean; isListLate?: boolean };

/** A thread in which Mia answers two colleagues, or an item without comments. The backend may be cut off before it hears of something, or before it answers. */
async function openThread({ isEmpty = false, isListLate = false }: Start = {}) {
  // Each thread gets an entity id of its own, so that drafts and notes left by an earlier test do
  // not count here.
  const entity = { entityId: ++lastId, entityType: 'Node' } as const;
  jest.spyOn(console, 'warn').mockImplementation();
  const write = (body: string, author = 'mia') => {
    const id = ++lastId;
    return { id: String(id), thread: `1.${id}/`, body, author: { id: author }, created: Date.now() / 1000 };
  };
  const thread = isEmpty ? [] : [write('First', 'ana'), write('Second', 'ben'), write(ANSWER)];
  const count = thread.length;
  const backend = { cut: undefined as 'request' | 'answer' | undefined, onList: () => undefined as unknown, isListDown: isListLate };
  // A cut serves one mutation and is then cleared. With 'request' it throws before work, so the
  // thread stays as it was; with 'answer' it throws after work, so the comment stands although the
  // sender sees a failure.
  const meet = <Result>(work: () => Result): Result => {
    const { cut } = backend;
    backend.cut = undefined;
    if (cut === 'request') throw new Error('Nobody hears of it');
    const result = work();
    if (cut === 'answer') throw new Error('The answer is lost');
    return result;
  };
  const { wrapper } = await createTestClient({
    PageComments: ({ page }) => {
      backend.onList();
      if (backend.isListDown) return null;
      return { nextPage: { items: thread.toReversed(), meta: { ...page, total: thread.length } } };
    },
    CreateComment: ({ comment }) =>
      meet(() => {
        thread.push(write(comment as string));
        return { createComment: thread.at(-1) };
      }),
    // Changes the comment in place, so written() shows the new words where the old ones stood.
    EditComment: ({ commentId, comment }) =>
      meet(() => ({
        editComment: Object.assign(
          thread.find(({ id }) => id === String(commentId))!,
          { body: comment as string },
        ),
      })),
  });
  const { result } = renderHook(
    () => {
      const { state, reloadComments } = useCommentsList(entity.entityId, entity.entityType, async () => thread.length);
      return { post: usePostComment(), isLoading: state.isPageLoading, reloadComments };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  backend.isListDown = false;
  // The number is a place in the thread, counted from 1: 1 answers First, 2 answers Second. In an
  // empty thread it is ignored.
  const answer = (id: number): CommentTask =>
    isEmpty ? { mode: 'new-comment', ...entity } : { mode: 'reply', ...entity, comment: thread[id - 1] as unknown as Comment };
  return {
    backend,
    post: (to: number, text: string, cut?: 'request' | 'answer') => {
      backend.cut = cut;
      writeDraft(answer(to), text);
      return act(() => result.current.post(answer(to), text));
    },
    draft: (to: number) => getDraft(answer(to)),
    empty: (to: number) => writeDraft(answer(to), undefined),
    reloadList: () => act(() => result.current.reloadComments()),
    before: () => thread.slice(0, count).map(({ body }) => body),
    written: () => thread.slice(count).map(({ body }) => body),
  };
}

beforeEach(() => {
  enterAs('mia@example.com');
  sessionStorage.setItem('userData', { id: 'mia' });
});

test('the first comment of all stands there once, though its answer was lost', async () => {
  const { post, written } = await openThread({ isEmpty: true });
  expect(await post(1, ANSWER, 'answer')).toBe(false);
  expect(await post(1, ANSWER)).toBe(true);
  expect(written()).toEqual([ANSWER]);
});

test.each([
  ['never load', 'request', true],
  ['load only at the second try', 'answer', false],
] as const)('people write where the comments of others %s', async (_, cut, isListDown) => {
  // In the first case nothing arrived and the list does not answer, so the second try sends. In
  // the second case the comment arrived and the list now shows it, so nothing is sent again.
  const { post, backend, written } = await openThread({ isEmpty: true, isListLate: true });
  backend.isListDown = true;
  expect(await post(1, ANSWER, cut)).toBe(false);
  backend.isListDown = isListDown;
  expect(await post(1, ANSWER)).toBe(true);
  expect(written()).toEqual([ANSWER]);
});

test.each([
  ['the same words', 'answer', ANSWER],
  ['the same words', 'request', ANSWER],
  ['other words', 'request', 'Well done!'],
] as const)('where the list had not loaded, %s after a lost %s stand there once, beside those of last week', async (_, cut, text) => {
  // The list has noted nothing, so the first try loads the newest comments itself before it sends.
  // That is how last week's equal words are told from the lost ones.
  const { post, written, before } = await openThread({ isListLate: true });
  expect(await post(1, ANSWER, cut)).toBe(false);
  expect(await post(1, text)).toBe(true);
  expect([before(), written()]).toEqual([['First', 'Second', ANSWER], [text]]);
});

test('the same words to two colleagues are two answers, though one needs a second try', async () => {
  const { post, draft, written } = await openThread();
  expect(await post(1, ANSWER, 'request')).toBe(false);
  expect(draft(1)).toMatchObject({ text: ANSWER, hasFailed: true });
  // This answer has the author and the words of the one lost above; the retry to the first
  // colleague must not take it for its own.
  expect(await post(2, ANSWER)).toBe(true);
  expect(await post(1, ANSWER)).toBe(true);
  expect(written()).toEqual([ANSWER, ANSWER]);
  expect(draft(1)).toBeUndefined();
});

test('an answer that had arrived is changed by the next try, and stands there once', async () => {
  const { post, written } = await openThread();
  await post(1, 'Thank yuo!', 'answer');
  // This try finds the misspelt comment and edits it, and the edit's answer is lost too. The next
  // one finds the words already right and sends nothing.
  await post(1, 'Thank you', 'answer');
  expect(written()).toEqual(['Thank you']);
  expect(await post(1, 'Thank you')).toBe(true);
  expect(written()).toEqual(['Thank you']);
});

test.each([
  ['the same words', false, ANSWER, [ANSWER]],
  ['other words', false, 'Well done!', ['Well done!']],
  ['other words once the first ones are on show', true, 'Well done!', [ANSWER, 'Well done!']],
])('whoever empties the field after a lost answer and types %s gets what was meant', async (_, isShown, text, expected) => {
  const { post, draft, empty, reloadList, written } = await openThread();
  await post(1, ANSWER, 'answer');
  if (isShown) await reloadList();
  // Emptying removes the words but not the memory of the lost try, so other words still correct
  // that comment. Once the reloaded list has shown it, they make a second comment instead.
  empty(1);
  expect(draft(1)?.text).toBeUndefined();
  // Equal words are found at once and nothing is sent, so the first post succeeds and its cut
  // stays unused. Otherwise that post loses its answer, and the second one finds the comment.
  expect((await post(1, text, 'answer')) || (await post(1, text))).toBe(true);
  expect(written()).toEqual(expected);
  expect(draft(1)).toBeUndefined();
});

test('a second try that is still looking for the first one is not posted for whoever signs in next', async () => {
  const { post, backend, written } = await openThread();
  await post(1, ANSWER, 'request');
  // The logout happens during the look for the lost comment, so checkLogin stops the try before
  // anything is sent.
  backend.onList = logout;
  expect(await post(1, ANSWER)).toBe(false);
  expect(written()).toEqual([]);
});
