import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from './namespaces';
import type { AuthTokens, DeviceSettings } from './types';

export const TOKENS_KEY = 'tokens';
export const LANG_KEY = 'lang';
export const DEVICE_SETTINGS_KEY = 'device_settings';
export const VISITS_KEY = 'users_visits';

/** The time of the last counted visit, by the user's uuid */
export type Visits = Record<string, string>;

const read = (key: string) => secureStore.getItem(key, secPrefs);
const write = (key: string, text: string) => secureStore.setItem(key, text, secPrefs);

/** A damaged record counts as none: the next write takes its place. */
export function parseRecord<T extends object>(text: string | undefined): T {
  try {
    return (JSON.parse(text || '{}') ?? {}) as T;
  } catch {
    console.warn('A stored record is damaged');
    return {} as T;
  }
}

/** The stored text, not parsed */
export const getSecureTokens = (): Promise<string | undefined> => read(TOKENS_KEY);
/** Nothing else, in this tab or another, writes the record between the reading and the writing. */
export const updateSecureTokens = (change: (text: string | undefined) => string | undefined): Promise<void> =>
  secureStore.updateItem(TOKENS_KEY, change, secPrefs);
export const setSecureTokens = (tokens: AuthTokens): Promise<void> => updateSecureTokens(() => JSON.stringify(tokens));

export const getSecureLang = (): Promise<string | undefined> => read(LANG_KEY);
export const setSecureLang = (language: string): Promise<void> => write(LANG_KEY, language);

export const getDeviceSettings = async (): Promise<DeviceSettings> => parseRecord(await read(DEVICE_SETTINGS_KEY));
/** Lays the patch over the stored settings; a field given as undefined disappears. */
export const setDeviceSettings = (patch: DeviceSettings): Promise<void> =>
  secureStore.updateItem(DEVICE_SETTINGS_KEY, (text) => JSON.stringify({ ...parseRecord(text), ...patch }), secPrefs);

export const getUsersLastVisit = async (): Promise<Visits> => parseRecord(await read(VISITS_KEY));
/** Nothing else writes the visits between the reading and the writing. */
export const updateUsersLastVisit = (change: (visits: Visits) => Visits): Promise<void> =>
  secureStore.updateItem(VISITS_KEY, (text) => JSON.stringify(change(parseRecord(text))), secPrefs);

export async function clearAllSecureData(): Promise<void> {
  for (const key of [TOKENS_KEY, DEVICE_SETTINGS_KEY, VISITS_KEY, LANG_KEY]) await secureStore.removeItem(key, secPrefs);
}
