import { getSetting } from '@/platform/device/settings';

const loopback = /^(localhost|127(\.\d+){3}|\[::1\])$/;

/** The origin of an address that nobody on the way can read or fake */
function getSafeOrigin(address: string | undefined): string | undefined {
  if (!address || !URL.canParse(address)) return undefined;
  const { protocol, hostname, origin } = new URL(address);
  return protocol === 'https:' || (protocol === 'http:' && loopback.test(hostname)) ? origin : undefined;
}

/** Whether a page of this origin, reached from a module that the app launched, may learn the user's token. */
export function mayHaveToken(origin: string, moduleUrl: string): boolean {
  const trusted = [moduleUrl, ...['API_BFF_URL', 'API_URL', 'WEB_URL'].map(getSetting)].map(getSafeOrigin);
  return getSafeOrigin(origin) !== undefined && trusted.includes(origin);
}
