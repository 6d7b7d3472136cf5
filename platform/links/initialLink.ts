import { expectLaunchLink, getLaunchLink } from '@/platform/device/links';

/** What has become of the link that opened the app's window, and the one that has taken its place */
export const launch = { isLookedAt: false, isHandled: false, laterLink: '' };

/** The link that opened the app, or the empty text once it has been followed */
export const getInitialDeepLink = async (): Promise<string | undefined> =>
  launch.isHandled ? '' : launch.laterLink || ((await getLaunchLink()) ?? undefined);

/** To be called with a link that arrives before anybody has signed in. */
export const followAfterLogin = (link: string): void => void Object.assign(launch, { isHandled: false, laterLink: link });

export const updateDeeplinkHandled = (value: boolean): void => {
  launch.isHandled = value;
};

/** After the app's window has closed, since the scripts may run on and see the next one open by another link. */
export function expectNextLaunch(): void {
  Object.assign(launch, { isLookedAt: false, isHandled: false, laterLink: '' });
  expectLaunchLink();
}
