import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import type { EntityType } from '@/platform/api/generated/schema';
import { PageCommentsDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { useEntityCommentsCount } from './commentCounts';
import type { CommentedEntity } from './commentEvents';
import { commentsEventSource } from './commentsEventSource';
import { type LoadType, noComments, reduceComments } from './commentsState';
import { noteComments } from './lostComments';
import { getTopThread } from './threads';

export const INITIAL_COMMENTS_COUNT = 5;
export const COMMENTS_OFFSET = platformConfigStore.platformConstants.comments.offset || 10;

type Page = { offset: number; limit: number };

/** The comments on one thing, which are loaded page by page and follow what is written anywhere in the app */
export function useCommentsList(entityId: number, entityType: EntityType, onReloadCount?: () => Promise<number>) {
  const client = useApolloClient();
  const countComments = useEntityCommentsCount(entityId, entityType);
  const [state, dispatch] = useReducer(reduceComments, noComments);
  const latestLoad = useRef(0);

  const ask = async (page: Page, thread?: string) => {
    const variables = { entityId, entityType, thread, page };
    const { data } = await client.query({ query: PageCommentsDocument, variables, fetchPolicy: 'no-cache' });
    if (!data?.nextPage) throw new Error('The answer holds no comments');
    noteComments({ entityId, entityType }, data.nextPage.items ?? [], thread);
    return data.nextPage;
  };

  const updateCount = () =>
    (onReloadCount ?? countComments)().then(
      (count) => commentsEventSource.updateCommentsCount({ entityId, entityType }, count),
      (error: unknown) => console.warn('The comments are not counted', error),
    );

  const loadComments = async (page: Page, type: LoadType = 'nextPageLoading') => {
    const load = ++latestLoad.current;
    dispatch({ type });
    const nextPage = await ask(page).catch((error: unknown) => console.warn('The comments are not loaded', error));
    // What was asked for later knows more.
    if (load !== latestLoad.current) return;
    if (!nextPage) return dispatch({ type: 'nextPageFailed' });
    dispatch({ type: 'nextPage', nextPage });
    await updateCount();
  };

  const loadReplies = async (thread: string, page: Page) => {
    dispatch({ type: 'repliesLoading', thread });
    try {
      dispatch({ type: 'replies', thread, nextPage: await ask(page, thread.replace('/', '')) });
      await updateCount();
    } catch (error) {
      console.warn('The replies are not loaded', error);
      dispatch({ type: 'repliesFailed', thread });
    }
  };

  const reloadComments = () => loadComments({ offset: 0, limit: state.items.length + 1 }, 'reloadAfterNewComment');
  /** Loads the replies that are shown and the new one, at whichever end of the thread it stands. The thread's first comment comes before them. */
  const reloadReplies = (thread: string) => {
    const top = getTopThread(thread);
    const shown = state.items.find((comment) => comment.thread === top)?.replies.length ?? 0;
    return loadReplies(top, { offset: 1, limit: shown + 1 });
  };

  const loadFirst = useEffectEvent(() => void loadComments({ offset: 0, limit: INITIAL_COMMENTS_COUNT }));
  useEffect(() => loadFirst(), [entityId, entityType]);

  const isOwn = (event: CommentedEntity) => event.entityId === entityId && event.entityType === entityType;
  const reload = useEffectEvent((thread?: string | null) => void (thread ? reloadReplies(thread) : reloadComments()));
  const isMeant = useEffectEvent(isOwn);
  useEffect(
    () =>
      commentsEventSource.add({
        onRequestReload: (event) => isMeant(event) && reload(event.thread),
        updateComment: (event, update) => isMeant(event) && dispatch({ type: 'commentUpdate', update }),
      }),
    [],
  );

  return { state, loadComments, loadReplies, reloadComments, reloadReplies };
}
