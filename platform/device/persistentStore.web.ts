import { openTable } from './browserTable';
import type { PersistentStore } from './persistentStore';

const table = () => openTable('persistent');

export const persistentStore: PersistentStore = {
  getItem: async (key) => (await table()).get(key),
  setItem: async (key, value) => (await table()).put(key, value),
  removeItem: async (key) => (await table()).remove([key]),
  getAllKeys: async () => (await table()).getAllKeys(),
  getItems: async (keys) => (await table()).getMany(keys),
  updateItem: async (key, change) => (await table()).update(key, change),
};
