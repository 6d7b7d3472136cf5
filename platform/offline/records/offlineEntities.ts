import type { Bundle } from '@/platform/api/generated/schema';
import { mapBundle } from '@/platform/content/bundles';
import { shareWithTabs } from '@/platform/device/otherTabs';
import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { downloadsListener } from '@/platform/offline/listeners';
import { getOwner } from '@/platform/storage/owner';
import { BaseOfflineStorage } from './BaseOfflineStorage';
import { type OfflineEntity, OfflineEntityStatus } from './entity';

type Changes = Partial<OfflineEntity>;

/** How far the copies are, by user */
class OfflineEntities extends BaseOfflineStorage<OfflineEntity> {
  /** Entities that a full device refused to store, until it can or the item is gone */
  readonly errorEntities = new Map<string, OfflineEntity>();

  constructor() {
    super('offlineEntity|');
  }

  #ofUser = () => `${this.prefix}${getOwner() ?? ''}|`;

  getKey = ({ id, bundle }: OfflineItem): string => `${this.#ofUser()}${mapBundle(bundle ?? '')}|${id}`;
  getAllUserKeys = (bundle?: string) => this.getAllKeysStartsWith(this.#ofUser() + (bundle ? `${bundle}|` : ''));

  getEntityByKey = async (key: string): Promise<OfflineEntity | null> => this.errorEntities.get(key) ?? (await this.getByKey(key)) ?? null;
  getEntity = (item: OfflineItem) => this.getEntityByKey(this.getKey(item));

  async getAll(): Promise<OfflineEntity[]> {
    const start = this.#ofUser();
    const stored = await this.readAll(await this.getAllKeysStartsWith(start));
    const unstored = [...this.errorEntities.values()].filter(
      ({ key }) => key.startsWith(start) && !stored.some((item) => item.key === key),
    );
    return [...stored.map((entity) => this.errorEntities.get(entity.key) ?? entity), ...unstored];
  }

  /** Gives the entities from before the user was known. */
  getAllFails = async () => this.readAll(await this.getAllKeysStartsWith(`${this.prefix}|`));

  /** Starts an item, or starts it over where that is wished: its files are kept and found again. */
  addEntity(item: OfflineItem, canStartOver = true): Promise<OfflineEntity | null> {
    const key = this.getKey(item);
    const start = (known: OfflineEntity | undefined): Changes => ({
      id: item.id,
      uuid: item.uuid ?? known?.uuid,
      bundle: mapBundle(item.bundle ?? '') as Bundle,
      key,
      resources: (known?.resources ?? []).map((resource) => ({ ...resource, isDownloaded: false })),
      status: OfflineEntityStatus.InProgress,
      contentKey: known?.contentKey ?? null,
      progress: 0,
    });
    return this.changeEntity(key, (known) => (known && !canStartOver ? undefined : start(known)), true);
  }

  async removeEntity(entity: OfflineEntity): Promise<void> {
    this.errorEntities.delete(entity.key);
    await this.removeByKey(entity.key);
    this.#share(entity);
  }

  /** One tab downloads, and all show how far it is. Its news may come after a newer wish: the record knows. */
  #share = shareWithTabs<OfflineEntity>('downloads', (news) => {
    this.getEntityByKey(news.key)
      .then((entity) => (entity ? downloadsListener.notifyChanges(entity, entity) : downloadsListener.notifyRemoved(news)))
      .catch((error: unknown) => console.warn('A copy of another tab is out of reach', error));
  });

  /**
   * Every write goes through here. The changes are made of the record as it is at that moment; without changes it stays, and
   * so it does where there is none and none may be created. Gives what the entity is then.
   */
  async changeEntity(
    key: string,
    getChanges: (entity: OfflineEntity | undefined) => Changes | undefined,
    canCreate = false,
  ): Promise<OfflineEntity | null> {
    let next: OfflineEntity | undefined;
    let wasWhole = false;
    try {
      const stored = await this.change(key, (entity) => {
        next = undefined;
        const known = this.errorEntities.get(key) ?? entity;
        wasWhole = known?.status === OfflineEntityStatus.Success;
        const changes = known || canCreate ? getChanges(known) : undefined;
        if (changes) next = { ...known, ...changes } as OfflineEntity;
        return next ?? entity;
      });
      if (!next) return this.errorEntities.get(key) ?? stored ?? null;
      this.errorEntities.delete(key);
    } catch (error) {
      console.warn('An offline entity is not stored', error);
      if (!next) throw error;
      // A whole copy is there, and only a newer one has no room.
      if (!wasWhole || next.status !== OfflineEntityStatus.Success) next = { ...next, status: OfflineEntityStatus.ErrorNoSpace };
      this.errorEntities.set(key, next);
    }
    downloadsListener.notifyChanges(next, next);
    this.#share(next);
    return next;
  }
}

export const offlineEntities = new OfflineEntities();
