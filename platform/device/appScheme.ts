import Constants from 'expo-constants';

/** The scheme of links that only this app opens */
export const appScheme = [Constants.expoConfig?.scheme].flat()[0];
