import { useApolloClient } from '@apollo/client/react';
import { CreateCommentDocument, EditCommentDocument } from '@/platform/api/operations';
import { commentResultListener } from './commentResultListener';
import { commentsEventSource } from './commentsEventSource';
import { type CommentTask, getDraft, setDraft } from './drafts';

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

  const create = async ({ comment: answered, entityId, entityType }: CommentTask, text: string) => {
    const { data } = await client.mutate({
      mutation: CreateCommentDocument,
      variables: { entityId, entityType, comment: text, parentId: answered && Number(answered.id) },
      fetchPolicy: 'no-cache',
    });
    const created = data?.createComment;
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
    if (getDraft(task)?.isPosting || !task.entityId) return false;
    setDraft(task, { text, isPosting: true });
    try {
      await (task.mode === 'edit' ? edit(task, text.trim()) : create(task, text.trim()));
      setDraft(task, undefined);
      return true;
    } catch (error) {
      console.warn('The comment is not posted', error);
      setDraft(task, { text, hasFailed: true });
      return false;
    }
  };
}
