/*
 * Turns a notification's type and subject into translated texts. The kind of the type gives the
 * translation key and whether it is social; social ones put their names in bold in the title and
 * have no description.
 */
import type { ReactNode } from 'react';
import type { NotificationType } from '@/platform/api/generated/schema';
import type { NotificationItemFragment } from '@/platform/api/operations';
import { Text } from '@/platform/components/elementary/Text';
import { getNotificationKind } from '@/platform/notifications/kinds';
import { useTranslations } from '@/platform/translations/useTranslations';

type Subject = NotificationItemFragment['notificationSubject'];

/** What a notification says, by its type; its sentence alone tells it from the others. */
export function useNotificationTexts(
  type: NotificationType | null | undefined,
  subject: Subject,
): { title: ReactNode; description?: string; sentence: string } {
  const { f, t } = useTranslations();
  const { words, social } = getNotificationKind(type) ?? {};
  // Missing names become empty strings, so the translations receive a string for each value.
  const values = {
    brand: subject?.brand?.name ?? '',
    name: subject?.name ?? '',
    firstName: subject?.firstName ?? '',
    lastName: subject?.lastName ?? '',
  };
  // A type without texts of its own falls back to the subject's name, which may be empty.
  if (!words) return { title: values.name, sentence: values.name };
  const titleKey = `notifications.${words}.title` as const;
  const sentence =
    words === 'giftAchieved'
      ? f(`notifications.giftAchieved.rank.${subject?.rankId ?? ''}.message`)
      : f(`notifications.${words}.description`, values);
  // Here the sentence doubles as the description; for social ones it is returned only as plain
  // text beside the formatted title.
  if (!social) return { title: f(titleKey, values), description: sentence, sentence };
  const bold = (words: ReactNode) => <Text type="body-small-bold">{words}</Text>;
  return { title: t(titleKey, { ...values, bold }), sentence };
}
