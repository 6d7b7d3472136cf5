import type { ApolloClient, ErrorLike } from '@apollo/client';
import { makeVar } from '@apollo/client';
import { pickBy } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { crashlyitscApi } from '@/platform/analytics/crashReports';
import { clearAnalyticsProperties } from '@/platform/analytics/sender';
import { isTokenRefused } from '@/platform/api/links/errorLink';
import { closeWebSocket } from '@/platform/api/links/wsLink';
import { CurrentUserDocument, type UserFragmentFragment } from '@/platform/api/operations';
import { deleteTargetingAttrs } from '@/platform/api/targeting';
import { forgetLaunchLink } from '@/platform/device/links';
import { tellOtherTabs } from '@/platform/device/otherTabs';
import { randomUUID } from '@/platform/device/uuid';
import { clearSubscribedEvents } from '@/platform/events/eventsSubscribed';
import { notificationEvents } from '@/platform/notifications/events';
import { requestRankEarly } from '@/platform/profile/earlyRank';
import { getUserLanguage } from '@/platform/profile/user';
import { storeUserSession } from '@/platform/profile/userSession';
import { checkLogin, findOwner, getLogin, getOwner, SessionEnded } from '@/platform/storage/owner';
import { setSecureTokens } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import type { AuthTokens } from '@/platform/storage/types';
import { loadLanguage } from '@/platform/translations/loadLanguage';
import { within } from '@/platform/utils/within';
import { clearUnusedCredentials } from './credentials';
import { startAfresh } from './startAfresh';
import { clearTokens, getStoredOwner, storeLogin, storeRenewed } from './tokenStore';

/** Milliseconds that a login waits for the texts in the user's language */
const TEXTS_PATIENCE = 10_000;

/** A logout is under way: no renewal starts. */
export const logoutInProgressVar = makeVar(false);

export type TokenPayload = Omit<AuthTokens, 'expires_at'>;

/** Seconds that tokens are taken to last where the backend does not say */
const LIFETIME = 3600;

/** A renewal may leave out what stays as it was. */
function toRecord(payload: Partial<TokenPayload>, known?: AuthTokens): AuthTokens {
  const tokens = { expires_in: LIFETIME, ...known, ...pickBy(payload, Boolean) } as TokenPayload;
  return { ...tokens, expires_at: new Date(Date.now() + tokens.expires_in * 1000).toISOString() };
}

/** Makes a login payload the session: tokens first, then the user that they belong to. */
export async function storeAuth(client: ApolloClient, payload: TokenPayload, isPublicDevice = false): Promise<AuthTokens> {
  const lastLogin = getLogin();
  const login = randomUUID();
  const tokens = { ...toRecord(payload), login };
  sessionStorage.setItem('login', login);
  sessionStorage.setItem('tokens', tokens);
  forgetUser();
  try {
    const lastOwner = await getStoredOwner().catch(() => undefined);
    const user = await loadUser(client);
    const record = { ...tokens, owner: await findOwner(user, { isNoted: !isPublicDevice }) };
    checkLogin(login);
    // What the app knows may come from somebody who never signed out.
    if (isPublicDevice || record.owner !== lastOwner) await client.clearStore();
    checkLogin(login);
    sessionStorage.setItem('isPublicDevice', isPublicDevice);
    await storeLogin(record, isPublicDevice);
    checkLogin(login);
    enterSession(client, user, record);
    tellOtherTabs();
    await within(TEXTS_PATIENCE, speakLanguageOf(user)).catch((error: unknown) => console.warn('The texts come later', error));
    return record;
  } catch (error) {
    if (login === getLogin()) {
      sessionStorage.setItem('login', lastLogin);
      sessionStorage.setItem('tokens', {});
    }
    throw error;
  }
}

/**
 * Makes a refresh answer the session. The old refresh token is used up, so the new record is kept before anything else can
 * fail; a session that already knows its user goes on although the user could not be loaded again.
 */
export async function storeRenewal(client: ApolloClient, payload: TokenPayload, login: string, known: AuthTokens): Promise<AuthTokens> {
  checkLogin(login);
  const { owner } = known;
  const record = toRecord(payload, known);
  sessionStorage.setItem('tokens', record);
  await keepRenewed(record, login);
  // Only a start does not know yet who the user is.
  if (!sessionStorage.getItem('userData')) requestRankEarly(client);
  try {
    const user = await loadUser(client);
    const found = await findOwner(user, { known: owner, isNoted: !sessionStorage.getItem('isUnstored') });
    checkLogin(login);
    const owned = found === owner ? record : { ...record, owner: found };
    if (owned !== record) await keepRenewed(owned, login);
    enterSession(client, user, owned);
    void speakLanguageOf(user);
    return owned;
  } catch (error) {
    if (error instanceof SessionEnded || !owner) throw error;
    console.warn('The user is not loaded again', error instanceof Error ? error.message : error);
  }
  return record;
}

async function keepRenewed(record: AuthTokens, login: string): Promise<void> {
  const isKept = await storeRenewed(record);
  checkLogin(login);
  if (isKept) return;
  await startAfresh();
  throw new SessionEnded();
}

/** Goes on with the tokens that the app has, unless the backend refuses them. */
export async function resumeSession(client: ApolloClient, login: string, tokens: AuthTokens): Promise<boolean> {
  const user = await loadUser(client).catch((error: ErrorLike) => {
    if (isTokenRefused(error)) return undefined;
    throw error;
  });
  checkLogin(login);
  if (user) enterSession(client, user, tokens);
  return Boolean(user);
}

async function loadUser(client: ApolloClient): Promise<UserFragmentFragment> {
  // A renewal waits for this query, so the query must not wait for a renewal.
  const { data } = await client.query({ query: CurrentUserDocument, fetchPolicy: 'no-cache', context: { ignoreRenewal: true } });
  if (!data?.currentUser) throw new Error('No user data');
  return data.currentUser;
}

function enterSession(client: ApolloClient, user: UserFragmentFragment, tokens: AuthTokens) {
  sessionStorage.setItem('tokens', tokens);
  // The first screens ask for the user at once, and need not send for what has just arrived. A write without news would make
  // the client ask again for pages that are on their way.
  const known = client.readQuery({ query: CurrentUserDocument })?.currentUser;
  if (!isEqual(known, user)) client.writeQuery({ query: CurrentUserDocument, data: { currentUser: user } });
  storeUserSession(user);
  crashlyitscApi.onSignIn(user).catch((error: unknown) => console.warn('Crash reports are not bound to the user', error));
}

async function speakLanguageOf(user: Partial<UserFragmentFragment>): Promise<void> {
  // It is undefined where it could not be loaded.
  if (user.language === undefined) return;
  const language = getUserLanguage(user);
  if (language !== sessionStorage.getItem('language')) await loadLanguage(language);
}

/** For the developer screen: stores a record as a login would, without loading the user. */
export async function __DEV__storeTokens(payload: TokenPayload, isPublicDevice?: boolean): Promise<AuthTokens> {
  const record = { ...toRecord(payload), owner: getOwner() };
  sessionStorage.setItem('tokens', record);
  if (!isPublicDevice) await setSecureTokens(record);
  return record;
}

/** Forgets what `storeUserSession` has made known. */
function forgetUser(): void {
  for (const key of ['email', 'location', 'userData', 'lastAccess']) sessionStorage.removeItem(key);
  void deleteTargetingAttrs();
}

/** Forgets the user's tokens and who the user was. The caller says when the logout as a whole is over. */
export async function logout(): Promise<void> {
  logoutInProgressVar(true);
  forgetLaunchLink();
  const cleared = clearTokens();
  for (const key of ['isPublicDevice', 'isUnstored', 'hasNoRoom', 'shouldCheckUserSettings']) sessionStorage.removeItem(key);
  forgetUser();
  await cleared;
  tellOtherTabs();
  await clearUnusedCredentials().catch((error: unknown) => console.warn('The stored password is not removed', error));
}

/** What is reported from now on names nobody. */
export async function forgetReportedUser(): Promise<void> {
  crashlyitscApi.onLogOut();
  await clearAnalyticsProperties().catch((error: unknown) => console.warn('Analytics still know the user', error));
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
    await forgetReportedUser();
  }
}

export const finishLogoutProcess = (): void => void logoutInProgressVar(false);
