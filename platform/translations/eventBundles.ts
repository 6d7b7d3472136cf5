import { isVirtualEventBundle } from '@/platform/api/bundles';
import { platformConfigStore } from '@/platform/config/store';

const { webinar, liveEvent } = platformConfigStore.platformConstants?.event?.eventBundleKeys ?? {
  webinar: 'common.topFilters.virtualEvents',
  liveEvent: 'common.topFilters.liveEvents',
};

/** The key of the build's name for a kind of event */
export const getEventBundleKey = (bundle: string): string => (isVirtualEventBundle(bundle) ? webinar : liveEvent);
