/*
 * Chooses the picture beside a notification: the author for social kinds, a gift icon for achieved
 * gifts, and otherwise the preview image of the subject. A wrapper adds the space between the
 * picture and the texts.
 */
import { NotificationType } from '@/platform/api/generated/schema';
import type { NotificationItemFragment } from '@/platform/api/operations';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { NotificationAuthor } from '@/platform/components/notifications/NotificationAuthor';
import { platformConfigStore } from '@/platform/config/store';
import { getNotificationKind } from '@/platform/notifications/kinds';
import { View } from 'react-native';

/**
 * The margin is split off so that the rest can be used as the style of the picture. Without a
 * configured style the picture is 32 by 32; a configured one replaces that size entirely, and a
 * missing marginRight becomes 16.
 */
const { marginRight = 16, ...size } = platformConfigStore.platformStyles['notification-center']['notification-image'] ?? {
  width: 32,
  height: 32,
};

type Props = { type?: NotificationType | null; subject: NonNullable<NotificationItemFragment['notificationSubject']> };

export function NotificationImage({ type, subject }: Props) {
  return (
    <View style={{ marginEnd: marginRight }}>
      <Picture type={type} subject={subject} />
    </View>
  );
}

function Picture({ type, subject: { uuid, firstName, lastName, preview } }: Props) {
  const image = preview?.image;
  // Tested before the gift type, so a type whose kind is social shows its author.
  if (getNotificationKind(type)?.social) {
    return <NotificationAuthor author={{ id: uuid ?? '', firstName, lastName, photo: image }} notificationType={type} />;
  }
  if (type === NotificationType.GiftAchieved) return <Icon.SVG name="Gift" style={size} />;
  return <Image source={image?.url ? { uri: image.url } : undefined} style={size} />;
}
