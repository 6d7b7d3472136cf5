import { keychain } from '@/platform/device/keychain';
import { getDeviceSettings, setDeviceSettings } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';

const SERVICE = 'credentials_ulvo';

/** Keeps what somebody signed in with, for a later login by fingerprint. */
export async function storeCredentials(email: string, password: string): Promise<void> {
  const isKept = await keychain.setCredentials(SERVICE, { username: email, password });
  await setDeviceSettings({ credentialsStored: isKept && Boolean(email && password) });
}

export const readCredentials = () => keychain.getCredentials(SERVICE);

export async function clearCredentials(): Promise<void> {
  await keychain.resetCredentials(SERVICE);
  await setDeviceSettings({ credentialsStored: false });
}

/** While somebody is signed in, the settings can turn fingerprint login on at any time; after that, only those who did need the password. */
export async function clearUnusedCredentials(): Promise<void> {
  const { isBiometryUsed, credentialsStored } = await getDeviceSettings();
  if (credentialsStored && !isBiometryUsed) await clearCredentials();
}

/** Replaces the last user's credentials. Who chose the fingerprint chose it for that account, so another user is asked anew. */
export async function replaceCredentials(email: string, password: string): Promise<void> {
  const last = await readCredentials();
  const { isBiometryUsed } = await getDeviceSettings();
  if (isBiometryUsed && last && ![email, sessionStorage.getItem('email')].includes(last.username)) {
    await setDeviceSettings({ isBiometryUsed: undefined });
  }
  await clearCredentials();
  await storeCredentials(email, password);
}
