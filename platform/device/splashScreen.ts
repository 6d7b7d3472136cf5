import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Leaves the splash screen up until somebody hides it, instead of until anything is drawn. */
export const keepSplashScreen = (): Promise<boolean> => preventAutoHideAsync();
export const hideSplashScreen = (): Promise<void> => hideAsync();
