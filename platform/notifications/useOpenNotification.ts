import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAE_Notification } from '@/platform/analytics/userEvents';
import { NotificationType } from '@/platform/api/generated/schema';
import { openLink } from '@/platform/links/openLink';
import { openPage } from '@/platform/navigation/openPage';
import { getNotificationKind, type NotificationSubject } from './kinds';

/** Opens what a row of the notification centre is about. */
export function useOpenNotification(
  id: string,
  type: NotificationType | null | undefined,
  subject: NotificationSubject | null | undefined,
): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { sendEvent } = useAE_Notification();

  return () => {
    void sendEvent({ notification_id: id, notification_action: 'clicked', notification_name: type });
    const link = subject && getNotificationKind(type)?.getLink?.(subject.subjectId ?? '', subject);
    if (link) openPage(navigation, link);
    if (type === NotificationType.GiftAchieved && subject?.redirectionEmail) void openLink(`mailto:${subject.redirectionEmail}`);
  };
}
