import { persistentStore } from '@/platform/device/persistentStore';

/** A damaged record counts as none, and is written anew or deleted like any other. */
export function parse<Item>(text: string | undefined): Item | undefined {
  try {
    return text ? (JSON.parse(text) as Item) : undefined;
  } catch {
    return undefined;
  }
}

/** Records of one kind, by keys that begin with its prefix */
export class BaseOfflineStorage<Item> {
  readonly prefix: string;

  constructor(prefix: string) {
    this.prefix = prefix;
  }

  getByKey = async (key: string): Promise<Item | undefined> => parse(await persistentStore.getItem(key));
  removeByKey = (key: string): Promise<void> => persistentStore.removeItem(key);

  getAllKeys = (): Promise<string[]> => this.getAllKeysStartsWith(this.prefix);
  getAllKeysStartsWith = async (start: string): Promise<string[]> =>
    (await persistentStore.getAllKeys()).filter((key) => key.startsWith(start));

  protected write = (key: string, item: Item): Promise<void> => persistentStore.setItem(key, JSON.stringify(item));

  protected async readEntries(keys: readonly string[]): Promise<[key: string, item: Item][]> {
    const texts = await persistentStore.getItems(keys);
    return texts.flatMap((text, index) => {
      const item = parse<Item>(text);
      return item ? [[keys[index]!, item]] : [];
    });
  }
  protected readAll = async (keys: readonly string[]): Promise<Item[]> => (await this.readEntries(keys)).map(([, item]) => item);

  /** Nothing removes the record; an absent one stays absent unless the change makes one. */
  protected change = async (key: string, change: (item: Item | undefined) => Item | undefined): Promise<Item | undefined> =>
    parse(
      await persistentStore.updateItem(key, (text) => {
        const next = change(parse(text));
        return next && JSON.stringify(next);
      }),
    );
}
