import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from './namespaces';
import { parseRecord } from './secureStorage';
import { getSessionState, subscribeToSession } from './sessionStorage';

type Item = { id: string };
type ByEmail<Kept> = Partial<Record<string, Kept[]>>;

/** What the device doesn't keep: work of people on a shared device, and what found no room */
let unstored: { name: string; email: string; item: Item }[] = [];

/** Whoever last used this device as a shared one. Their late answers must store nothing either. */
const visitors = new Set<string>();
subscribeToSession(() => {
  const { email, isPublicDevice } = getSessionState();
  if (email) visitors[isPublicDevice ? 'add' : 'delete'](email);
  else unstored = unstored.filter((entry) => !visitors.has(entry.email));
});

const putInto = <Kept extends Item>(items: Kept[], item: Kept): Kept[] =>
  items.some(({ id }) => id === item.id) ? items.map((known) => (known.id === item.id ? { ...known, ...item } : known)) : [...items, item];

/**
 * A list of what people did and the backend has yet to hear of, oldest first. It belongs to a person's e-mail address, outlasts
 * logouts and restarts, and is one for all tabs.
 */
export function unsentWork<Kept extends Item>(name: string) {
  const key = `unsent-${name}`;
  const change = (email: string, edit: (items: Kept[]) => Kept[]): Promise<void> =>
    secureStore.updateItem(
      key,
      (text) => {
        const all = parseRecord<ByEmail<Kept>>(text);
        const items = edit(all[email] ?? []);
        return JSON.stringify({ ...all, [email]: items.length > 0 ? items : undefined });
      },
      secPrefs,
    );
  const isOurs = (entry: (typeof unstored)[number], email: string) => entry.name === name && entry.email === email;

  return {
    async read(email: string): Promise<Kept[]> {
      const stored = parseRecord<ByEmail<Kept>>(await secureStore.getItem(key, secPrefs))[email] ?? [];
      return unstored.filter((entry) => isOurs(entry, email)).reduce((items, { item }) => putInto(items, item as Kept), stored);
    },

    /** Adds an item, or changes the one with its id. */
    async put(email: string, item: Kept): Promise<void> {
      try {
        if (!visitors.has(email)) return await change(email, (items) => putInto(items, item));
      } catch (error) {
        console.warn('Unsent work lasts only until the app ends', error);
      }
      unstored = [...unstored.filter((entry) => !isOurs(entry, email) || entry.item.id !== item.id), { name, email, item }];
    },

    async remove(email: string, ids: readonly string[]): Promise<void> {
      unstored = unstored.filter((entry) => !isOurs(entry, email) || !ids.includes(entry.item.id));
      await change(email, (items) => items.filter(({ id }) => !ids.includes(id)));
    },
  };
}
