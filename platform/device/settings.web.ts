import Constants from 'expo-constants';

type Settings = Record<string, string | undefined>;

// A page may bring its own settings, so that one build serves every address.
const settings: Settings = {
  ...(Constants.expoConfig?.extra?.settings as Settings | undefined),
  ...(globalThis as { appSettings?: Settings }).appSettings,
};

export const getSetting = (name: string): string | undefined => settings[name];
