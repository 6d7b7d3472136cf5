import type { EntityType } from '@/platform/api/generated/schema';
import { useLiveCommentsCount } from '@/platform/community/comments/commentCounts';
import { colors } from '@/platform/config/assets';
import { isRightToLeft } from '@/platform/device/layoutDirection';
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
export const CommentsCount = ({ entityId, entityType, commentCount, color = colors.primaryWhite, testID }: Props) => (
  <RepliesCount
    count={useLiveCommentsCount(entityId, commentCount, entityType)}
    color={color}
    style={{ minHeight: 20, gap: isRightToLeft() ? 4 : 0 }}
    testID={testID}
  />
);
