import type { ReactNode } from 'react';
import { NotificationType } from '@/platform/api/generated/schema';
import type { NotificationItemFragment } from '@/platform/api/operations';
import { Text } from '@/platform/components/elementary/Text';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';
import { isSocial } from './socialTypes';

type Subject = NotificationItemFragment['notificationSubject'];

const lessonTypes: (string | null | undefined)[] = [NotificationType.CourseCreated, NotificationType.LearningPathCreated];

/** What a notification says, by its type */
export function useNotificationTexts(
  type: NotificationType | null | undefined,
  subject: Subject,
): { title: ReactNode; description?: string } {
  const { f, t } = useTranslations();
  const key = lessonTypes.includes(type) ? 'lessonCreated' : toKeySegment(type ?? '');
  const values = {
    brand: subject?.brand?.name ?? '',
    name: subject?.name ?? '',
    firstName: subject?.firstName ?? '',
    lastName: subject?.lastName ?? '',
  };
  const titleKey = `notifications.${key}.title`;
  if (isSocial(type)) {
    const bold = (words: ReactNode) => <Text type="body-small-bold">{words}</Text>;
    return { title: t(titleKey, { ...values, bold }) };
  }
  const title = f(titleKey, values);
  // A kind that this version has no words for
  if (title === titleKey) return { title: values.name };
  const description =
    type === NotificationType.GiftAchieved
      ? f(`notifications.giftAchieved.rank.${subject?.rankId ?? ''}.message`)
      : f(`notifications.${key}.description`, values);
  return { title, description };
}
