/** @jest-environment node */
import type { SecureStore } from './secureStore';
import type { PersistentStore } from './persistentStore';

// Node is no page that anybody leaves.
globalThis.addEventListener = () => undefined;

const namespace = { sharedPreferencesName: 'prefs', keychainService: 'keychain' };
const other = { sharedPreferencesName: 'otherPrefs', keychainService: 'otherKeychain' };

const mockKeystore = new Map<string, string>();
let mockDamage: Error | undefined;
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string, options: { keychainService: string }) => {
    if (mockDamage) throw mockDamage;
    return mockKeystore.get(options.keychainService + key) ?? null;
  },
  setItemAsync: async (key: string, value: string, options: { keychainService: string }) =>
    void mockKeystore.set(options.keychainService + key, value),
}));
const mockFiles = new Map<string, { encryptionKey: string; values: Map<string, string> }>();
jest.mock('react-native-mmkv', () => ({
  deleteMMKV: (id: string) => mockFiles.delete(id),
  createMMKV: ({ id, encryptionKey }: { id: string; encryptionKey: string }) => {
    const file = mockFiles.get(id) ?? { encryptionKey, values: new Map<string, string>() };
    if (file.encryptionKey !== encryptionKey) throw new Error('Wrong key');
    mockFiles.set(id, file);
    return {
      getString: (key: string) => file.values.get(key),
      set: (key: string, value: string) => file.values.set(key, value),
      remove: (key: string) => file.values.delete(key),
    };
  },
}));

/** A fresh start of the app on the same device */
function start(module: string): SecureStore {
  let secureStore!: SecureStore;
  jest.isolateModules(() => ({ secureStore } = require(module)));
  return secureStore;
}

describe.each(['./secureStore.ts', './secureStore.web.ts'])('%s', (module) => {
  test('keeps namespaces apart and outlasts the process', async () => {
    const before = start(module);
    const large = 'é🌿'.repeat(1_000_000);
    await Promise.all([
      before.setItem('cache', large, namespace),
      before.setItem('cache', 'other', other),
      before.setItem('gone', 'x', namespace),
    ]);
    await before.removeItem('gone', namespace);

    const after = start(module);
    expect((await after.getItem('cache', namespace)) === large).toBe(true);
    expect(await after.getItem('cache', other)).toBe('other');
    expect(await after.getItem('gone', namespace)).toBeUndefined();
  });

  test('overlapping calls for one key take effect in order, and no change is lost', async () => {
    const store = start(module);
    const append = (letter: string) => store.updateItem('text', (text = '') => text + letter, namespace);
    const calls = [
      store.setItem('text', 'a', namespace),
      append('b'),
      store.setItem('text', 'c', namespace),
      store.setItem('text', 'd', namespace),
      ...'efghijklmnop'.split('').map(append),
    ];
    const read = store.getItem('text', namespace);
    calls.push(store.removeItem('text', namespace), store.setItem('text', 'last', namespace));
    await Promise.all(calls);
    expect(await read).toBe('defghijklmnop');
    expect(await store.getItem('text', namespace)).toBe('last');
  });

  test('a failing change leaves the text and the calls after it alone, and one to nothing removes it', async () => {
    const store = start(module);
    await store.setItem('text', 'kept', namespace);
    const fail = () => {
      throw new Error('no');
    };
    await expect(store.updateItem('text', fail, namespace)).rejects.toThrow('no');
    expect(await store.getItem('text', namespace)).toBe('kept');
    await store.updateItem('text', () => undefined, namespace);
    expect(await store.getItem('text', namespace)).toBeUndefined();
  });
});

test('the phone starts over where the encryption key is lost', async () => {
  await start('./secureStore.ts').setItem('tokens', 'old', namespace);
  mockKeystore.clear();
  const store = start('./secureStore.ts');
  expect(await store.getItem('tokens', namespace)).toBeUndefined();
});

test('a damaged keystore leaves the phone like a full one, where a later start finds all but what was removed', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await start('./secureStore.ts').setItem('tokens', 'old', namespace);
  await start('./secureStore.ts').setItem('learning', 'unsent', namespace);
  mockDamage = new Error('Could not decrypt the value');
  const store = start('./secureStore.ts');
  expect(await store.getItem('tokens', namespace)).toBeUndefined();
  await expect(store.setItem('tokens', 'new', namespace)).rejects.toThrow('keeps no secrets');
  await expect(store.updateItem('tokens', () => 'new', namespace)).rejects.toThrow('keeps no secrets');
  const damage = mockDamage;
  mockDamage = undefined;
  expect(await start('./secureStore.ts').getItem('tokens', namespace)).toBe('old');
  mockDamage = damage;
  const damaged = start('./secureStore.ts');
  for (const key of ['cache', 'tokens', 'tokens']) await damaged.removeItem(key, namespace);
  mockDamage = undefined;
  expect(await damaged.getItem('tokens', namespace)).toBeUndefined();
  await damaged.setItem('tokens', 'new', namespace);
  const after = start('./secureStore.ts');
  expect([await after.getItem('tokens', namespace), await after.getItem('learning', namespace)]).toEqual(['new', 'unsent']);
});

/** Makes the database refuse something, each time or as often as told. */
function breakDatabase(method: 'add' | 'get', times = Infinity) {
  const work = IDBObjectStore.prototype[method] as (...args: unknown[]) => IDBRequest;
  return jest.spyOn(IDBObjectStore.prototype, method).mockImplementation(function (this: IDBObjectStore, ...args: unknown[]) {
    if (this.name !== 'secureKeys' || times-- <= 0) return work.apply(this, args);
    throw new DOMException('The object can not be cloned.', 'DataCloneError');
  });
}

test.each(['add', 'get'] as const)(
  'a browser that never lets its key be stored or read keeps texts until the page closes: %s',
  async (method) => {
    jest.spyOn(console, 'warn').mockImplementation(() => undefined);
    const refused = { sharedPreferencesName: 'refused', keychainService: 'refused' };
    const damage = breakDatabase(method);
    const store = start('./secureStore.web.ts');
    await store.setItem('tokens', 'new', refused);
    expect(await store.getItem('tokens', refused)).toBe('new');
    expect(await start('./secureStore.web.ts').getItem('tokens', refused)).toBeUndefined();
    damage.mockRestore();
  },
);

test('a database that fails once, as a page opens or later, keeps all that it has', async () => {
  await start('./secureStore.web.ts').setItem('tokens', 'kept', namespace);
  const open = jest.spyOn(indexedDB, 'open');
  const refuseOnce = () =>
    open.mockImplementationOnce(() => {
      throw new DOMException('Internal error', 'UnknownError');
    });
  refuseOnce();
  const damage = breakDatabase('get', 1);
  const store = start('./secureStore.web.ts');
  expect(await store.getItem('tokens', namespace)).toBe('kept');
  damage.mockRestore();

  // As when a person clears the site's data
  await new Promise((resolve) => (indexedDB.deleteDatabase('device').onsuccess = resolve));
  refuseOnce();
  await expect(store.setItem('tokens', 'new', namespace)).rejects.toThrow('Internal error');
  await store.setItem('tokens', 'new', namespace);
  expect(await store.getItem('tokens', namespace)).toBe('new');
});

test('the browser writes no text in the clear', async () => {
  await start('./secureStore.web.ts').setItem('email', 'ana@example.com', namespace);
  const { openTable } = require('./browserTable') as typeof import('./browserTable');
  const sealed = await (await openTable('secure')).get<{ data: ArrayBuffer }>('prefs/email');
  expect(Buffer.from(sealed!.data).toString()).not.toContain('ana');
  const key = await (await openTable('secureKeys')).get<CryptoKey>('prefs');
  expect(key!.extractable).toBe(false);
});

test('the persistent store reads many keys at once, and nothing of what was removed', async () => {
  const { persistentStore } = require('./persistentStore.web') as { persistentStore: PersistentStore };
  await Promise.all(['a', 'b', 'c'].map((key) => persistentStore.setItem(key, key.toUpperCase())));
  await Promise.all(['a', 'b'].map(persistentStore.removeItem));
  expect(await persistentStore.getItems(['c', 'a'])).toEqual(['C', undefined]);
  expect(await persistentStore.getAllKeys()).toEqual(['c']);
});
