import { NotificationType } from '@/platform/api/generated/schema';
import type { MessageKey } from '@/platform/translations/messages';

/** What the notifications about comments and posts say */
export const NOTIFICATION_DESC_KEYS_BY_TYPE: Partial<Record<NotificationType, MessageKey>> = {
  [NotificationType.PostCommented]: 'notifications.postCommented.description',
  [NotificationType.PostLiked]: 'notifications.postLiked.description',
  [NotificationType.ContentCommentReplied]: 'notifications.contentCommentReplied.description',
  [NotificationType.ContentCommentLiked]: 'notifications.contentCommentLiked.description',
  [NotificationType.PostCommentReplied]: 'notifications.postCommentReplied.description',
  [NotificationType.PostCommentLiked]: 'notifications.postCommentLiked.description',
};
