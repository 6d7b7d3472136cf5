import { StyleSheet, View } from 'react-native';
import { NotificationType } from '@/platform/api/generated/schema';
import { SocialUserPhoto } from '@/platform/components/avatars/SocialUserPhoto';
import { Icon } from '@/platform/components/elementary/Icon';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { NotificationPerson } from '@/platform/notifications/events';

const { likeColor = colors.accent1 } = platformConfigStore.platformConstants['notification-author'] ?? {};

const like = { name: 'LikeNotification', color: likeColor } as const;
const comment = { name: 'CommentNotification', color: colors.accent1 } as const;

const badges: Partial<Record<NotificationType, typeof like | typeof comment>> = {
  [NotificationType.PostLiked]: like,
  [NotificationType.PostCommentLiked]: like,
  [NotificationType.ContentCommentLiked]: like,
  [NotificationType.PostCommented]: comment,
  [NotificationType.PostCommentReplied]: comment,
  [NotificationType.ContentCommentReplied]: comment,
};

type Props = { author: NotificationPerson; notificationType?: NotificationType | null; testID?: string };

/** Who a notification is about, with a sign of what they did */
export function NotificationAuthor({ author, notificationType, testID }: Props) {
  const { id, firstName, lastName, photo } = author;
  const badge = notificationType && badges[notificationType];
  return (
    <View>
      <SocialUserPhoto
        clickable={false}
        userId={id}
        userFirstName={firstName}
        userLastName={lastName}
        smallImage={photo?.style?.sm}
        fullImage={photo?.url}
        testID={testID}
      />
      {badge && (
        <View style={styles.badge}>
          <Icon.ColorSVG name={badge.name} style={{ color: badge.color, width: 20 }} testID={testID && `${testID}-badge`} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute', start: -5, bottom: -5 } });
