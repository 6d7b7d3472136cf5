import type { Route } from '@react-navigation/native';
import { busyPages, routes } from '@/platform/constants/routes';
import { setAddress } from '@/platform/device/links';
import { getLogin } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getTranslations } from '@/platform/translations/useTranslations';
import { findPath } from './followLink';
import { launch } from './initialLink';

/** Has the browser's address name the page on show: a reload finds it again, and so does whoever gets a copy. */
export function showAddress({ name, params }: Route<string>, pages: readonly Route<string>[] = []): void {
  const dashboard = pages.find((page) => page.name === routes.DASHBOARD);
  const { deeplink } = (dashboard?.params ?? {}) as { deeplink?: string };
  // Until it has been followed, a reload has to find the link that opened the app.
  if (!dashboard || (deeplink && !launch.isHandled)) return;
  // Whoever signs out leaves no address behind, and what opens above a page leaves that page's.
  if (!getLogin() || name === routes.DASHBOARD || busyPages.includes(name)) return;
  // Browsers list addresses, on a shared device for everybody.
  setAddress(sessionStorage.getItem('isPublicDevice') ? '/' : findPath(name, params, getTranslations().f));
}
