import { clearSecureTokens, getSecureEmail, getSecureTokens, setSecureEmail, setSecureRoles } from '@/platform/storage/secureStorage';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import type { AuthTokens } from '@/platform/storage/types';

/** The token record of the session, or of the last private session on this device */
export async function getTokens(copyToSession = false): Promise<AuthTokens | null> {
  if (copyToSession && !sessionStorage.getItem('email')) {
    const email = await getSecureEmail();
    if (email) sessionStorage.setItem('email', email);
  }
  const current = sessionStorage.getItem('tokens') as AuthTokens | null | undefined;
  if (current && Object.keys(current).length > 0) return current;

  const text = await getSecureTokens();
  if (!text) return null;
  const stored = JSON.parse(text) as AuthTokens;
  if (copyToSession) sessionStorage.setItem('tokens', stored);
  return stored;
}

/** A refresh token serves once, and another tab of the browser may have used the one that this tab knows. */
export async function getRefreshToken(): Promise<string | undefined> {
  const [email, text] = await Promise.all([getSecureEmail(), getSecureTokens()]);
  const stored = text && email === sessionStorage.getItem('email') ? (JSON.parse(text) as AuthTokens) : undefined;
  return stored?.refresh_token || (await getTokens())?.refresh_token;
}

export async function getAccessTokenHeader(): Promise<string> {
  const tokens = await getTokens();
  return tokens?.token_type && tokens.access_token ? `${tokens.token_type} ${tokens.access_token}` : '';
}

export async function clearTokens(): Promise<void> {
  sessionStorage.setItem('tokens', null);
  sessionStorage.setItem('email', null);
  await clearStoredSession();
}

export async function clearStoredSession(): Promise<void> {
  await clearSecureTokens();
  await setSecureEmail('');
  await setSecureRoles([]);
}
