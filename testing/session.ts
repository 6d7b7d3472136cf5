import { sessionStorage } from '@/platform/storage/sessionStorage';

const tokens = { access_token: 'a', refresh_token: 'r', token_type: 'Bearer', expires_in: 60, expires_at: '' };

/** Makes the session somebody's, without asking a backend. */
export const enterAs = (owner: string): void => sessionStorage.setItem('tokens', { ...tokens, owner });
export const leave = (): void => sessionStorage.removeItem('tokens');
