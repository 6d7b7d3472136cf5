import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';

export const hasFullScreen = (): boolean => true;

/** Gives the app the room of the system's own bars. */
export async function setFullScreen(isOn: boolean): Promise<void> {
  StatusBar.setHidden(isOn, 'fade');
  NavigationBar.setHidden(isOn);
}

/** The app is black below the system's keys. For dark ones, which are the default, the system would lay white there. */
export function askForLightKeys(): void {
  // The library passes on only what changes, and the system may open a new window, with dark keys again, while the scripts run on.
  NavigationBar.setStyle('dark');
  NavigationBar.setStyle('light');
}

/** Tells when full screen ends otherwise than by the app, as Escape ends it in a browser. */
export const addFullScreenEndListener =
  (_: () => void): (() => void) =>
  () =>
    undefined;
