import { useRef } from 'react';
import { showAlert } from '@/platform/device/alert';
import { NotificationEventNames, notificationEvents } from '@/platform/notifications/events';
import { getLogin } from '@/platform/storage/owner';
import { useTranslations } from '@/platform/translations/useTranslations';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import type { ActedEvent } from './actedEvent';
import { DOUBLE_TAP_TIME, isDoubleTap } from './doubleTap';
import { useEventsSubscribed } from './eventsSubscribed';
import { useLiveEventAnalytics } from './useLiveEventAnalytics';
import { useSubscribeEvent } from './useSubscribeEvent';

/** Registers the user for an event, or takes the registration back, and loads the screen again. Gives whether it was done. */
export function useToggleRegister(event: ActedEvent | undefined, refetch: () => unknown, withBrands: boolean) {
  const { f } = useTranslations();
  const { onSubscribed } = useEventsSubscribed();
  const { subscribeEvent, subscribeLoading } = useSubscribeEvent();
  const changedAt = useRef(-Infinity);
  const report = useLiveEventAnalytics(event, withBrands);

  async function toggleRegister(): Promise<boolean> {
    // One button takes the place of the other as soon as the backend has answered.
    if (!event || isDoubleTap() || performance.now() - changedAt.current < DOUBLE_TAP_TIME) return false;
    const { id, subscribed, image } = event;
    const login = getLogin();
    const answer = await subscribeEvent(!subscribed, id);
    // On a shared device, somebody else may have signed in meanwhile.
    if (login !== getLogin()) return false;
    const isDone = Boolean(answer?.data?.subscribeEvent?.success);
    if (isDone) {
      changedAt.current = performance.now();
      onSubscribed(event, !subscribed);
      const change = subscribed ? 'unregistered' : 'registered';
      notificationEvents.emit(NotificationEventNames.Show, {
        uid: `events-${Date.now()}`,
        header: f(`pages.events.notification.${change}.title`),
        desc: f(`pages.events.notification.${change}.description`),
        image,
        isAnswer: true,
      });
    }
    // A refusal explains itself once the event is loaded again.
    if (!answer?.data?.subscribeEvent) showAlert(f('errors.default'));
    report(subscribed ? 'exclude' : 'register');
    afterInteractions(() => void Promise.resolve(refetch()).catch((error: unknown) => console.warn('The event stays as it was', error)));
    return isDone;
  }
  return { toggleRegister, subscribeLoading };
}
