import type { ContentItem } from '@/platform/analytics/contentValues';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import type { RouteName } from '@/platform/constants/routes';

/** Reports the press on an item that stands in a carousel or in related content. */
export function usePressAnalytics(item: ContentItem): (target: RouteName) => void {
  const { sendAE_CarouselUsed, sendAE_RelatedContentUsed } = useAnalyticsInteractionEvents();
  return (target) => {
    void sendAE_CarouselUsed(target, item);
    void sendAE_RelatedContentUsed(target, item);
  };
}
