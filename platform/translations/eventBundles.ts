import { platformConfigStore } from '@/platform/config/store';
import { isVirtualEventBundle, itemKinds } from '@/platform/content/bundles';

const { webinar, liveEvent } = platformConfigStore.platformConstants?.event?.eventBundleKeys ?? {
  webinar: itemKinds.Webinar.name,
  liveEvent: itemKinds.LiveEvent.name,
};

/** The key of the build's name for a kind of event */
export const getEventBundleKey = (bundle: string): string => (isVirtualEventBundle(bundle) ? webinar : liveEvent);
