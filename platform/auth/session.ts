import type { ApolloClient } from '@apollo/client';
import { makeVar } from '@apollo/client';
import { crashlyitscApi } from '@/platform/analytics/crashReports';
import { CurrentUserDocument } from '@/platform/api/operations';
import { deleteTargetingAttrs, setTargetingAttrs } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config';
import { type AuthTokens, sessionStorage, setSecureEmail, setSecureRoles, setSecureTokens } from '@/platform/storage';
import { getLanguage } from '@/platform/translations/languages';
import { clearStoredSession, clearTokens } from './tokenStore';

/** A logout is under way: no renewal starts, and answers to earlier ones are worth nothing. */
export const logoutInProgressVar = makeVar(false);

// Grows with every logout, so that work begun for one session never lands in the next.
let sessionNumber = 0;
export const getSessionNumber = (): number => sessionNumber;

export type TokenPayload = Omit<AuthTokens, 'expires_at'>;

const withExpiry = (payload: TokenPayload): AuthTokens => ({
  ...payload,
  expires_at: new Date(Date.now() + payload.expires_in * 1000).toISOString(),
});

export class SessionEnded extends Error {
  constructor() {
    super('The session ended meanwhile');
  }
}

/** Makes a login payload the session: tokens first, then the user that they belong to. */
export async function storeAuth(client: ApolloClient, payload: TokenPayload, isPublicDevice = false): Promise<AuthTokens> {
  const session = sessionNumber;
  // A restart of a shared device must not bring back whoever used it privately before.
  if (isPublicDevice) await clearStoredSession();
  const record = withExpiry(payload);
  sessionStorage.setItem('tokens', record);
  try {
    await loadUser(client, session, isPublicDevice);
  } catch (error) {
    if (session === sessionNumber) sessionStorage.setItem('tokens', {});
    throw error;
  }
  if (!isPublicDevice) await keepOnDevice(record, session);
  return record;
}

/**
 * Makes a refresh answer the session. The old refresh token is used up, so the new record is kept before anything else can
 * fail; a session that already knows its user goes on although the user could not be loaded again.
 */
export async function storeRenewal(client: ApolloClient, payload: TokenPayload, session: number): Promise<AuthTokens> {
  if (session !== sessionNumber) throw new SessionEnded();
  const isPublicDevice = sessionStorage.getItem('isPublicDevice') === true;
  const record = withExpiry(payload);
  sessionStorage.setItem('tokens', record);
  if (!isPublicDevice) await keepOnDevice(record, session);
  await loadUser(client, session, isPublicDevice).catch((error: unknown) => {
    if (error instanceof SessionEnded || !sessionStorage.getItem('email')) throw error;
    console.warn('The user is not loaded again', error instanceof Error ? error.message : error);
  });
  return record;
}

async function keepOnDevice(record: AuthTokens, session: number) {
  if (session === sessionNumber) await setSecureTokens(record);
  if (session !== sessionNumber) {
    await clearStoredSession();
    throw new SessionEnded();
  }
}

async function loadUser(client: ApolloClient, session: number, isPublicDevice: boolean) {
  // A renewal waits for this query, so the query must not wait for a renewal.
  const { data } = await client.query({ query: CurrentUserDocument, fetchPolicy: 'no-cache', context: { ignoreRenewal: true } });
  if (session !== sessionNumber) throw new SessionEnded();
  const user = data?.currentUser;
  if (!user) throw new Error('No user data');

  sessionStorage.setItem('email', user.mail);
  sessionStorage.setItem('language', getLanguage(user.language));
  sessionStorage.setItem('isPublicDevice', isPublicDevice);
  sessionStorage.setItem('lastAccess', user.lastAccess);
  const { applicationType, monobrand } = platformConfigStore;
  await setTargetingAttrs(user, monobrand?.uuid, applicationType.isZaqBrand);
  crashlyitscApi.onSignIn(user).catch((error: unknown) => console.warn('Crash reports are not bound to the user', error));
  if (!isPublicDevice) {
    await setSecureRoles(user.roles ?? []);
    await setSecureEmail(user.mail ?? '');
  }
}

/** For the developer screen: stores a record as a login would, without loading the user. */
export async function __DEV__storeTokens(payload: TokenPayload, isPublicDevice?: boolean): Promise<AuthTokens> {
  const record = withExpiry(payload);
  sessionStorage.setItem('tokens', record);
  if (!isPublicDevice) await setSecureTokens(record);
  return record;
}

/** Ends the session on this device. The caller says when the logout as a whole is over. */
export async function logout(): Promise<void> {
  logoutInProgressVar(true);
  sessionNumber += 1;
  await clearTokens();
  await deleteTargetingAttrs();
  for (const key of ['tokens', 'email', 'language', 'isPublicDevice', 'location', 'userData', 'lastAccess']) sessionStorage.removeItem(key);
}

export const finishLogoutProcess = (): void => void logoutInProgressVar(false);
