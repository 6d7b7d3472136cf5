import { hideAsync } from 'expo-splash-screen';

export const hideSplashScreen = (): Promise<void> => hideAsync();
