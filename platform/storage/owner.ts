import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from './namespaces';
import { parseRecord } from './secureStorage';
import { useSessionContext } from './SessionContext';
import { sessionStorage } from './sessionStorage';

const OWNERS_KEY = 'owners';

/**
 * Key of the person whose session this tab runs. Everybody has one, and all that belongs to a person is kept under it, from one
 * login to the next. While somebody is signing in, it is yet to be found.
 */
export const getOwner = (): string | undefined => sessionStorage.getItem('tokens')?.owner;

/** The same for what is drawn */
export const useOwner = (): string | undefined => useSessionContext().sessionState.tokens?.owner;

/**
 * Id of the login whose session this tab runs, empty where there is none. It changes with each login and logout, also of the same
 * person: what was begun in one session must not go on in the next, with the tokens of that.
 */
export const getLogin = (): string => sessionStorage.getItem('login') ?? '';

export class SessionEnded extends Error {
  constructor() {
    super('The session ended meanwhile');
  }
}

/** Fails once the session of that login is over. To be called before each further step of work that belongs to one person. */
export function checkLogin(login: string): void {
  if (login !== getLogin()) throw new SessionEnded();
}

/**
 * Gives a person's key: the mail address where there is one, else the id. It stays on this device when the address changes, and
 * with it all that stands under it. `known` is what a running session already calls its person; a shared device notes nobody.
 */
export async function findOwner(
  { id, mail }: { id: string; mail?: string | null },
  { known, isNoted }: { known?: string; isNoted: boolean },
): Promise<string> {
  let owner = known || mail || id;
  const find = (text: string | undefined) => {
    const owners = parseRecord<Partial<Record<string, string>>>(text);
    // Shops hand their addresses on to the next employee.
    const isTaken = Object.entries(owners).some(([other, key]) => other !== id && key === owner);
    owner = owners[id] ?? (isTaken ? id : owner);
    return isNoted && owners[id] !== owner ? JSON.stringify({ ...owners, [id]: owner }) : text;
  };
  await secureStore.updateItem(OWNERS_KEY, find, secPrefs).catch((error: unknown) => console.warn('The person is not noted', error));
  return owner;
}
