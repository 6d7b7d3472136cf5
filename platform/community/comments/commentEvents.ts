import type { EntityType } from '@/platform/api/generated/schema';
import { createEventBus } from '@/platform/utils/eventBus';
import type { Comment, Reply } from './threads';

// Three channels: `commentEvents` steers the field, `commentsEventSource` updates lists and counts, `commentResultListener` feeds analytics.
export const CommentEventNames = {
  NewComment: 'new-comment',
  ReplyComment: 'reply-comment',
  EditComment: 'edit-comment',
  CommentInputVisibleStatus: 'comment-input-visible-status',
  CleanupCommentInput: 'cleanup-comment-input',
} as const;

/** What is commented on */
export type CommentedEntity = { entityId: number; entityType: EntityType };
type CommentEvent = CommentedEntity & { comment: Comment | Reply };

/** Lets the comments of a page open and close the one field that comments are written in */
export const commentEvents = createEventBus<{
  'new-comment': CommentedEntity;
  'reply-comment': CommentEvent;
  'edit-comment': CommentEvent;
  'comment-input-visible-status': boolean;
  'cleanup-comment-input': boolean;
}>();
