import { getRandomBytes } from 'expo-crypto';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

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
const openStores = new Map<string, Promise<MMKV>>();

async function open({ sharedPreferencesName: id, keychainService }: SecureNamespace): Promise<MMKV> {
  let encryptionKey = await getItemAsync(ENCRYPTION_KEY, { keychainService });
  if (!encryptionKey) {
    // A file without its key, as a backup restored on another phone leaves it, can never be read again.
    deleteMMKV(id);
    encryptionKey = btoa(String.fromCharCode(...getRandomBytes(24)));
    await setItemAsync(ENCRYPTION_KEY, encryptionKey, { keychainService });
  }
  return createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
}

function storeOf(namespace: SecureNamespace): Promise<MMKV> {
  const id = namespace.sharedPreferencesName;
  const known = openStores.get(id);
  if (known) return known;
  const opening = open(namespace);
  openStores.set(id, opening);
  opening.catch(() => openStores.delete(id));
  return opening;
}

export const secureStore: SecureStore = {
  getItem: async (key, namespace) => (await storeOf(namespace)).getString(key),
  setItem: async (key, value, namespace) => (await storeOf(namespace)).set(key, value),
  removeItem: async (key, namespace) => void (await storeOf(namespace)).remove(key),
  updateItem: async (key, change, namespace) => {
    const store = await storeOf(namespace);
    const before = store.getString(key);
    const text = change(before);
    if (text === before) return;
    if (text === undefined) store.remove(key);
    else store.set(key, text);
  },
};
