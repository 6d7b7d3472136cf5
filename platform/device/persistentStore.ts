import { createMMKV } from 'react-native-mmkv';

/** Plain texts by key that outlast the process. A write fails when the device is full. */
export type PersistentStore = {
  getItem: (key: string) => Promise<string | undefined>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  getAllKeys: () => Promise<string[]>;
  /** Gives the texts of the keys, in their order. */
  getItems: (keys: readonly string[]) => Promise<(string | undefined)[]>;
  /**
   * Replaces a text by what `change` makes of it, or removes it where that is nothing, and gives what is stored then.
   * Nothing else touches the key meanwhile, not even another tab.
   */
  updateItem: (key: string, change: (text: string | undefined) => string | undefined) => Promise<string | undefined>;
};

// A phone that loses its power in the middle of a write keeps what can still be read, not nothing.
const storage = createMMKV({ id: 'persistentStore', recoveryStrategy: 'recover-on-error' });

export const persistentStore: PersistentStore = {
  getItem: async (key) => storage.getString(key),
  setItem: async (key, value) => storage.set(key, value),
  removeItem: async (key) => void storage.remove(key),
  getAllKeys: async () => storage.getAllKeys(),
  getItems: async (keys) => keys.map((key) => storage.getString(key)),
  updateItem: async (key, change) => {
    const text = change(storage.getString(key));
    if (text === undefined) storage.remove(key);
    else storage.set(key, text);
    return text;
  },
};
