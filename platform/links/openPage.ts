import { platformConfigStore } from '@/platform/config/store';
import type { LinkNavigation } from '@/platform/config/types/links';
import { isOwnSite } from './address';

/** Opens the screen that shows a page of the web site; false when the app has none. */
export function openPage(url: URL, navigation: LinkNavigation, f: (key: string) => string): boolean {
  if (!isOwnSite(url)) return false;
  const handler = platformConfigStore.bannerLinkHandlers.find(({ regexp }) => regexp.test(url.pathname));
  handler?.handle(navigation, url, f);
  return handler !== undefined;
}
