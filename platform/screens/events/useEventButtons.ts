/*
 * Makes the press handlers for an event's two links. Both read the same event and report the press
 * before they open anything. Joining can also record a visit with the tracker, while a recording
 * goes to `openVideo` or to `openOutside`, depending on which field the event has.
 */
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsScreenType } from '@/platform/analytics/screenParams';
import { Bundle } from '@/platform/api/generated/schema';
import { useOpenVideoLazy } from '@/platform/components/video/useOpenVideo';
import { isVirtualEventBundle } from '@/platform/content/bundles';
import type { ActedEvent } from '@/platform/events/actedEvent';
import { useLiveEventAnalytics } from '@/platform/events/useLiveEventAnalytics';
import { useOpenOutside } from '@/platform/links/useOpenWebPage';
import { useTracker } from '@/platform/tracker/TrackerContext';

/** Leads into an event while it runs, and to its recording afterwards. */
export function useEventButtons(event: ActedEvent | undefined, withBrands: boolean) {
  const { trackEvent } = useTracker();
  const openVideo = useOpenVideoLazy(useAnalyticsContext().screenParams, useAnalyticsScreenType());
  const openOutside = useOpenOutside();
  const report = useLiveEventAnalytics(event, withBrands);
  // Without an event these are all undefined, and both handlers then do nothing.
  const { bundle, uuid, platform, joinLink, recording, recordingLink } = event ?? {};
  // Ids 3 and 8 become "3,8".
  const brands = event?.brands?.map(({ id }) => id).join(',');

  function onJoinLinkPress() {
    if (!joinLink) return;
    report('link');
    if (uuid && isVirtualEventBundle(bundle) && bundle !== Bundle.Dizirove23) {
      // Nobody waits for the tracker: a visit that can't be recorded leaves a warning, and the
      // link opens all the same.
      trackEvent('event', uuid, brands, platform).catch((error: unknown) => console.warn('The visit of an event is not recorded', error));
    }
    openOutside(joinLink);
  }

  function onRecordingLinkPress() {
    if (recording) {
      report('link');
      void openVideo(recording, { screenType: 'event', trackingParams: { bundle: 'event', uuid, brands, platform } });
    }
    if (recordingLink) {
      report('link');
      openOutside(recordingLink);
    }
  }
  return { onJoinLinkPress, onRecordingLinkPress };
}
