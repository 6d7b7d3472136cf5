import Constants from 'expo-constants';

type Settings = Record<string, string | undefined>;

// A page may bring its own settings in place of the build's, so that one build serves every address.
const settings =
  (globalThis as { appSettings?: Settings }).appSettings ?? (Constants.expoConfig?.extra?.settings as Settings | undefined) ?? {};

export const getSetting = (name: string): string | undefined => settings[name];
