import { createHash, randomUUID } from 'node:crypto';
import type { ResponseStatus } from '../../platform/api/generated/schema.ts';
import type { Account } from './accounts.ts';

/** An e-mail with a link, as it would have gone out. Whoever plays the person finds it in the state, or at /control/letters. */
export type Letter = { to: string; purpose: Purpose; uid: string; hash: string; timestamp: number; link: string; isUsed: boolean };
export type Purpose = 'confirmation' | 'reset';
type LinkParameters = { uid: number | string; hash: string; timestamp: number };

const paths: Record<Purpose, string> = { confirmation: '/email-confirmation', reset: '/reset-password' };
const validFor = 24 * 60 * 60;

/** A link is good for a day from the moment that it carries. */
export function letter({ user }: Account, purpose: Purpose, at = new Date()): Letter {
  const timestamp = Math.round(at.getTime() / 1000);
  const hash = createHash('sha256').update(randomUUID()).digest('hex').slice(0, 32);
  const link = `${paths[purpose]}?uid=${user.id}&timestamp=${timestamp}&hash=${hash}`;
  return { to: user.mail ?? '', purpose, uid: user.id, hash, timestamp, link, isUsed: false };
}

export function openLink(
  letters: Letter[],
  purpose: Purpose,
  { uid, hash, timestamp }: LinkParameters,
): { status: ResponseStatus; letter?: Letter } {
  const own = letters.filter((one) => one.purpose === purpose && one.uid === String(uid));
  if (own.length === 0) return { status: 'NotFound' };
  const found = own.find((one) => one.hash === hash && one.timestamp === timestamp);
  if (!found) return { status: 'HashError' };
  if (found.isUsed) return { status: 'ExpiredError' };
  return Date.now() / 1000 > timestamp + validFor ? { status: 'TimeoutError' } : { status: 'Valid', letter: found };
}
