/*
 * Keeps the notification types that count as social in one set and answers membership. The set
 * holds plain strings, so a missing type is looked up as an empty string, which is none of the
 * listed types.
 */
import { NotificationType } from '@/platform/api/generated/schema';

const socialTypes: ReadonlySet<string> = new Set([
  NotificationType.PostCommented,
  NotificationType.PostLiked,
  NotificationType.ContentCommentLiked,
  NotificationType.ContentCommentReplied,
  NotificationType.PostCommentLiked,
  NotificationType.PostCommentReplied,
  NotificationType.UserFollowed,
]);

/** Whether the notification tells what a colleague did */
export const isSocial = (type?: NotificationType | null): boolean => socialTypes.has(type ?? '');
