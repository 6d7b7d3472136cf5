import { useEffect, useState } from 'react';
import { CommentEventNames, commentEvents } from '@/platform/community/comments/commentEvents';
import { type CommentTask, encryptOldDrafts, keyOf } from '@/platform/community/comments/drafts';
import { CommentComposer } from './CommentComposer';

/** The one field in which all comments are written, over whatever screen is open */
export function CommentInput() {
  const [task, setTask] = useState<CommentTask>();

  useEffect(() => void encryptOldDrafts(), []);
  useEffect(() => {
    const removers = [
      commentEvents.addListener(CommentEventNames.NewComment, (entity) => setTask({ mode: 'new-comment', ...entity })),
      commentEvents.addListener(CommentEventNames.ReplyComment, (event) => setTask({ mode: 'reply', ...event })),
      commentEvents.addListener(CommentEventNames.EditComment, (event) => setTask({ mode: 'edit', ...event })),
      commentEvents.addListener(CommentEventNames.CleanupCommentInput, (isOver) => isOver && setTask(undefined)),
    ];
    return () => removers.forEach((remove) => remove());
  }, []);

  const isOpen = task !== undefined;
  useEffect(() => commentEvents.emit(CommentEventNames.CommentInputVisibleStatus, isOpen), [isOpen]);

  if (!task) return null;
  // By the time that a comment is posted, another one may be open.
  const close = () => setTask((open) => (open && keyOf(open) === keyOf(task) ? undefined : open));
  return <CommentComposer key={keyOf(task)} task={task} onClose={close} />;
}
