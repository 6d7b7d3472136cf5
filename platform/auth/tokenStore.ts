import { discardPersistedCache } from '@/platform/api/client/PersistedCache';
import { getSecureTokens, parseRecord, updateSecureTokens } from '@/platform/storage/secureStorage';
import { getSessionState, sessionStorage } from '@/platform/storage/sessionStorage';
import { SPStorage } from '@/platform/storage/SPStorage';
import type { AuthTokens } from '@/platform/storage/types';
import { getTokenFromAuth } from '@/platform/utils/text';

const noTokens: AuthTokens = { refresh_token: '', expires_in: 0, access_token: '', expires_at: '', token_type: '' };

/** What the device keeps of the last private session. Another tab may have changed it. */
export async function getStoredTokens(): Promise<AuthTokens | undefined> {
  const tokens = parseRecord<Partial<AuthTokens>>(await getSecureTokens());
  return Object.keys(tokens).length > 0 ? { ...noTokens, ...tokens } : undefined;
}

/** Gives the user whose session the device keeps. */
export const getStoredOwner = async (): Promise<string | undefined> => (await getStoredTokens())?.owner;

/** Gives the user whose session this tab runs. */
export const getOwner = (): string | undefined => sessionStorage.getItem('tokens')?.owner;

/** The token record of the session, or of the last private session on this device */
export async function getTokens(copyToSession = false): Promise<AuthTokens | null> {
  const current = sessionStorage.getItem('tokens') as AuthTokens | null | undefined;
  if (current && Object.keys(current).length > 0) return current;

  const stored = await getStoredTokens();
  if (!stored) return null;
  if (copyToSession) {
    sessionStorage.setItem('tokens', stored);
    if (stored.owner) sessionStorage.setItem('email', stored.owner);
  }
  return stored;
}

export const getAccessTokenHeader = async (): Promise<string> => getTokenFromAuth(await getTokens());

type IsReplaceable = (storedOwner: string | undefined) => boolean;

/** Says whether the record was replaced. The stored cache goes with the user whom it belongs to. */
async function replaceStored(record: AuthTokens, isReplaceable: IsReplaceable): Promise<boolean> {
  let isReplaced = false;
  let isOwnerNew = false;
  await updateSecureTokens((text) => {
    const { owner } = parseRecord<Partial<AuthTokens>>(text);
    isReplaced = isReplaceable(owner);
    isOwnerNew = owner !== record.owner;
    return isReplaced ? JSON.stringify(record) : (text ?? '');
  });
  if (isReplaced && isOwnerNew) discardPersistedCache(new SPStorage());
  return isReplaced;
}

/** A login takes the device over, whoever never signed out. On a shared device, nobody's session stays. */
export const storeLogin = (record: AuthTokens, isPublicDevice: boolean): Promise<boolean> =>
  replaceStored(isPublicDevice ? noTokens : record, () => true);

/** Keeps renewed tokens, unless the session of this owner was ended or replaced in another tab. */
export const storeRenewed = (record: AuthTokens, owner: string | undefined): Promise<boolean> =>
  replaceStored(record, (storedOwner) => storedOwner === owner);

/** Forgets the device's session if it is this owner's. The tab's own goes on. */
export const clearStoredTokens = async (owner = getOwner()): Promise<void> =>
  void (await replaceStored(noTokens, (storedOwner) => storedOwner === owner));

/** Keeps this tab's session again, unless somebody else has signed in on the device meanwhile. */
export async function restoreStoredTokens(): Promise<void> {
  const { tokens, isPublicDevice } = getSessionState();
  if (tokens?.owner && !isPublicDevice) await replaceStored(tokens as AuthTokens, (storedOwner) => !storedOwner);
}

/** Forgets the tokens of this tab's session, and of the device's if that is the same. A start has yet to take the device's up. */
export async function clearTokens(owner = getOwner()): Promise<void> {
  sessionStorage.setItem('tokens', null);
  sessionStorage.setItem('email', null);
  await clearStoredTokens(owner);
}
