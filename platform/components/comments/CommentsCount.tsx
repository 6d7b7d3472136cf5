import type { EntityType } from '@/platform/api/generated/schema';
import { useLiveCommentsCount } from '@/platform/community/comments/commentCounts';
import { RepliesCount } from './RepliesCount';

type Props = {
  entityId: string | number;
  entityType?: EntityType;
  /** Number that the item itself gives, shown until there is news */
  commentCount?: number | null;
  color?: string;
  testID?: string;
};

/** How many comments something has, wherever the latest was written */
export const CommentsCount = ({ entityId, entityType, commentCount, ...props }: Props) => (
  <RepliesCount count={useLiveCommentsCount(entityId, commentCount, entityType)} style={{ height: 20 }} {...props} />
);
