import { memoryTable, openTable, type Table } from './browserTable';
import { withLock } from './lock.web';
import type { SecureNamespace, SecureStore } from './secureStore';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };
type Vault = { read: (id: string) => Promise<string | undefined>; write: (id: string, text: string | undefined) => Promise<void> };

const vaults = new Map<string, Promise<Vault>>();

async function openVault(namespace: string): Promise<Vault> {
  // Pages without a secure address get no cryptography, and nothing secret is written in the clear.
  if (!globalThis.crypto?.subtle) return plainVault(memoryTable());

  const [table, keys] = await Promise.all([openTable('secure'), openTable('secureKeys')]);
  // The browser holds the key and never gives it out, so that a copied database is of no use.
  const key =
    (await keys.get<CryptoKey>(namespace)) ??
    (await keys.putIfAbsent(namespace, await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])));

  return {
    read: async (id) => {
      const sealed = await table.get<Sealed>(id);
      if (!sealed) return undefined;
      try {
        return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data));
      } catch {
        // What can't be read is lost; the next write takes its place.
        console.warn('A stored text is damaged', id);
        return undefined;
      }
    },
    write: async (id, text) => {
      if (text === undefined) return table.remove([id]);
      const iv = crypto.getRandomValues(new Uint8Array(12));
      await table.put(id, {
        iv,
        data: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text)),
      } satisfies Sealed);
    },
  };
}

const plainVault = (table: Table): Vault => ({
  read: (id) => table.get(id),
  write: (id, text) => (text === undefined ? table.remove([id]) : table.put(id, text)),
});

function vaultOf(namespace: string): Promise<Vault> {
  const known = vaults.get(namespace);
  if (known) return known;
  const open = () => openVault(namespace);
  // What fails once may hide a good session. Some browsers always refuse to store a key, and a full one has no room for it.
  const opening = open()
    .catch(open)
    .catch((error: unknown) => {
      console.warn('The browser keeps no secrets: they are forgotten when the page closes', error);
      return plainVault(memoryTable());
    });
  vaults.set(namespace, opening);
  return opening;
}

const turns = new Map<string, Promise<unknown>>();
type Write = { text: string | undefined; written: Promise<void> };
const waitingWrites = new Map<string, Write>();
const done = () => undefined;

/** Runs the work once everything asked before for the same key is done. */
function inTurn<T>(
  key: string,
  { sharedPreferencesName: namespace }: SecureNamespace,
  work: (vault: Vault, id: string) => Promise<T>,
): Promise<T> {
  const id = `${namespace}/${key}`;
  waitingWrites.delete(id);
  const result = (turns.get(id) ?? Promise.resolve()).then(async () => work(await vaultOf(namespace), id));
  turns.set(id, result.then(done, done));
  return result;
}

/** A write still waiting for its turn takes the newer text, so that a burst of large writes costs one or two. */
function write(key: string, text: string | undefined, namespace: SecureNamespace): Promise<void> {
  const id = `${namespace.sharedPreferencesName}/${key}`;
  const waiting = waitingWrites.get(id);
  if (waiting) {
    waiting.text = text;
    return waiting.written;
  }
  const next: Write = {
    text,
    written: inTurn(key, namespace, (vault) => {
      if (waitingWrites.get(id) === next) waitingWrites.delete(id);
      return vault.write(id, next.text);
    }),
  };
  waitingWrites.set(id, next);
  return next.written;
}

/** Resolves when every write begun so far is on the device. */
export const whenWritten = async (): Promise<void> => void (await Promise.all(turns.values()));

export const secureStore: SecureStore = {
  getItem: (key, namespace) => inTurn(key, namespace, (vault, id) => vault.read(id)),
  setItem: write,
  removeItem: (key, namespace) => write(key, undefined, namespace),
  updateItem: (key, change, namespace) =>
    inTurn(key, namespace, (vault, id) =>
      withLock(id, async () => {
        const before = await vault.read(id);
        const text = change(before);
        if (text !== before) await vault.write(id, text);
      }),
    ),
};
