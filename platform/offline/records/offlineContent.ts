/*
 * Keeps fetched records under keys of prefix, owner, bundle and id, and in one more entry per user
 * the versions of their shapes. The owner is read anew at each call.
 */
import { persistentStore } from '@/platform/device/persistentStore';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { getOwner } from '@/platform/storage/owner';
import { BaseOfflineStorage, parse } from './BaseOfflineStorage';
import type { OfflineContentRecord } from './entity';

type Versions = Partial<Record<string, number>>;

/**
 * Starts unlike the record prefix, so getAllKeys does not take the versions for records.
 */
const VERSIONS = 'versions|offlineContent';

/** What the pages of kept items show, by user */
class OfflineContent extends BaseOfflineStorage<OfflineContentRecord> {
  constructor() {
    super('offlineContent|');
  }

  /**
   * The closing bar keeps user 1 from matching the keys of user 12.
   */
  #ofUser = () => `${this.prefix}${getOwner() ?? ''}|`;

  getKey = ({ id, bundle }: OfflineItem): string => `${this.#ofUser()}${bundle}|${id}`;
  getItem = (item: OfflineItem) => this.getByKey(this.getKey(item));
  getAll = async () => this.readAll(await this.getAllKeysStartsWith(this.#ofUser()));

  /**
   * A key taken earlier keeps the record with its user, even if the owner has changed since.
   */
  saveItem = (content: OfflineContentRecord, key = this.getKey(content)): Promise<void> => this.write(key, content);

  /** Each user's records were fetched at another time, so each has versions. */
  #versionsKey = () => `${VERSIONS}|${getOwner() ?? ''}`;
  async getContentVersions(): Promise<Versions | null> {
    return parse<Versions>(await persistentStore.getItem(this.#versionsKey())) ?? null;
  }
  setContentVersions = (versions: Versions): Promise<void> => persistentStore.setItem(this.#versionsKey(), JSON.stringify(versions));
}

export const offlineContent = new OfflineContent();
