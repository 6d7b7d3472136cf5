import { randomUUID } from 'node:crypto';
import type { Tokens } from '../../platform/api/generated/schema.ts';

/** One login of one person. A renewal replaces the refresh token; older access tokens serve until they expire. */
type Session = { userId: string; refreshToken: string; accessTokens: Map<string, number> };

export class Sessions {
  #open: Session[] = [];

  /** The lifetime is that of the access token, in seconds. */
  open(userId: string, lifetime: number): Tokens {
    const session: Session = { userId, refreshToken: '', accessTokens: new Map() };
    this.#open.push(session);
    return issue(session, lifetime);
  }

  renew(refreshToken: unknown, lifetime: number): Tokens | undefined {
    const session = this.#open.find((one) => one.refreshToken === refreshToken);
    return session && issue(session, lifetime);
  }

  /** Who holds the token of an authorization text such as "Bearer abc". */
  holder(authorization: string | null | undefined): string | undefined {
    return this.#find(authorization)?.userId;
  }

  close(authorization: string | null | undefined) {
    const ended = this.#find(authorization);
    this.#open = this.#open.filter((session) => session !== ended);
  }

  closeAll(userId: string) {
    this.#open = this.#open.filter((session) => session.userId !== userId);
  }

  #find(authorization: string | null | undefined) {
    const token = /^Bearer (\S+)$/i.exec(authorization ?? '')?.[1];
    return token ? this.#open.find(({ accessTokens }) => (accessTokens.get(token) ?? 0) > Date.now()) : undefined;
  }
}

function issue(session: Session, lifetime: number): Tokens {
  const accessToken = randomUUID();
  session.accessTokens.set(accessToken, Date.now() + lifetime * 1000);
  session.refreshToken = randomUUID();
  return {
    __typename: 'Tokens',
    token_type: 'Bearer',
    access_token: accessToken,
    refresh_token: session.refreshToken,
    expires_in: lifetime,
  };
}
