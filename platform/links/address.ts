import { appScheme } from '@/platform/device/appScheme';
import { getSetting } from '@/platform/device/settings';

const siteAddress = (): string => (getSetting('WEB_URL') ?? '').replace(/\/$/, '');

/** Links without a host, and those of the app's own scheme, stand for pages of the web site. */
export function toWebAddress(link: string): URL {
  const page = link.replace(new RegExp(`^${appScheme}://`, 'i'), '');
  const hasHost = /^([a-z][a-z\d+.-]*:|\/\/)/i.test(page);
  return hasHost ? new URL(page, siteAddress()) : new URL(`${siteAddress()}/${page.replace(/^\//, '')}`);
}

export const isOwnSite = ({ host }: URL): boolean => host === new URL(siteAddress()).host;

/** The query's parameters. A plus sign stays one: hashes may hold it. */
export const readQuery = ({ search }: URL): URLSearchParams => new URLSearchParams(search.replaceAll('+', '%2B'));
