/*
 * Draws one notification as a pressable row: image, title, date and an optional description. An
 * unread one has a tinted layer with a bullet that fades out shortly after the row appears. The
 * notification kind decides between the social look and the ordinary one, and the screen size
 * decides where the date stands and whether there is a close button. Opening is left to
 * useOpenNotification, and removal to the caller through onRemove.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import type { NotificationItemFragment } from '@/platform/api/operations';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { getNotificationKind } from '@/platform/notifications/kinds';
import { useOpenNotification } from '@/platform/notifications/useOpenNotification';
import { useTranslations } from '@/platform/translations/useTranslations';
import { localeShortDate } from '@/platform/utils/dates/format';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { NotificationImage } from './NotificationImage';
import { useNotificationTexts } from './useNotificationTexts';

const look = platformConfigStore.platformStyles['notification-center']['notification-content'];
const { 'no-notifications': social } = platformConfigStore.platformConstants['notification-center'];
/**
 * The tint for social notifications is computed once at load, from the configured colour or,
 * without one, from secondary1.
 */
const unreadSocial = { backgroundColor: colors.opacity(social.undeadSocialBackgroundColor ?? colors.secondary1, 8) };

/** Milliseconds for which a new notification stands out */
const NEWS_TIME = 1000;

/**
 * The subject must not be null here; the caller checks that before it renders the row.
 */
type Props = Pick<NotificationItemFragment, 'id' | 'date' | 'type'> & {
  isUnread: boolean;
  subject: NonNullable<NotificationItemFragment['notificationSubject']>;
  onRemove: () => void;
  testID: string;
};

export function NotificationContent({ id, date, type, isUnread, subject, onRemove, testID }: Props) {
  const { f } = useTranslations();
  const { title, description } = useNotificationTexts(type, subject);
  // An unknown kind yields undefined, which the double negation turns into false, so the row gets
  // the ordinary look.
  const isSocial = !!getNotificationKind(type)?.social;
  const open = useOpenNotification(id, type, subject);
  // Takes isUnread as its starting value alone. If the status changes to read while the row is
  // mounted, the highlight still runs its full time.
  const [isNew, setNew] = useState(isUnread);
  // The timer starts when the row mounts and is cleared when it unmounts, so no state is set on a
  // row that is gone. For a notification already read it sets false over false, which changes
  // nothing.
  useEffect(() => {
    const timer = setTimeout(() => setNew(false), NEWS_TIME);
    return () => clearTimeout(timer);
  }, []);

  // Built once and placed in one of two spots: under the title on phones, in the end column above
  // the close button on tablets.
  const when = (
    <Text type="label-disclaimer" color="primary3" testID={`${testID}-date`}>
      {localeShortDate(date)}
    </Text>
  );
  // The highlight comes before the content, so it is painted beneath it, and absoluteFill
  // stretches it over the row without taking part in the layout. It must be removed by the
  // condition around it, since the exiting animation plays on unmounting. The close button exists
  // on tablets alone.
  return (
    <TouchableOpacity accessibilityRole="link" onPress={open} style={[styles.item, look.item]} testID={testID}>
      {isNew && (
        <Animated.View exiting={FadeOut} style={[StyleSheet.absoluteFill, isSocial ? unreadSocial : look.unreadItem]}>
          <View style={[styles.bulletWrapper, look.bulletWrapper]} testID={`${testID}-unread`}>
            <View style={[styles.bullet, look.bullet]} />
          </View>
        </Animated.View>
      )}
      <View style={[styles.row, look.row]}>
        <NotificationImage type={type} subject={subject} />
        <View style={styles.texts}>
          <Text type={isSocial ? 'body-small' : 'body-small-bold'}>{title}</Text>
          {!IS_TABLET_SCREEN && when}
          {description ? (
            <Text type="body-small" color={isNew ? 'primaryBlack' : 'primary3'}>
              {description}
            </Text>
          ) : null}
        </View>
        {IS_TABLET_SCREEN && (
          <View style={styles.end}>
            {when}
            <TouchableOpacity accessibilityLabel={f('actions.delete')} hitSlop={12} onPress={onRemove} testID={`${testID}-close`}>
              <Icon.ColorSVG name="Close" style={{ stroke: colors.primary3 }} />
            </TouchableOpacity>
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * Paddings and margins use the end and start sides, so the row mirrors itself in right-to-left
 * layouts.
 */
const styles = StyleSheet.create({
  item: { backgroundColor: colors.primaryWhite, paddingVertical: 16 },
  row: { flexDirection: 'row', paddingEnd: 24 },
  texts: { flex: 1, gap: 4 },
  end: { alignItems: 'flex-end', justifyContent: 'space-between', marginStart: 16 },
  bulletWrapper: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  bullet: { borderRadius: 10 },
});
