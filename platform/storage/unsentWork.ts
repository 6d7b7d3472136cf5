import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from './namespaces';
import { getOwner } from './owner';
import { parseRecord } from './secureStorage';
import { getSessionState, subscribeToSession } from './sessionStorage';

type Item = { id: string };
type ByOwner<Kept> = Partial<Record<string, Kept[]>>;

/** What the device doesn't keep: work of people on a shared device, and what found no room */
let unstored: { name: string; owner: string; item: Item }[] = [];

/** Whoever last used this device as a shared one. Their late answers must store nothing either. */
const visitors = new Set<string>();
subscribeToSession(() => {
  const owner = getOwner();
  if (owner) visitors[getSessionState().isPublicDevice ? 'add' : 'delete'](owner);
  else unstored = unstored.filter((entry) => !visitors.has(entry.owner));
});

/** Whether some of the work that the signed-in person did may be lost with the session */
export const isWorkAtRisk = (): boolean => unstored.some(({ owner }) => owner === getOwner());

const putInto = <Kept extends Item>(items: Kept[], item: Kept): Kept[] =>
  items.some(({ id }) => id === item.id) ? items.map((known) => (known.id === item.id ? { ...known, ...item } : known)) : [...items, item];

/**
 * A list of what people did and the backend has yet to hear of, oldest first. It belongs to a person, outlasts logouts and restarts, and is
 * one for all tabs.
 */
export function unsentWork<Kept extends Item>(name: string) {
  const key = `unsent-${name}`;
  const change = (owner: string, edit: (items: Kept[]) => Kept[]): Promise<void> =>
    secureStore.updateItem(
      key,
      (text) => {
        const all = parseRecord<ByOwner<Kept>>(text);
        const items = edit(all[owner] ?? []);
        return JSON.stringify({ ...all, [owner]: items.length > 0 ? items : undefined });
      },
      secPrefs,
    );
  const isOurs = (entry: (typeof unstored)[number], owner: string) => entry.name === name && entry.owner === owner;

  return {
    async read(owner: string): Promise<Kept[]> {
      const stored = parseRecord<ByOwner<Kept>>(await secureStore.getItem(key, secPrefs))[owner] ?? [];
      return unstored.filter((entry) => isOurs(entry, owner)).reduce((items, { item }) => putInto(items, item as Kept), stored);
    },

    /** Adds items, or changes those with their ids. */
    async put(owner: string, ...news: Kept[]): Promise<void> {
      if (news.length === 0) return;
      let isStored = !visitors.has(owner);
      try {
        if (isStored) await change(owner, (items) => news.reduce(putInto, items));
      } catch (error) {
        isStored = false;
        console.warn('Unsent work lasts only until the app ends', error);
      }
      const isReplaced = (entry: (typeof unstored)[number]) => isOurs(entry, owner) && news.some(({ id }) => id === entry.item.id);
      unstored = unstored.filter((entry) => !isReplaced(entry));
      if (!isStored) unstored.push(...news.map((item) => ({ name, owner, item })));
    },

    async remove(owner: string, ids: readonly string[]): Promise<void> {
      unstored = unstored.filter((entry) => !isOurs(entry, owner) || !ids.includes(entry.item.id));
      await change(owner, (items) => items.filter(({ id }) => !ids.includes(id)));
    },
  };
}
