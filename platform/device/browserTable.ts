import { memoize } from 'es-toolkit/function';

/** A table of the browser's database: values by key, of any kind that a browser can clone. */
export type Table = {
  get: <T>(key: string) => Promise<T | undefined>;
  getMany: <T>(keys: readonly string[]) => Promise<(T | undefined)[]>;
  getAllKeys: () => Promise<string[]>;
  put: (key: string, value: unknown) => Promise<void>;
  /** Stores the value unless the key has one, and gives what is stored then. */
  putIfAbsent: <T>(key: string, value: T) => Promise<T>;
  /** Replaces a value by what `change` makes of it, or removes it where that is nothing, and gives what is stored then. */
  update: <T>(key: string, change: (value: T | undefined) => T | undefined) => Promise<T | undefined>;
  remove: (keys: readonly string[]) => Promise<void>;
};

const tableNames = ['persistent', 'secure', 'secureKeys', 'files'] as const;
type TableName = (typeof tableNames)[number];

let opening: Promise<IDBDatabase> | undefined;

const underWay = new Set<IDBTransaction>();
let isLeft = false;

// Browsers may put a page aside as it is when people leave it. What it had begun in the database would never end there, and
// every later page would wait for it.
addEventListener('pagehide', () => {
  isLeft = true;
  underWay.forEach((transaction) => {
    try {
      transaction.abort();
    } catch {
      // It needs the page no more, and ends by itself.
    }
  });
});

// Such a page starts anew when it comes back: it would also show the screens of somebody who has signed out since.
addEventListener('pageshow', () => isLeft && location.reload());

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('device', 2);
    request.onupgradeneeded = () => {
      const { result: database } = request;
      tableNames.filter((name) => !database.objectStoreNames.contains(name)).forEach((name) => database.createObjectStore(name));
    };
    request.onerror = () => reject(request.error ?? new Error('The browser refuses its database'));
    request.onsuccess = () => {
      // The browser closes the connection when a person clears the site's data.
      request.result.onclose = () => (opening = undefined);
      // Another tab runs a newer app, which waits until this one lets go.
      request.result.onversionchange = () => {
        request.result.close();
        opening = undefined;
      };
      resolve(request.result);
    };
  });
}

/** Gives the database that is open. Where it was lost or didn't open, the next call tries again. */
const connect = (): Promise<IDBDatabase> =>
  (opening ??= open().catch((error: unknown) => {
    opening = undefined;
    throw error;
  }));

async function run<T>(name: TableName, mode: IDBTransactionMode, work: (store: IDBObjectStore) => () => T): Promise<T> {
  const database = await connect();
  return new Promise((resolve, reject) => {
    // Whoever waits here waits for good: a page that comes back starts anew.
    if (isLeft) return;
    const transaction = database.transaction(name, mode);
    underWay.add(transaction);
    for (const end of ['complete', 'abort']) transaction.addEventListener(end, () => underWay.delete(transaction));
    const fail = (error: Error | null) => isLeft || reject(error ?? new Error('The browser dropped a write'));
    transaction.onabort = () => fail(transaction.error);
    // Safari completes what is committed although a part of it has failed.
    transaction.onerror = (event) => event.defaultPrevented || fail((event.target as IDBRequest).error);
    const result = work(transaction.objectStore(name));
    transaction.oncomplete = () => resolve(result());
  });
}

const databaseTable = (name: TableName): Table => ({
  get: <T>(key: string) =>
    run(name, 'readonly', (store) => {
      const request = store.get(key) as IDBRequest<T | undefined>;
      return () => request.result;
    }),
  getMany: <T>(keys: readonly string[]) =>
    run(name, 'readonly', (store) => {
      const requests = keys.map((key) => store.get(key) as IDBRequest<T | undefined>);
      return () => requests.map(({ result }) => result);
    }),
  getAllKeys: () =>
    run(name, 'readonly', (store) => {
      const request = store.getAllKeys();
      return () => request.result.map(String);
    }),
  put: (key, value) =>
    run(name, 'readwrite', (store) => {
      store.put(value, key);
      store.transaction.commit();
      return () => undefined;
    }),
  putIfAbsent: <T>(key: string, value: T) =>
    run(name, 'readwrite', (store) => {
      const adding = store.add(value, key);
      adding.onerror = (event) => {
        // There is a value, and the reading below gives it.
        if (adding.error?.name === 'ConstraintError') event.preventDefault();
      };
      const request = store.get(key) as IDBRequest<T>;
      return () => request.result;
    }),
  update: <T>(key: string, change: (value: T | undefined) => T | undefined) =>
    run(name, 'readwrite', (store) => {
      let next: T | undefined;
      const request = store.get(key) as IDBRequest<T | undefined>;
      request.onsuccess = () => {
        next = change(request.result);
        if (next === undefined) store.delete(key);
        else store.put(next, key);
        store.transaction.commit();
      };
      return () => next;
    }),
  remove: (keys) =>
    run(name, 'readwrite', (store) => {
      keys.forEach((key) => store.delete(key));
      store.transaction.commit();
      return () => undefined;
    }),
});

export function memoryTable(): Table {
  const values = new Map<string, unknown>();
  return {
    get: async <T>(key: string) => values.get(key) as T | undefined,
    getMany: async <T>(keys: readonly string[]) => keys.map((key) => values.get(key) as T | undefined),
    getAllKeys: async () => [...values.keys()],
    put: async (key, value) => void values.set(key, value),
    putIfAbsent: async <T>(key: string, value: T) => {
      if (!values.has(key)) values.set(key, value);
      return values.get(key) as T;
    },
    update: async <T>(key: string, change: (value: T | undefined) => T | undefined) => {
      const next = change(values.get(key) as T | undefined);
      if (next === undefined) values.delete(key);
      else values.set(key, next);
      return next;
    },
    remove: async (keys) => keys.forEach((key) => values.delete(key)),
  };
}

/**
 * Gives the same table each time. A browser may refuse its database, as some do in private windows: the values then last
 * until the page closes.
 */
export const openTable = memoize(async (name: TableName): Promise<Table> => {
  try {
    await connect().catch(connect);
    return databaseTable(name);
  } catch {
    console.warn('The browser keeps no data: everything is forgotten when the page closes');
    return memoryTable();
  }
});
