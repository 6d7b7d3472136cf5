import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from './namespaces';
import type { AuthTokens, DeviceSettings } from './types';

export const TOKENS_KEY = 'tokens';
export const ROLES_KEY = 'roles';
export const EMAIL_KEY = 'email';
export const LANG_KEY = 'lang';
export const DEVICE_SETTINGS_KEY = 'device_settings';
export const VISITS_KEY = 'users_visits';

/** The time of the last counted visit, by the user's uuid */
export type Visits = Record<string, string>;

const read = (key: string) => secureStore.getItem(key, secPrefs);
const write = (key: string, text: string) => secureStore.setItem(key, text, secPrefs);
const parseRecord = <T extends object>(text: string | undefined): T => JSON.parse(text || '{}') as T;

/** The stored text, not parsed */
export const getSecureTokens = (): Promise<string | undefined> => read(TOKENS_KEY);
export const setSecureTokens = (tokens: AuthTokens): Promise<void> => write(TOKENS_KEY, JSON.stringify(tokens));
export const clearSecureTokens = (): Promise<void> =>
  setSecureTokens({ refresh_token: '', expires_in: 0, access_token: '', expires_at: '', token_type: '' });

export async function getSecureRoles(): Promise<string[] | undefined> {
  const text = await read(ROLES_KEY);
  return text ? (JSON.parse(text) as string[]) : undefined;
}
export const setSecureRoles = (roles: readonly string[]): Promise<void> => write(ROLES_KEY, JSON.stringify(roles));

export async function getSecureEmail(): Promise<string | undefined> {
  const email = await read(EMAIL_KEY);
  // Earlier versions stored this word when a user signed out.
  return email === 'null' ? undefined : email;
}
export const setSecureEmail = (email: string): Promise<void> => write(EMAIL_KEY, email);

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
  await write(DEVICE_SETTINGS_KEY, '{}');
  await write(VISITS_KEY, '{}');
  await write(TOKENS_KEY, '{}');
  await write(EMAIL_KEY, '');
  await write(LANG_KEY, '');
  await write(ROLES_KEY, '[]');
}
