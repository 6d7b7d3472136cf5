/*
 * A like button with a count, for posts and comments alike. useFlagStatus holds the state on the
 * flag of the given uuid and toggles it; the `type` prop picks the kind of flag and the analytics
 * event to send. Until the status is there, the button is invisible and disabled but keeps its
 * place, so the row doesn't jump when it arrives.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { useSocialEvents } from '@/platform/analytics/socialEvents';
import { FlagType } from '@/platform/api/generated/schema';
import { IconTextInfo } from '@/platform/components/elementary/IconTextInfo';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useFlagStatus } from '@/platform/marks/useFlagStatus';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

/**
 * `type` tells the two shapes apart: 'new' and 'respond' are comments, and 'post' also carries
 * what the post's analytics event needs. Checking liked.type is what lets TypeScript reach postId
 * and the rest.
 */
type Props = {
  uuid: string;
  authorId?: string | null;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
} & (
  | { type: 'new' | 'respond' }
  | { type: 'post'; postId: string; post?: string | null; postTitle?: string; media?: readonly unknown[] | null }
);

const { active } = platformConfigStore.platformStyles.common.like.secondaryColor;
const size = { width: 14, height: 14 };

/** Takes and gives back a like of a post or a comment, and counts them */
export function SocialLike({ uuid, authorId, color = colors.primary3, style, testID, ...liked }: Props) {
  const { isInternetReachable } = useInternetContext();
  const { screenParams } = useAnalyticsContext();
  const { sendAE_CommentInteraction } = useAnalyticsInteractionEvents(screenParams);
  const { sendAE_SocialLike } = useSocialEvents();
  const { f } = useTranslations();
  // The flag hangs on the uuid; postId serves analytics alone.
  const { loading, status, isFilled, toggleFlag } = useFlagStatus(uuid, liked.type === 'post' ? FlagType.LikePost : FlagType.LikeComment);
  // Comes from the status, while the choice between the active and inactive icon follows isFilled
  // from the hook. This one drives the accessibility state, the analytics and the offline icon.
  const isLiked = Boolean(status?.flagged);
  // Greys the icon while a toggle or the first load is running, when presses are disabled as well.
  const shade = (color: string) => (loading ? colors.inactive1 : color);

  // The toggle isn't awaited. isLiked is a constant of this render, so below it still holds the
  // state from before the press, even though toggleFlag was called first.
  const press = () => {
    void toggleFlag();
    if (liked.type === 'post') {
      const { postId: id, postTitle, post, media } = liked;
      void sendAE_SocialLike({ id, postTitle, post, media, author: authorId, like: isLiked });
    } else {
      // As isLiked is the state before the press, the action is its opposite: a comment that was
      // liked is reported as 'unliked'.
      void sendAE_CommentInteraction({
        comment_id: uuid,
        comment_action: isLiked ? 'unliked' : 'liked',
        comment_type: liked.type,
        comment_author_id: authorId,
      });
    }
  };

  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel={`${f('actions.like')} ${status?.count || ''}`}
      aria-checked={isLiked}
      disabled={loading || !status || !isInternetReachable}
      hitSlop={10}
      onPress={press}
      style={[style, !status && { opacity: 0 }]}
      testID={testID && `${testID}-like`}
    >
      <IconTextInfo
        icon={{
          active: { name: 'Like', style: { ...size, fill: shade(active), stroke: shade(active) } },
          inactive: { name: 'Like', style: { ...size, fill: 'none', stroke: shade(colors.primaryBlack) } },
          disabled: {
            name: 'Like',
            style: { ...size, fill: isLiked ? colors.secondary2 : 'none', stroke: isLiked ? colors.secondary2 : colors.inactive1 },
          },
        }}
        isActive={isFilled}
        disabled={!isInternetReachable}
        textCustom={{ color }}
        testID={testID && `${testID}-like-count`}
      >
        {status?.count ? `  ${status.count}  ` : ' '.repeat(6)}
      </IconTextInfo>
    </TouchableOpacity>
  );
}
