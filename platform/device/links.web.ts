export const showsPagesInside: boolean = false;

/** No more than these: a script's address would run in this page. */
const commonLink = /^(https?|mailto|tel|sms):/i;

export const canOpenLink = async (address: string): Promise<boolean> => commonLink.test(address);

/** Milliseconds in which a second press on the same link is a double click, which would open two tabs */
const DOUBLE_CLICK = 1000;
let opened = { address: '', at: -DOUBLE_CLICK };

/** Milliseconds that an app has to come to the front */
const OPENING = 3000;

/** Browsers don't tell whether an app took an address; it would take the page's place. */
async function openInApp(address: string): Promise<void> {
  const listening = new AbortController();
  const isLeft = await new Promise<boolean>((resolve) => {
    for (const event of ['blur', 'visibilitychange']) window.addEventListener(event, () => resolve(true), listening);
    setTimeout(() => resolve(!document.hasFocus()), OPENING);
    window.location.href = address;
  });
  listening.abort();
  if (!isLeft) throw new Error('No app takes the address');
}

export async function openLinkOutside(address: string): Promise<void> {
  if (!commonLink.test(address)) throw new Error('A browser opens no such link');
  // A page that the app doesn't know would open itself in one tab after another.
  if (address === launchAddress) return;
  const now = performance.now();
  if (address === opened.address && now - opened.at < DOUBLE_CLICK) return;
  opened = { address, at: now };
  if (/^http/i.test(address)) window.open(address, '_blank', 'noopener');
  else await openInApp(address);
}

export const openSettingsOfApp = async (): Promise<boolean> => false;

// The address that the page was opened at, without the host: it says where the app is served, not what the link is for.
const { href: launchAddress, pathname, search } = window.location;
const launchLink = pathname + search;
// People keep the login's address as the app's.
export const getLaunchLink = async (): Promise<string | null> => (launchLink === '/' || pathname === '/login' ? null : launchLink);

/** A page that closes takes its scripts along. */
export const expectLaunchLink = (): void => undefined;

/** Gives the open page an address, for reloads and for whoever gets a copy. */
export function setAddress(path: string): void {
  if (window.location.href === window.location.origin + path) return;
  try {
    window.history.replaceState(window.history.state, '', path);
  } catch (error) {
    // Safari takes only so many within seconds.
    console.warn('The address stays as it was', error);
  }
}

/** A reload opens the address again: it must not take whoever signs in next to the last one's page. */
export const forgetLaunchLink = (): void => setAddress('/');

// A link opens a page of its own in the browser, so none arrives in a running one.
export const addLinkListener =
  (_: (address: string) => void): (() => void) =>
  () =>
    undefined;
