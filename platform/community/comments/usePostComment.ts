import { CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { CreateCommentDocument, EditCommentDocument, PageCommentsDocument } from '@/platform/api/operations';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { commentResultListener } from './commentResultListener';
import { commentsEventSource } from './commentsEventSource';
import { type CommentTask, editDraft, getDraft } from './drafts';
import { getTopThread } from './threads';

/** Milliseconds by which the clocks of the device and of the backend may differ */
const CLOCK_DIFFERENCE = 5 * 60_000;
/** The newest comments, among which one that was just sent must be */
const NEWEST = { offset: 0, limit: 10 };

/** Sends what was written. The draft goes only once the backend has it. */
export function usePostComment(): (task: CommentTask, text: string) => Promise<boolean> {
  const client = useApolloClient();

  const edit = async ({ comment, entityId, entityType }: CommentTask, text: string) => {
    const { data } = await client.mutate({
      mutation: EditCommentDocument,
      variables: { comment: text, commentId: Number(comment?.id) },
      fetchPolicy: 'no-cache',
    });
    const edited = data?.editComment;
    if (!edited) throw new Error('The backend has not changed the comment');
    commentsEventSource.updateComment({ entityId, entityType }, edited);
    commentResultListener.notify({
      comment_id: edited.id,
      comment_action: 'edited',
      comment_type: comment?.replyTo ? 'respond' : 'new',
      comment_author_id: edited.author?.id,
    });
  };

  /** The comment that an earlier try has left at the backend, though its answer was lost */
  const findSent = async ({ comment: answered, entityId, entityType }: CommentTask, text: string, sentAt: number) => {
    const thread = answered?.thread ? getTopThread(answered.thread).replace('/', '') : undefined;
    const variables = { entityId, entityType, thread, page: NEWEST };
    const { data } = await client.query({ query: PageCommentsDocument, variables, fetchPolicy: 'no-cache' });
    const ownId = sessionStorage.getItem('userData')?.id;
    return data?.nextPage?.items?.find(
      ({ author, body, created }) => author?.id === ownId && body === text && (created ?? 0) * 1000 > sentAt - CLOCK_DIFFERENCE,
    );
  };

  const create = async (task: CommentTask, text: string, sentAt?: number) => {
    const { comment: answered, entityId, entityType } = task;
    const send = async () => {
      const variables = { entityId, entityType, comment: text, parentId: answered && Number(answered.id) };
      const { data } = await client.mutate({ mutation: CreateCommentDocument, variables, fetchPolicy: 'no-cache' });
      return data?.createComment;
    };
    const created = (sentAt && (await findSent(task, text, sentAt))) || (await send());
    if (!created) throw new Error('The backend has not taken the comment');
    commentResultListener.notify({
      comment_id: created.id,
      comment_action: 'added',
      comment_type: answered ? 'respond' : 'new',
      comment_author_id: created.author?.id,
    });
    commentsEventSource.requestReload({ entityId, entityType, thread: answered?.thread, isNewComment: !answered });
  };

  return async (task, text) => {
    const { isPosting, sentAt } = getDraft(task) ?? {};
    if (isPosting || !task.entityId) return false;
    const keep = editDraft(task);
    const startedAt = Date.now();
    keep({ text, isPosting: true });
    try {
      await (task.mode === 'edit' ? edit(task, text.trim()) : create(task, text.trim(), sentAt));
      keep(undefined);
      return true;
    } catch (error) {
      console.warn('The comment is not posted', error);
      const isRefused = CombinedGraphQLErrors.is(error);
      keep({ text, hasFailed: true, sentAt: sentAt ?? (isRefused ? undefined : startedAt) });
      return false;
    }
  };
}
