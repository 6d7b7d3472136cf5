import { PROD_HOST } from '@/platform/constants/environment';
import { appScheme } from '@/platform/device/appScheme';
import { getSetting } from '@/platform/device/settings';

const siteAddress = (): string => (getSetting('WEB_URL') ?? '').replace(/\/$/, '');

const startsWithHost = /^([a-z\d-]+\.)+(?!(pdf|html?)\b)[a-z]{2,}(?=[:/?#]|$)/i;

const mailAddress = /^[^\s/:?@]+@[^\s/:@]+$/;

/** The whole address where an editor left out its beginning */
export function withScheme(link: string): string {
  if (mailAddress.test(link)) return `mailto:${link}`;
  return startsWithHost.test(link) ? `https://${link}` : link;
}

/** Browsers spell out the blank that came along when a link was pasted; its figures would count to the page's id. */
const blankBehind = /(\s|%20|%C2%A0)+$/i;

/** Letters that a link may have: what looks for its page would take seconds for a hundred times as many. */
const MAX_LENGTH = 2000;

/** Links without a host, and those of the app's own scheme, stand for pages of the web site. */
export function toWebAddress(link: string): URL {
  if (link.length > MAX_LENGTH) throw new Error('The link is too long');
  const page = withScheme(link.replace(new RegExp(`^${appScheme}://`, 'i'), '').replace(blankBehind, ''));
  const hasHost = /^([a-z][a-z\d+.-]*:|\/\/)/i.test(page);
  return hasHost ? new URL(page, siteAddress()) : new URL(`${siteAddress()}/${page.replace(/^\//, '')}`);
}

const withoutWww = (host: string): string => host.replace(/^www\./, '');

/** The site answers at the build's address and at its public one, each also with "www." */
export const isOwnSite = ({ host }: URL): boolean =>
  [new URL(siteAddress()).host, PROD_HOST].some((own) => own !== '' && withoutWww(own) === withoutWww(host));

/** The query's parameters. A plus sign stays one: hashes may hold it. */
export const readQuery = ({ search }: URL): URLSearchParams => new URLSearchParams(search.replaceAll('+', '%2B'));
