import { expectLaunchLink, getLaunchLink } from '@/platform/device/links';

/** What has become of the link that opened the app's window */
export const launch = { isLookedAt: false, isHandled: false };

/** The link that opened the app, or the empty text once it has been followed */
export const getInitialDeepLink = async (): Promise<string | undefined> => (launch.isHandled ? '' : ((await getLaunchLink()) ?? undefined));

export const updateDeeplinkHandled = (value: boolean): void => {
  launch.isHandled = value;
};

/** After the app's window has closed, since the scripts may run on and see the next one open by another link. */
export function expectNextLaunch(): void {
  Object.assign(launch, { isLookedAt: false, isHandled: false });
  expectLaunchLink();
}
