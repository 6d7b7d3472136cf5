import { type ApolloClient, makeVar } from '@apollo/client';
import { originHeader } from '@/platform/api/contexts';
import { getConnectivity } from '@/platform/device/connectivity';
import { getSetting } from '@/platform/device/settings';
import type { AuthTokens } from '@/platform/storage';
import {
  finishLogoutProcess,
  getSessionNumber,
  logout,
  logoutInProgressVar,
  SessionEnded,
  storeRenewal,
  type TokenPayload,
} from './session';
import { getTokens } from './tokenStore';

/** A token with less time left than this is renewed before it is used. */
const MARGIN = 5 * 60_000;
const REFRESH_TIMEOUT = 30_000;

export const renewingVar = makeVar(false);
let renewal: Promise<AuthTokens | undefined> | undefined;

/** Gives a usable token record. One renewal runs at a time; callers that come meanwhile wait for it and take what it left. */
export async function renewToken(client: ApolloClient, force: boolean): Promise<AuthTokens | null | undefined> {
  if (renewal)
    return renewal.then(
      () => getTokens(),
      () => getTokens(),
    );
  if (logoutInProgressVar()) return undefined;

  renewingVar(true);
  renewal = renew(client, force);
  try {
    return await renewal;
  } finally {
    renewal = undefined;
    renewingVar(false);
  }
}

async function renew(client: ApolloClient, force: boolean): Promise<AuthTokens | undefined> {
  console.debug('Renew token');
  const session = getSessionNumber();
  const tokens = await getTokens();
  if (!force && tokens?.expires_at && Date.parse(tokens.expires_at) - MARGIN > Date.now()) return tokens;
  if ((await getConnectivity()).isInternetReachable !== true) throw new Error('No network connection');
  if (!tokens?.refresh_token) throw new Error('There is not any refresh token');

  const payload = await requestTokens(tokens.refresh_token);
  if (payload === 'refused' && session === getSessionNumber()) {
    await logout();
    finishLogoutProcess();
    client.clearStore().catch((error: unknown) => console.warn('The cache is not cleared', error));
    throw new Error('Token refreshing error. Clear tokens');
  }
  if (payload === 'refused') throw new SessionEnded();
  return storeRenewal(client, payload, session);
}

/** Only the backend's word ends a session: a slow or broken connection says nothing about the token. */
async function requestTokens(refreshToken: string): Promise<TokenPayload | 'refused'> {
  const base = getSetting('API_BFF_URL') ?? '';
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), REFRESH_TIMEOUT);
  try {
    const response = await fetch(`${base}/auth/refresh-token`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...originHeader(base) },
      body: JSON.stringify({ refreshToken }),
      signal: timeout.signal,
    });
    if ([400, 401, 403].includes(response.status)) return 'refused';
    if (!response.ok) throw new Error(`Token refreshing error ${response.status}`);
    return (await response.json()) as TokenPayload;
  } finally {
    clearTimeout(timer);
  }
}
