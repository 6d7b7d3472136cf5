import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAE_Notification } from '@/platform/analytics/userEvents';
import { Bundle, NotificationType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { commonProfileRoutes } from '@/platform/constants/routes';
import { itemPages } from '@/platform/navigation/itemPages';
import { openPage } from '@/platform/navigation/openPage';
import { openLink } from '@/platform/utils/openLink';
import type { NotificationLink } from './events';
import { getNotificationLinkByEntityBundle } from './links';

type Subject = {
  subjectId?: string | null;
  redirectionEmail?: string | null;
  bundle?: Bundle | null;
  uuid?: string | null;
  firstName?: string | null;
};

function getLink(type: NotificationType | null | undefined, { subjectId, bundle, uuid, firstName }: Subject): NotificationLink | undefined {
  const id = subjectId ?? '';
  switch (type) {
    case NotificationType.CourseCreated:
      return itemPages.lesson(id, { bundle: Bundle.Course });
    case NotificationType.LearningPathCreated:
      return itemPages.lesson(id, { bundle: Bundle.LearningPath });
    case NotificationType.BadgeAssigned:
      return { route: commonProfileRoutes.MY_BADGES };
    case NotificationType.RankAchieved:
      return { route: commonProfileRoutes.PROFILE };
    case NotificationType.UserCertificateAssigned:
      return { route: commonProfileRoutes.CERTIFICATES };
    case NotificationType.LiveEventReminder:
    case NotificationType.VirtualEventReminder:
    case NotificationType.EventDateTimeChanged:
    case NotificationType.EventLocationChanged:
    case NotificationType.EventCancel:
    case NotificationType.EventCreated:
    case NotificationType.EventRecordingAvailable:
      return itemPages.event(id);
    case NotificationType.UserFollowed: {
      const opensOthers = platformConfigStore.featureToggle.abilityToViewOtherPeoplesProfiles;
      return opensOthers ? { route: commonProfileRoutes.PROFILE, params: { id: uuid } } : undefined;
    }
    case NotificationType.PostLiked:
    case NotificationType.PostCommented:
      return itemPages.post(id, { author: firstName, scrollToComments: type === NotificationType.PostCommented });
    case NotificationType.PostCommentLiked:
    case NotificationType.PostCommentReplied:
      return itemPages.post(id, { author: firstName, refresh: true, scrollToComments: true });
    case NotificationType.ContentCommentLiked:
    case NotificationType.ContentCommentReplied:
      return getNotificationLinkByEntityBundle(id, bundle, firstName ?? '');
    default:
      return undefined;
  }
}

/** Opens what a row of the notification centre is about. */
export function useOpenNotification(
  id: string,
  type: NotificationType | null | undefined,
  subject: Subject | null | undefined,
): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { sendEvent } = useAE_Notification();

  return () => {
    void sendEvent({ notification_id: id, notification_action: 'clicked', notification_name: type });
    const link = subject && getLink(type, subject);
    if (link) openPage(navigation, link);
    if (type === NotificationType.GiftAchieved && subject?.redirectionEmail) void openLink(`mailto:${subject.redirectionEmail}`);
  };
}
