import { platformConfigStore } from '@/platform/config/store';
import { isVirtualEventBundle } from '@/platform/content/bundles';

const { webinar, liveEvent } = platformConfigStore.platformConstants?.event?.eventBundleKeys ?? {
  webinar: 'common.topFilters.virtualEvents',
  liveEvent: 'common.topFilters.liveEvents',
};

/** The key of the build's name for a kind of event */
export const getEventBundleKey = (bundle: string): string => (isVirtualEventBundle(bundle) ? webinar : liveEvent);
