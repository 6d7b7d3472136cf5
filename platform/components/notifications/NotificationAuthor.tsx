import { StyleSheet, View } from 'react-native';
import type { NotificationType } from '@/platform/api/generated/schema';
import { SocialUserPhoto } from '@/platform/components/avatars/SocialUserPhoto';
import { Icon } from '@/platform/components/elementary/Icon';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { NotificationPerson } from '@/platform/notifications/events';
import { getNotificationKind } from '@/platform/notifications/kinds';

const { likeColor = colors.accent1 } = platformConfigStore.platformConstants['notification-author'] ?? {};

const badges = {
  liked: { name: 'LikeNotification', color: likeColor },
  commented: { name: 'CommentNotification', color: colors.accent1 },
  followed: undefined,
} as const;

type Props = { author: NotificationPerson; notificationType?: NotificationType | null; testID?: string };

/** Who a notification is about, with a sign of what they did */
export function NotificationAuthor({ author, notificationType, testID }: Props) {
  const { id, firstName, lastName, photo } = author;
  const { social } = getNotificationKind(notificationType) ?? {};
  const badge = social && badges[social];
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
