import { platformConfigStore } from '@/platform/config/store';
import type { Page } from '@/platform/constants/routeParams';
import { type Navigation, openPage } from '@/platform/navigation/openPage';
import { isOwnSite } from './address';

/** Opens the screen that shows a page of the web site; false when the app has none. */
export function followLink(url: URL, navigation: Navigation, f: (key: string) => string): boolean {
  if (!isOwnSite(url)) return false;
  const handler = platformConfigStore.bannerLinkHandlers.find(({ regexp }) => regexp.test(url.pathname));
  handler?.handle({ navigate: (route, params) => openPage(navigation, { route, params } as Page) }, url, f);
  return handler !== undefined;
}
