import { Text } from '@/platform/components/elementary/Text';
import type { Comment, Reply } from '@/platform/community/comments/threads';
import { platformConfigStore } from '@/platform/config/store';
import { generateMentionValue } from './mention';

const { replyToTextColor = 'accent1' } = platformConfigStore.platformConstants.comments;
const { replyToTextType = 'body-small' } = platformConfigStore.platformFonts.comments ?? {};

/** What was written, as it was typed; an answer begins with whom it answers. */
export const CommentBody = ({ comment: { body, replyTo }, testID }: { comment: Comment | Reply; testID: string }) => (
  <Text type="body-small" testID={`${testID}-body`}>
    {replyTo && (
      <Text type={replyToTextType} color={replyToTextColor}>
        {generateMentionValue(replyTo.firstName, replyTo.lastName)}
      </Text>
    )}
    {body}
  </Text>
);
