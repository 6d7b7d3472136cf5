import { getRandomBytes } from 'expo-crypto';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';
import { persistentStore } from './persistentStore';

/** Each namespace has a file and a key of its own. */
export type SecureNamespace = { sharedPreferencesName: string; keychainService: string };

/** Texts by key, encrypted at rest. Calls for one key take effect in the order in which they were made. */
export type SecureStore = {
  getItem: (key: string, namespace: SecureNamespace) => Promise<string | undefined>;
  setItem: (key: string, value: string, namespace: SecureNamespace) => Promise<void>;
  removeItem: (key: string, namespace: SecureNamespace) => Promise<void>;
  /**
   * Replaces a text by what `change` makes of it, or removes it where that is nothing; no other change, not even of another tab,
   * comes between.
   */
  updateItem: (key: string, change: (text: string | undefined) => string | undefined, namespace: SecureNamespace) => Promise<void>;
};

const ENCRYPTION_KEY = 'encryptionKey';
const openStores = new Map<string, Promise<MMKV | undefined>>();

/** Under this name stands what was removed from a file that didn't open, a key on each line. */
const removedFrom = (id: string): string => `removedFrom/${id}`;

async function open({ sharedPreferencesName: id, keychainService }: SecureNamespace): Promise<MMKV> {
  let encryptionKey = await getItemAsync(ENCRYPTION_KEY, { keychainService });
  if (!encryptionKey) {
    // A file without its key, as a backup restored on another phone leaves it, can never be read again.
    deleteMMKV(id);
    encryptionKey = btoa(String.fromCharCode(...getRandomBytes(24)));
    await setItemAsync(ENCRYPTION_KEY, encryptionKey, { keychainService });
  }
  const store = createMMKV({ id, encryptionKey, encryptionType: 'AES-256', recoveryStrategy: 'recover-on-error' });
  await persistentStore.updateItem(removedFrom(id), (keys) => void keys?.split('\n').forEach((key) => store.remove(key)));
  return store;
}

/** A damaged keystore opens no file. The next call tries again. */
function storeOf(namespace: SecureNamespace): Promise<MMKV | undefined> {
  const id = namespace.sharedPreferencesName;
  const known = openStores.get(id);
  if (known) return known;
  const opening = open(namespace).catch((error: unknown) => {
    console.warn('The phone keeps no secrets', error);
    openStores.delete(id);
    return undefined;
  });
  openStores.set(id, opening);
  return opening;
}

function write(store: MMKV | undefined, key: string, value: string): void {
  if (!store) throw new Error('The phone keeps no secrets');
  store.set(key, value);
}

/** Where no file opens, there is nothing to read and no room to write, and what is removed goes once it opens again. */
export const secureStore: SecureStore = {
  getItem: async (key, namespace) => (await storeOf(namespace))?.getString(key),
  setItem: async (key, value, namespace) => write(await storeOf(namespace), key, value),
  removeItem: (key, namespace) => secureStore.updateItem(key, () => undefined, namespace),
  updateItem: async (key, change, namespace) => {
    const store = await storeOf(namespace);
    const before = store?.getString(key);
    const text = change(before);
    if (text !== undefined) return text === before ? undefined : write(store, key, text);
    if (store) return void store.remove(key);
    const note = (keys = key) => (keys.split('\n').includes(key) ? keys : `${keys}\n${key}`);
    await persistentStore.updateItem(removedFrom(namespace.sharedPreferencesName), note);
  },
};
