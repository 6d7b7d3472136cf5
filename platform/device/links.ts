import { Linking } from 'react-native';
import { persistentStore } from './persistentStore';

/** Whether other people's pages can be shown inside the app */
export const showsPagesInside: boolean = true;

/** Android knows beforehand only of the apps that the manifest asks about: whether there is one shows when the link is opened. */
export const canOpenLink = async (_: string): Promise<boolean> => true;
export const openLinkOutside = async (address: string): Promise<void> => void (await Linking.openURL(address));

/** The system's settings of this app; false where there are none. */
export async function openSettingsOfApp(): Promise<boolean> {
  await Linking.openSettings();
  return true;
}

const IS_FOLLOWED = 'isLaunchLinkFollowed';

/** Before a restart of the app, after which the system still names the link that once launched it */
export const leaveLaunchLinkBehind = (): Promise<void> => persistentStore.setItem(IS_FOLLOWED, 'true');

async function readLaunchLink(): Promise<string | null> {
  const isFollowed = await persistentStore.getItem(IS_FOLLOWED);
  await persistentStore.removeItem(IS_FOLLOWED);
  return isFollowed ? null : ((await Linking.getInitialURL()) ?? null);
}

let launchLink: Promise<string | null> | undefined;

/** The link that launched the app */
export const getLaunchLink = (): Promise<string | null> => (launchLink ??= readLaunchLink());

/** Looks for a new link when it is next asked for one. */
export const expectLaunchLink = (): void => void (launchLink = undefined);

/** Only browsers show one. */
export const setAddress = (_: string): void => undefined;

/** A phone's app opens its link only once, whatever happens. */
export const forgetLaunchLink = (): void => undefined;

/** Links that are opened while the app runs */
export const addLinkListener = (listener: (address: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
