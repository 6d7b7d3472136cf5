import { platformConfigStore } from '@/platform/config/store';
import type { LinkedParams } from '@/platform/config/types/links';
import type { Page } from '@/platform/constants/routeParams';
import { type Navigation, openPage } from '@/platform/navigation/openPage';
import { isOwnSite } from './address';

const findHandler = (url: URL) =>
  isOwnSite(url) ? platformConfigStore.bannerLinkHandlers.find(({ regexp }) => regexp.test(url.pathname)) : undefined;

/** Whether the app has a screen for a page of the web site */
export const hasScreen = (url: URL): boolean => findHandler(url) !== undefined;

/** Whether a page of the web site has no screen but the app's first one */
export const isHome = (url: URL): boolean => findHandler(url)?.regexp.test('/') ?? false;

/** Opens the screen that shows a page of the web site; false when the app has none. */
export function followLink(url: URL, navigation: Navigation, f: (key: string) => string): boolean {
  const handler = findHandler(url);
  handler?.handle({ navigate: (route, params) => openPage(navigation, { route, params } as Page) }, url, f);
  return handler !== undefined;
}

/** The path by which a link finds an open screen again, or that of the first one */
export function findPath(name: string, params: object | undefined, f: (key: string) => string): string {
  const handler = platformConfigStore.bannerLinkHandlers.find(({ route }) => route === name);
  return handler?.getPath?.((params ?? {}) as LinkedParams, f) ?? '/';
}
