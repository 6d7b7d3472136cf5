import Constants from 'expo-constants';

const settings = (Constants.expoConfig?.extra?.settings ?? {}) as Record<string, string | undefined>;

/** A build-time setting, or nothing where the build does not define it. */
export const getSetting = (name: string): string | undefined => settings[name];
