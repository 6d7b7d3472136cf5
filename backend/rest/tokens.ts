/*
 * Trades a refresh token for new tokens through the sessions in the state.
 */
import { json, type Route } from '../routes.ts';

export const tokenRoutes: Route[] = [
  {
    method: 'POST',
    path: '/auth/refresh-token',
    handle: async ({ request, state: { people, settings } }) => {
      // An unreadable body becomes null and reaches `renew` as a missing token, so it needs no
      // answer of its own.
      const body = (await request.json().catch(() => null)) as { refreshToken?: unknown } | null;
      const tokens = people.sessions.renew(body?.refreshToken, settings.tokenLifetime);
      if (!tokens) return json({ message: 'The refresh token is unknown or was used already' }, 401);
      const { token_type, access_token, refresh_token, expires_in } = tokens;
      return json({ token_type, access_token, refresh_token, expires_in });
    },
  },
];
