import { getLaunchLink } from '@/platform/device/links';

let isHandled = false;

/** The link that opened the app, or the empty text once it has been followed */
export const getInitialDeepLink = async (): Promise<string | undefined> => (isHandled ? '' : ((await getLaunchLink()) ?? undefined));

export const updateDeeplinkHandled = (value: boolean): void => {
  isHandled = value;
};
