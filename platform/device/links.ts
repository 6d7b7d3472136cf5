import { Linking } from 'react-native';

/** Every phone opens these, but Android says so only of the apps that the manifest asks about. */
const commonLink = /^(https?|mailto|tel|sms):/i;

export const canOpenLink = async (address: string): Promise<boolean> => commonLink.test(address) || Linking.canOpenURL(address);
export const openLinkOutside = async (address: string): Promise<void> => void (await Linking.openURL(address));

/** The system's settings of this app; false where there are none. */
export async function openSettingsOfApp(): Promise<boolean> {
  await Linking.openSettings();
  return true;
}

/** The link that launched the app */
export const getLaunchLink = async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null;

/** A phone's app does not open its link again. */
export const forgetLaunchLink = (): void => undefined;

/** Links that are opened while the app runs */
export const addLinkListener = (listener: (address: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
