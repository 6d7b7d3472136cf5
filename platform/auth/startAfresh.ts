import { forgetLaunchLink } from '@/platform/device/links';
import { addTabListener } from '@/platform/device/otherTabs';
import { restartApp } from '@/platform/device/restart';
import { getLogin, getStoredTokens, loginOf } from './tokenStore';

/** Restarts the app, so that nothing of a session that is over goes on: no request, no timer, no page. */
export async function startAfresh(): Promise<void> {
  forgetLaunchLink();
  await restartApp();
}

/** All tabs of a browser run the same session: when another one signs somebody in or out, this one starts over. */
export const followOtherTabs = (): (() => void) =>
  addTabListener(() => {
    getStoredTokens()
      .then((tokens) => (loginOf(tokens) === getLogin() ? undefined : startAfresh()))
      .catch((error: unknown) => console.warn('The session of the other tabs is not known', error));
  });
