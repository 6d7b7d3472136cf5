/*
 * Keeps the comments of one entity in a reducer and fills it from three sides: pages of first
 * comments, pages of replies, and events from commentsEventSource. First comments go through ask,
 * which supplies the loading flags, the error and retry; replies go around it and touch none of
 * these. Loaded pages are also noted for usePostComment, which needs to know what stood there
 * before a send, and a successful load starts a new count.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useReducer } from 'react';
import type { EntityType } from '@/platform/api/generated/schema';
import { PageCommentsDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { reportCount, useEntityCommentsCount } from './commentCounts';
import type { CommentedEntity } from './commentEvents';
import { commentsEventSource, type ReloadRequest } from './commentsEventSource';
import { noComments, reduceComments } from './commentsState';
import { noteComments } from './lostComments';
import { getTopThread } from './threads';

export const INITIAL_COMMENTS_COUNT = 5;
/**
 * With || an offset of 0 falls back to 10 as well, so the step is not 0.
 */
export const COMMENTS_OFFSET = platformConfigStore.platformConstants.comments.offset || 10;

type Page = { offset: number; limit: number };
/** What is loaded: a page, or all that is shown and what was written meanwhile */
type LoadType = 'nextPageLoading' | 'reloadAfterNewComment';

/** The comments on one thing, which are loaded page by page and follow what is written anywhere in the app */
export function useCommentsList(entityId: number, entityType: EntityType, onReloadCount?: () => Promise<number>) {
  const client = useApolloClient();
  const countComments = useEntityCommentsCount(entityId, entityType);
  const [comments, dispatch] = useReducer(reduceComments, noComments);
  const { activity, error, ask, retry } = useLatestRequest<LoadType>('nextPageLoading');

  // An answer without nextPage is thrown, so that callers do not mistake it for an empty list. The
  // thread is given without its slash, as in 1 for 1/.
  const load = async (page: Page, thread?: string) => {
    const variables = { entityId, entityType, thread, page };
    const { data } = await client.query({ query: PageCommentsDocument, variables, fetchPolicy: 'no-cache' });
    if (!data?.nextPage) throw new Error('The answer holds no comments');
    noteComments({ entityId, entityType }, data.nextPage.items ?? [], thread);
    return data.nextPage;
  };

  const updateCount = () => reportCount({ entityId, entityType }, onReloadCount ?? countComments);

  const loadComments = (page: Page, type: LoadType = 'nextPageLoading') =>
    ask(
      type,
      () => load(page),
      (nextPage) => {
        dispatch({ type: 'nextPage', nextPage });
        void updateCount();
        return nextPage.meta === undefined;
      },
    );

  // Rejects when the load fails, and a caller has to handle that; reloadReplies does so itself.
  const loadReplies = async (thread: string, page: Page) => {
    dispatch({ type: 'replies', thread, nextPage: await load(page, thread.replace('/', '')) });
    void updateCount();
  };

  // One more than is shown leaves room for a new comment: 7 shown ask for 8, while 2 shown ask for
  // the usual 5.
  const reloadComments = () =>
    loadComments({ offset: 0, limit: Math.max(comments.items.length + 1, INITIAL_COMMENTS_COUNT) }, 'reloadAfterNewComment');
  /** Loads the replies that are shown and the new one, at whichever end of the thread it stands. The thread's first comment comes before them. */
  const reloadReplies = (thread: string) => {
    const top = getTopThread(thread);
    const shown = comments.items.find((comment) => comment.thread === top)?.replies.length ?? 0;
    // With 3 replies shown this asks for 4 from offset 1. A failure ends here, since reload does
    // not await the result.
    return loadReplies(top, { offset: 1, limit: shown + 1 }).catch((failure: unknown) =>
      console.warn('Replies stay as they were', failure),
    );
  };

  // As an effect event it reads the values of the current render, while the effect below runs
  // again just for another entity.
  const loadFirst = useEffectEvent(() => void loadComments({ offset: 0, limit: INITIAL_COMMENTS_COUNT }));
  useEffect(() => loadFirst(), [entityId, entityType]);

  const isOwn = (event: CommentedEntity) => event.entityId === entityId && event.entityType === entityType;
  const reload = useEffectEvent(({ thread, written, deleted }: ReloadRequest) => {
    // What the backend has done is seen at once, whatever becomes of the list.
    if (written) dispatch({ type: 'written', comment: written });
    if (deleted) dispatch({ type: 'deleted', comment: deleted });
    // A reply concerns its own thread alone; without a thread the first comments are loaded anew.
    void (thread ? reloadReplies(thread) : reloadComments());
  });
  const isMeant = useEffectEvent(isOwn);
  // Subscribes once per mount. isMeant and reload are effect events, so this one listener still
  // compares with the current entity and sees the current number of comments.
  useEffect(
    () =>
      commentsEventSource.add({
        onRequestReload: (event) => isMeant(event) && reload(event),
        updateComment: (event, update) => isMeant(event) && dispatch({ type: 'commentUpdate', update }),
      }),
    [],
  );

  const state = {
    ...comments,
    isPageLoading: activity === 'nextPageLoading',
    isFirstCommentLoading: activity === 'reloadAfterNewComment',
    hasFailed: error !== undefined,
  };
  return { state, loadComments, loadReplies, reloadComments, reloadReplies, retry };
}
