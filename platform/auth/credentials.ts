import { type Credentials, keychain } from '@/platform/device/keychain';
import { getOwner } from '@/platform/storage/owner';

const SERVICE = 'credentials_ulvo';

/** What the signed-in user signs in with, or, while nobody is signed in, the last one. It counts for nobody else. */
export async function readCredentials(): Promise<Credentials | undefined> {
  const credentials = await keychain.getCredentials(SERVICE).catch((error: unknown) => {
    console.warn('The stored login cannot be read', error);
    return undefined;
  });
  const owner = getOwner();
  // An earlier version stored no owner.
  return owner === undefined || (credentials?.owner ?? credentials?.username) === owner ? credentials : undefined;
}

/** One record, so that nothing of it outlives the rest. */
const change = async (changes: Partial<Credentials>): Promise<void> =>
  keychain.setCredentials(SERVICE, { owner: getOwner(), username: '', password: '', ...(await readCredentials()), ...changes });

/** Keeps what the user signed in with, for a later login by fingerprint, in place of the last user's. */
export const storeCredentials = (username: string, password: string): Promise<void> => change({ username, password });

/** Keeps whether the user wants to sign in by fingerprint. */
export const chooseBiometry = (isBiometryUsed: boolean): Promise<void> => change({ isBiometryUsed });

export async function replacePassword(password: string): Promise<void> {
  if ((await readCredentials())?.password) await change({ password });
}

export const clearCredentials = (): Promise<void> => keychain.resetCredentials(SERVICE);

/**
 * While somebody is signed in, the settings can turn fingerprint login on at any time; after that, only those who did need the
 * password. Who refused it is not asked again.
 */
export async function clearUnusedCredentials(): Promise<void> {
  const { isBiometryUsed } = (await readCredentials()) ?? {};
  if (isBiometryUsed === undefined) await clearCredentials();
  else if (!isBiometryUsed) await change({ password: '' });
}
