/*
 * Deletes one comment and tells the lists of the same entity through commentsEventSource. A
 * confirmed deletion is announced with the comment itself, so that a list can drop it before its
 * reload is answered, and then reaches the caller through onDone and analytics. A failure alerts
 * the user and asks for a plain reload.
 */
import { useState } from 'react';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { useDeleteCommentMutation } from '@/platform/api/operations';
import { alertForUser } from '@/platform/auth/userAlert';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { CommentedEntity } from './commentEvents';
import { commentsEventSource } from './commentsEventSource';
import type { Comment, Reply } from './threads';

/** What the author of a comment can do with it here; it is edited in the field that it was written in. */
export function useComment() {
  const { screenParams } = useAnalyticsContext();
  const { sendAE_CommentInteraction } = useAnalyticsInteractionEvents(screenParams);
  const [remove] = useDeleteCommentMutation();
  const [deleteLoading, setDeleteLoading] = useState(false);
  const { f } = useTranslations();

  const deleteComment = async (comment: Comment | Reply, entity: CommentedEntity, onDone?: () => void): Promise<void> => {
    const tell = alertForUser();
    setDeleteLoading(true);
    try {
      const { data } = await remove({ variables: { commentId: Number(comment.id) } });
      // A mutation can be answered without an error and still report no success; throwing sends
      // that case down the same path as a failed request.
      if (!data?.deleteComment?.success) throw new Error('The backend keeps the comment');
      commentsEventSource.requestReload({ ...entity, deleted: comment });
      onDone?.();
      void sendAE_CommentInteraction({
        comment_id: comment.id,
        comment_action: 'deleted',
        comment_type: comment.replyTo ? 'respond' : 'new',
        comment_author_id: comment.author?.id,
      });
    } catch (error) {
      console.warn('The comment is not deleted', error);
      tell(f('errors.default'));
      // Only the answer may have been lost.
      commentsEventSource.requestReload(entity);
    }
    // The catch has taken the error, so the flag falls after a failure too and the promise
    // resolves either way: onDone is the sign of success.
    setDeleteLoading(false);
  };
  return { deleteComment, deleteLoading };
}
