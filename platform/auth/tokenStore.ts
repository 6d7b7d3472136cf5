import { discardPersistedCache } from '@/platform/api/client/PersistedCache';
import { tellOtherTabs } from '@/platform/device/otherTabs';
import { randomUUID } from '@/platform/device/uuid';
import { getLogin } from '@/platform/storage/owner';
import { getSecureTokens, parseRecord, updateSecureTokens } from '@/platform/storage/secureStorage';
import { getSessionState, sessionStorage } from '@/platform/storage/sessionStorage';
import { SPStorage } from '@/platform/storage/SPStorage';
import type { AuthTokens } from '@/platform/storage/types';
import { getTokenFromAuth } from '@/platform/utils/text';

/** What the device keeps of the last private session. Another tab may have changed it. */
export async function getStoredTokens(): Promise<AuthTokens | undefined> {
  const tokens = parseRecord<AuthTokens>(await getSecureTokens());
  return Object.keys(tokens).length > 0 ? tokens : undefined;
}

/** Gives the person whose session the device keeps. */
export const getStoredOwner = async (): Promise<string | undefined> => (await getStoredTokens())?.owner;

/** Id of the login that the tokens go back to */
const loginOf = (tokens?: Partial<AuthTokens>): string => tokens?.login ?? '';

/** Whether what the device keeps is the session that this tab runs, or the place that had no room for it */
export const isOwnLogin = (stored?: Partial<AuthTokens>): boolean =>
  loginOf(stored) === getLogin() || (sessionStorage.getItem('hasNoRoom') === true && !stored?.access_token);

/** A start goes on with the login that the device keeps. To be called before the backend is asked for anything. */
export async function takeUpLogin(): Promise<void> {
  const read = () => getStoredTokens().catch(() => undefined);
  let tokens = await read();
  if (tokens && !tokens.login) {
    // An earlier version stored it without an id.
    const identify = (stored: Partial<AuthTokens>) => ({ login: randomUUID(), ...stored });
    await updateSecureTokens((text) => text && JSON.stringify(identify(parseRecord(text)))).catch((error: unknown) =>
      console.warn('The session has no id', error),
    );
    tokens = await read();
  }
  sessionStorage.setItem('login', loginOf(tokens));
}

/** The token record of the session, or of the last private session on this device */
export async function getTokens(copyToSession = false): Promise<AuthTokens | null> {
  const current = sessionStorage.getItem('tokens') as AuthTokens | null | undefined;
  if (current && Object.keys(current).length > 0) return current;

  const stored = await getStoredTokens();
  if (!stored) return null;
  if (copyToSession) {
    sessionStorage.setItem('login', loginOf(stored));
    sessionStorage.setItem('tokens', stored);
    if (stored.owner?.includes('@')) sessionStorage.setItem('email', stored.owner);
  }
  return stored;
}

export const getAccessTokenHeader = async (): Promise<string> => getTokenFromAuth(await getTokens());

type IsReplaceable = (stored: Partial<AuthTokens>) => boolean;

/**
 * Replaces the device's record, or removes it, for which there is room on a full device too. Says whether that was done. The
 * stored cache goes with the user whom it belongs to.
 */
async function replaceStored(record: AuthTokens | undefined, isReplaceable: IsReplaceable): Promise<boolean> {
  let isReplaced = false;
  let isOwnerNew = false;
  await updateSecureTokens((text) => {
    const stored = parseRecord<Partial<AuthTokens>>(text);
    isReplaced = isReplaceable(stored);
    isOwnerNew = stored.owner !== record?.owner;
    return isReplaced ? record && JSON.stringify(record) : text;
  });
  if (isReplaced && isOwnerNew) discardPersistedCache(new SPStorage());
  return isReplaced;
}

/** Without room, the session lasts as long as the app, unless a renewal finds some, and no start may find what was there before. */
async function store(record: AuthTokens, isReplaceable: IsReplaceable): Promise<boolean> {
  try {
    const isStored = await replaceStored(record, isReplaceable);
    sessionStorage.removeItem('hasNoRoom');
    return isStored;
  } catch (error) {
    console.warn('The device has no room for the session', error);
    sessionStorage.setItem('hasNoRoom', true);
    return replaceStored(undefined, isReplaceable);
  }
}

/** A login takes the device over, whoever never signed out. On a shared device, nobody's session stays. */
export async function storeLogin(record: AuthTokens, isPublicDevice: boolean): Promise<void> {
  sessionStorage.setItem('isUnstored', isPublicDevice);
  await (isPublicDevice ? replaceStored(undefined, () => true) : store(record, () => true));
}

/** Keeps renewed tokens where the session is kept. Says no if it was ended or replaced in another tab. */
export const storeRenewed = async (record: AuthTokens): Promise<boolean> =>
  sessionStorage.getItem('isUnstored') === true || store(record, isOwnLogin);

/** Takes this tab's session from the device, where no start finds it any more. The tab itself goes on with it. */
export async function withdrawStoredTokens(): Promise<void> {
  sessionStorage.setItem('isUnstored', true);
  const login = getLogin();
  let latest: Partial<AuthTokens> = {};
  const isOwn = await replaceStored(undefined, (stored) => {
    latest = stored;
    return loginOf(stored) === login;
  });
  // Another tab may have renewed the tokens, and used up those that this one has.
  const { expires_at = '' } = sessionStorage.getItem('tokens') ?? {};
  if (isOwn && login === getLogin() && (latest.expires_at ?? '') > expires_at) sessionStorage.setItem('tokens', latest as AuthTokens);
  // This one may be closed before the sign-out is over.
  tellOtherTabs();
}

/** Keeps this tab's session again, unless somebody else has signed in on the device meanwhile. */
export async function restoreStoredTokens(): Promise<void> {
  const { tokens, isPublicDevice } = getSessionState();
  if (!tokens?.access_token || isPublicDevice) return;
  sessionStorage.setItem('isUnstored', false);
  await store(tokens as AuthTokens, ({ access_token }) => !access_token);
  tellOtherTabs();
}

/** Forgets the tokens of this tab's session, and of the device's if that is the same. */
export async function clearTokens(): Promise<void> {
  const login = getLogin();
  for (const key of ['login', 'tokens']) sessionStorage.removeItem(key);
  await replaceStored(undefined, (stored) => loginOf(stored) === login);
}
