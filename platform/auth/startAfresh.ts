import { forgetLaunchLink } from '@/platform/device/links';
import { addTabListener } from '@/platform/device/otherTabs';
import { restartApp } from '@/platform/device/restart';
import { getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getStoredTokens, isOwnLogin } from './tokenStore';

/** Restarts the app, so that nothing of a session that is over goes on: no request, no timer, no page. */
export async function startAfresh(): Promise<void> {
  forgetLaunchLink();
  await restartApp();
}

/** Whoever signs in has no key yet. */
const isSigningIn = (): boolean => Boolean(sessionStorage.getItem('tokens')?.access_token) && getOwner() === undefined;

/**
 * All tabs of a browser run the same session: when another one signs somebody in or out, this one starts over, unless it is about
 * to take the device over itself.
 */
export const followOtherTabs = (): (() => void) =>
  addTabListener(() => {
    getStoredTokens()
      .then((stored) => (isSigningIn() || isOwnLogin(stored) ? undefined : startAfresh()))
      .catch((error: unknown) => console.warn('The session of the other tabs is not known', error));
  });
