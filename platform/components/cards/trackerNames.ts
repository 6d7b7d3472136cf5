import { Bundle } from '@/platform/api/generated/schema';
import { isEventBundle } from '@/platform/content/bundles';

const trackerNames: Partial<Record<string, string>> = {
  [Bundle.Resource]: 'resource',
  [Bundle.Article]: 'article',
  [Bundle.Video]: 'video',
  [Bundle.Product]: 'product',
};

/** What the learning record calls a kind of content */
export const mapBundleForTracker = (bundle?: string | null): string | undefined =>
  isEventBundle(bundle) ? 'event' : trackerNames[bundle ?? ''];
