/*
 * Wraps the delete mutation so that a caller gets a plain yes or no. A failure is logged, told to
 * the user and turned into false, so the promise does not reject for a failed request, and its
 * boolean has the form that followRemoval takes.
 */
import { useAE_Notification } from '@/platform/analytics/userEvents';
import type { NotificationType } from '@/platform/api/generated/schema';
import { useDeleteNotificationByIdMutation } from '@/platform/api/operations';
import { alertForUser } from '@/platform/auth/userAlert';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Deletes notifications, and says whether they are gone. */
export function useRemoveNotification() {
  const [remove, { loading }] = useDeleteNotificationByIdMutation();
  const { sendEvent } = useAE_Notification();
  const { f } = useTranslations();

  async function removeNotificationById(id: string, type?: NotificationType | null): Promise<boolean> {
    const tell = alertForUser();
    // Sent before the outcome is known, so a deletion that fails is recorded as well.
    void sendEvent({ notification_id: id, notification_action: 'deleted', notification_name: type });
    try {
      const { data } = await remove({ variables: { ids: [id] } });
      // None is named where an earlier try deleted it, whose answer was lost.
      if (!data?.deleteNotificationsById?.ids) throw new Error('The backend keeps the notification');
      // An empty list of ids also gets here, since only a missing one throws.
      return true;
    } catch (error) {
      console.error('Error during removing notification', error);
      tell(f('errors.default'));
      return false;
    }
  }
  return { removeNotificationById, loading };
}
