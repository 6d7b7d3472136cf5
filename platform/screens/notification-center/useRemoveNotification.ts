import { useAE_Notification } from '@/platform/analytics/userEvents';
import type { NotificationType } from '@/platform/api/generated/schema';
import { useDeleteNotificationByIdMutation } from '@/platform/api/operations';

/** Deletes notifications, and says whether they are gone. */
export function useRemoveNotification() {
  const [remove, { loading }] = useDeleteNotificationByIdMutation();
  const { sendEvent } = useAE_Notification();

  async function removeNotificationById(id: string, type?: NotificationType | null): Promise<boolean> {
    void sendEvent({ notification_id: id, notification_action: 'deleted', notification_name: type });
    try {
      const { data } = await remove({ variables: { ids: [id] } });
      return Boolean(data?.deleteNotificationsById?.ids?.length);
    } catch (error) {
      console.error('Error during removing notification', error);
      return false;
    }
  }
  return { removeNotificationById, loading };
}
