import { Bundle } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config';

const virtual: readonly string[] = [Bundle.Webinar, Bundle.ZoomWebinar, Bundle.Dizirove23];

export const isEventBundle = (bundle: string): boolean => bundle === Bundle.LiveEvent || virtual.includes(bundle);

const { webinar, liveEvent } = platformConfigStore.platformConstants?.event?.eventBundleKeys ?? {
  webinar: 'common.topFilters.virtualEvents',
  liveEvent: 'common.topFilters.liveEvents',
};

/** The key of the build's name for a kind of event */
export const getEventBundleKey = (bundle: string): string => (virtual.includes(bundle) ? webinar : liveEvent);
