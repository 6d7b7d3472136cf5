import type { ApolloClient } from '@apollo/client';
import { makeVar } from '@apollo/client';
import { crashlyitscApi } from '@/platform/analytics/crashReports';
import { closeWebSocket } from '@/platform/api/links/wsLink';
import { CurrentUserDocument, type UserFragmentFragment } from '@/platform/api/operations';
import { deleteTargetingAttrs, setTargetingAttrs } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import { forgetLaunchLink } from '@/platform/device/links';
import { clearSubscribedEvents } from '@/platform/events/eventsSubscribed';
import { notificationEvents } from '@/platform/notifications/events';
import { requestRankEarly } from '@/platform/profile/earlyRank';
import { getSecureEmail, setSecureEmail, setSecureRoles, setSecureTokens } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import type { AuthTokens } from '@/platform/storage/types';
import { getLanguage } from '@/platform/translations/languages';
import { clearUnusedCredentials } from './credentials';
import { clearStoredSession, clearTokens } from './tokenStore';

/** A logout is under way: no renewal starts. */
export const logoutInProgressVar = makeVar(false);

// Grows with every login and logout, so that work begun for one session never lands in the next.
let sessionNumber = 0;
export const getSessionNumber = (): number => sessionNumber;

export type TokenPayload = Omit<AuthTokens, 'expires_at'>;

const withExpiry = (payload: TokenPayload): AuthTokens => ({
  ...payload,
  expires_at: new Date(Date.now() + payload.expires_in * 1000).toISOString(),
});

class SessionEnded extends Error {
  constructor() {
    super('The session ended meanwhile');
  }
}

function checkSession(session: number) {
  if (session !== sessionNumber) throw new SessionEnded();
}

/** Makes a login payload the session: tokens first, then the user that they belong to. */
export async function storeAuth(client: ApolloClient, payload: TokenPayload, isPublicDevice = false): Promise<AuthTokens> {
  const session = ++sessionNumber;
  const lastEmail = await getSecureEmail();
  // A restart of a shared device must not bring back whoever used it privately before.
  if (isPublicDevice) await clearStoredSession();
  checkSession(session);

  const record = withExpiry(payload);
  sessionStorage.setItem('tokens', record);
  sessionStorage.removeItem('email');
  try {
    const user = await loadUser(client);
    checkSession(session);
    // What the app knows may come from somebody who never signed out.
    if (isPublicDevice || user.mail !== lastEmail) await client.clearStore();
    checkSession(session);
    enterSession(client, user, isPublicDevice);
    if (!isPublicDevice) await keepOnDevice(record, user);
  } catch (error) {
    if (session === sessionNumber) sessionStorage.setItem('tokens', {});
    throw error;
  }
  return record;
}

/**
 * Makes a refresh answer the session. The old refresh token is used up, so the new record is kept before anything else can
 * fail; a session that already knows its user goes on although the user could not be loaded again.
 */
export async function storeRenewal(client: ApolloClient, payload: TokenPayload, session: number): Promise<AuthTokens> {
  checkSession(session);
  const isPublicDevice = sessionStorage.getItem('isPublicDevice') === true;
  const record = withExpiry(payload);
  sessionStorage.setItem('tokens', record);
  if (!isPublicDevice) await setSecureTokens(record);
  // Only a start does not know yet who the user is.
  if (!sessionStorage.getItem('email')) requestRankEarly(client);
  try {
    const user = await loadUser(client);
    checkSession(session);
    enterSession(client, user, isPublicDevice);
    if (!isPublicDevice) await keepOnDevice(record, user);
  } catch (error) {
    if (error instanceof SessionEnded || !sessionStorage.getItem('email')) throw error;
    console.warn('The user is not loaded again', error instanceof Error ? error.message : error);
  }
  return record;
}

/** Goes on with the tokens that the app has, if the backend still takes them. */
export async function resumeSession(client: ApolloClient, session: number): Promise<boolean> {
  try {
    const user = await loadUser(client);
    checkSession(session);
    enterSession(client, user, sessionStorage.getItem('isPublicDevice') === true);
    return true;
  } catch {
    return false;
  }
}

// The store takes writes in their order. Begun together, they all come before those of a logout.
const keepOnDevice = (record: AuthTokens, { roles, mail }: UserFragmentFragment) =>
  Promise.all([setSecureRoles(roles ?? []), setSecureEmail(mail ?? ''), setSecureTokens(record)]);

async function loadUser(client: ApolloClient): Promise<UserFragmentFragment> {
  // A renewal waits for this query, so the query must not wait for a renewal.
  const { data } = await client.query({
    query: CurrentUserDocument,
    fetchPolicy: 'no-cache',
    // Somebody whose photo or shop is missing can still sign in.
    errorPolicy: 'all',
    context: { ignoreRenewal: true },
  });
  if (!data?.currentUser) throw new Error('No user data');
  return data.currentUser;
}

function enterSession(client: ApolloClient, user: UserFragmentFragment, isPublicDevice: boolean) {
  // The first screens ask for the user at once, and need not send for what has just arrived.
  client.writeQuery({ query: CurrentUserDocument, data: { currentUser: user } });
  sessionStorage.setItem('email', user.mail);
  sessionStorage.setItem('language', getLanguage(user.language));
  sessionStorage.setItem('isPublicDevice', isPublicDevice);
  sessionStorage.setItem('lastAccess', user.lastAccess);
  const { applicationType, monobrand } = platformConfigStore;
  void setTargetingAttrs(user, monobrand?.uuid, applicationType.isZaqBrand);
  crashlyitscApi.onSignIn(user).catch((error: unknown) => console.warn('Crash reports are not bound to the user', error));
}

/** For the developer screen: stores a record as a login would, without loading the user. */
export async function __DEV__storeTokens(payload: TokenPayload, isPublicDevice?: boolean): Promise<AuthTokens> {
  const record = withExpiry(payload);
  sessionStorage.setItem('tokens', record);
  if (!isPublicDevice) await setSecureTokens(record);
  return record;
}

const sessionKeys = ['tokens', 'email', 'language', 'isPublicDevice', 'location', 'userData', 'lastAccess', 'shouldCheckUserSettings'];

/** Forgets the user's tokens and who the user was. The caller says when the logout as a whole is over. */
export async function logout(): Promise<void> {
  logoutInProgressVar(true);
  sessionNumber += 1;
  forgetLaunchLink();
  const cleared = clearTokens();
  for (const key of sessionKeys) sessionStorage.removeItem(key);
  await deleteTargetingAttrs();
  await cleared;
  await clearUnusedCredentials().catch((error: unknown) => console.warn('The stored password is not removed', error));
}

/** A local logout that also forgets everything known of the user. What the user did offline waits for the next login. */
export async function endSession(client: ApolloClient): Promise<void> {
  logoutInProgressVar(true);
  // First the cache: it keeps nothing of a shared device, and only the session tells that this is one.
  await client.clearStore().catch((error: unknown) => console.warn('The cache is not cleared', error));
  try {
    await logout();
  } finally {
    closeWebSocket();
    clearSubscribedEvents();
    notificationEvents.emit('Clear');
  }
}

export const finishLogoutProcess = (): void => void logoutInProgressVar(false);
