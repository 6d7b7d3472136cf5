import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { splitEventValues } from '@/platform/analytics/valueRules';
import type { ActedEvent } from './actedEvent';

/** Reports what people do about an event; on its own page, with its brands among the screen's parameters. */
export function useLiveEventAnalytics(event: ActedEvent | undefined, withBrands: boolean) {
  const brands = withBrands
    ? splitEventValues(
        'content_brand',
        event?.brands?.map(({ name }) => name),
      )
    : undefined;
  const { sendAE_LiveEventInteraction } = useAnalyticsInteractionEvents(brands);
  return (live_action: 'link' | 'register' | 'exclude') => {
    if (event) void sendAE_LiveEventInteraction({ live_action, bundle: event.bundle }, event);
  };
}
