import { type ApolloClient, makeVar } from '@apollo/client';
import { isPlainObject } from 'es-toolkit/predicate';
import { originHeader } from '@/platform/api/contexts';
import { getConnectivity, reportSilence } from '@/platform/device/connectivity';
import { isLockHeld, withLock } from '@/platform/device/lock';
import { getSetting } from '@/platform/device/settings';
import { checkLogin, getLogin } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import type { AuthTokens } from '@/platform/storage/types';
import { EventSource } from '@/platform/utils/EventSource';
import { within } from '@/platform/utils/within';
import { endSession, finishLogoutProcess, logoutInProgressVar, resumeSession, storeRenewal, type TokenPayload } from './session';
import { startAfresh } from './startAfresh';
import { getStoredTokens, getTokens, isOwnLogin } from './tokenStore';

/** A token with less time left than this is renewed before it is used. */
const MARGIN = 5 * 60_000;
/** Nobody waits longer for a renewal. Its answer is still taken later, for it replaces a refresh token that is used up. */
const TIMEOUT = 15_000;
const LATEST_ANSWER = 120_000;
/** A tab that has waited so long for the renewal of another one goes on beside it. */
const TURN_PATIENCE = 10_000;
/** Milliseconds that a session waits for its renewal while it still serves */
const PATIENCE = 2_000;

/** Tells that the session has ended of somebody who may be in the middle of something. */
export const refusalListeners = new EventSource();

/** Number of renewals under way, with those that nobody waits for any longer */
export const renewalsVar = makeVar(0);
let running: { login: string; renewal: Promise<AuthTokens> } | undefined;

/** What tabs hold that have gone on beside the one whose turn it is */
const BESIDE = 'token renewal beside another';
/** Resolves once no other tab renews the session, or takes too long for it. */
let turn: Promise<void> | undefined;
let isInTurn = false;

/**
 * Of two tabs with the same refresh token, the slower one would be refused and sign both out. So a tab keeps its turn until the last
 * of its renewals has ended.
 */
function takeTurn(): Promise<void> {
  const granted = new Promise<void>((resolve) => {
    const hold = async () => {
      isInTurn = true;
      resolve();
      while (renewalsVar() > 0) await new Promise(renewalsVar.onNextChange);
      isInTurn = false;
      turn = undefined;
    };
    // Where the browser gives no lock, a tab is like a phone, which has no others.
    withLock('token renewal', hold).catch(hold);
  });
  return within(TURN_PATIENCE, granted).catch(() => undefined);
}

/** Gives a usable token record. One renewal runs at a time, and all wait for that. */
export async function renewToken(client: ApolloClient, force: boolean): Promise<AuthTokens | null | undefined> {
  if (logoutInProgressVar()) return undefined;
  const login = getLogin();
  if (running?.login === login) return running.renewal;
  if (!force) {
    const known = await getTokens();
    const isFresh = Boolean(known?.expires_at && Date.parse(known.expires_at) - MARGIN > Date.now());
    return isFresh ? known : renewToken(client, true);
  }

  const renewal = getConnectivity()
    .then(({ isInternetReachable }) => {
      // A tab that nobody has opened yet doesn't know, and must not keep the others waiting.
      if (!isInternetReachable) throw new Error('No network connection');
      return within(TIMEOUT, renewInTurn(client, login));
    })
    .catch((error: unknown) => {
      // What waited for it is worth another try.
      reportSilence();
      throw error;
    })
    .finally(() => {
      if (running?.renewal === renewal) running = undefined;
    });
  running = { login, renewal };
  return renewal;
}

export const doServe = (tokens?: AuthTokens | null): boolean =>
  Boolean(tokens?.access_token && !(Date.parse(tokens.expires_at) <= Date.now()));

/** Gives renewed tokens, or those at hand where they still serve and there are no others yet. */
export async function getServingTokens(client: ApolloClient, force: boolean): Promise<AuthTokens | undefined> {
  const login = getLogin();
  const known = await getTokens();
  const renewal = renewToken(client, force);
  const renewed = await (doServe(known) ? within(PATIENCE, renewal) : renewal).catch((error: unknown) =>
    console.warn('The session is not renewed', error),
  );
  // They may be there before all that belongs to them has loaded.
  const tokens = renewed ?? (await getTokens());
  return tokens && doServe(tokens) && login === getLogin() ? tokens : undefined;
}

async function renewInTurn(client: ApolloClient, login: string): Promise<AuthTokens> {
  renewalsVar(renewalsVar() + 1);
  try {
    await (turn ??= takeTurn());
    const work = () => renew(client, login);
    return await (isInTurn ? work() : withLock(BESIDE, work, 'shared'));
  } finally {
    renewalsVar(renewalsVar() - 1);
  }
}

async function renew(client: ApolloClient, login: string): Promise<AuthTokens> {
  console.debug('Renew token');
  const known = await getTokens();
  const tokens = known && (await getLatest(known));
  // Whoever has signed in meanwhile needs the tokens that are there now.
  checkLogin(login);
  if (!known || !tokens?.refresh_token) {
    // Nothing will load any more.
    if (known && Date.parse(known.expires_at) <= Date.now()) refusalListeners.notify();
    throw new Error('There is not any refresh token');
  }

  const payload = await requestTokens(tokens.refresh_token);
  if (payload !== 'refused') return storeRenewal(client, payload, login, tokens);
  // Another renewal has used the token up, whose answer is there, or may still come.
  checkLogin(login);
  const latest = await getTokens();
  if (latest && latest.refresh_token !== known.refresh_token) return latest;
  if (latest && (await getLatest(latest)).refresh_token !== tokens.refresh_token) return renew(client, login);
  if (renewalsVar() > 1 || !isInTurn || (await isLockHeld(BESIDE))) throw new Error('The answer to an earlier renewal may still come');
  // An app that ended before the answer to its last renewal holds a used-up refresh token, but its access token still serves.
  if (await resumeSession(client, login, known)) return known;
  if (login === getLogin()) {
    await endSession(client).finally(finishLogoutProcess);
    refusalListeners.notify();
  }
  throw new Error('Token refreshing error. Clear tokens');
}

/** A refresh token serves once, and another tab may have used the one that this tab knows, or have ended the session. */
async function getLatest(known: AuthTokens): Promise<AuthTokens> {
  if (sessionStorage.getItem('isUnstored')) return known;
  const stored = await getStoredTokens();
  if (isOwnLogin(stored)) return stored ?? known;
  if (known.owner === undefined) return known;
  await startAfresh();
  throw new Error('The session was ended in another tab');
}

/** Firewalls refuse with a page of their own. What stands in front of the backend needs no words to refuse a token. */
async function isRefusal(response: Response): Promise<boolean> {
  if (response.status === 401) return true;
  const isAnswer = () => response.json().then(isPlainObject, () => false);
  return [400, 403].includes(response.status) && (await isAnswer());
}

/** Only the backend's word ends a session: a slow or broken connection says nothing about the token. */
async function requestTokens(refreshToken: string): Promise<TokenPayload | 'refused'> {
  const base = getSetting('API_BFF_URL') ?? '';
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), LATEST_ANSWER);
  try {
    const response = await fetch(`${base}/auth/refresh-token`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...originHeader(base) },
      body: JSON.stringify({ refreshToken }),
      signal: timeout.signal,
    });
    if (await isRefusal(response)) return 'refused';
    if (!response.ok) throw new Error(`Token refreshing error ${response.status}`);
    const payload = (await response.json()) as TokenPayload;
    if (!payload.access_token) throw new Error('The refresh answer holds no token');
    return payload;
  } finally {
    clearTimeout(timer);
  }
}
