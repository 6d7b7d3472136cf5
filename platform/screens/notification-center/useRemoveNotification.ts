import { useAE_Notification } from '@/platform/analytics/userEvents';
import type { NotificationType } from '@/platform/api/generated/schema';
import { useDeleteNotificationByIdMutation } from '@/platform/api/operations';

/** Deletes notifications. `onRemoved` is called once the backend has. */
export function useRemoveNotification(onRemoved: () => void) {
  const [remove, { loading }] = useDeleteNotificationByIdMutation();
  const { sendEvent } = useAE_Notification();

  async function removeNotificationById(id: string, type?: NotificationType | null): Promise<void> {
    void sendEvent({ notification_id: id, notification_action: 'deleted', notification_name: type });
    try {
      const { data } = await remove({ variables: { ids: [id] } });
      if (data?.deleteNotificationsById?.ids?.length) onRemoved();
    } catch (error) {
      console.error('Error during removing notification', error);
    }
  }
  return { removeNotificationById, loading };
}
