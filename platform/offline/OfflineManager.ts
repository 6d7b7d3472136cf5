import type { ApolloClient } from '@apollo/client';
import type { OfflineItem, OfflineOperations } from './createOfflineStub';
import { ignoreEntityByKey, removeEntityByKey } from './downloads/entityOperations';
import { stopDownloading } from './downloads/fileDownload';
import { isOfflineActiveVar } from './offlineActive';
import { OfflineEntityStatus } from './records/entity';
import { offlineContent } from './records/offlineContent';
import { offlineEntities } from './records/offlineEntities';
import { deleteAllOffline, renewContentByBundle } from './sync/allEntities';
import { actualVersions } from './sync/resolvers';
import { syncOfflineData } from './sync/syncOfflineData';
import { syncOfflineDataWithBookmarks } from './sync/syncWithBookmarks';

/** Keeps the signed-in user's copies. All managers work on the same records, whose user the session names. */
export class OfflineManager implements OfflineOperations {
  readonly client: ApolloClient;

  constructor(client: ApolloClient) {
    this.client = client;
  }

  #sync = () => syncOfflineData(this.client);
  #setStatus = (item: OfflineItem, status: OfflineEntityStatus) =>
    offlineEntities.changeEntity(offlineEntities.getKey(item), () => ({ status }));

  saveItemToOffline = async (item: OfflineItem, sync = true): Promise<void> => {
    if (!isOfflineActiveVar() || !item.bundle || !actualVersions[item.bundle]) return;
    await offlineEntities.addEntity(item);
    if (sync) this.#sync();
  };

  ignoreOfflineItem = (item: OfflineItem): Promise<void> => ignoreEntityByKey(offlineEntities.getKey(item));
  removeItemFromOffline = (item: OfflineItem): Promise<void> => removeEntityByKey(offlineEntities.getKey(item));

  pauseItemDownloading = async (item: OfflineItem, sync = true): Promise<void> => {
    await this.#setStatus(item, OfflineEntityStatus.Paused);
    if (sync) this.#sync();
  };

  getItemDownloadingStatus = async (item: OfflineItem) =>
    isOfflineActiveVar() ? (await offlineEntities.getEntity(item))?.status : undefined;

  resumeItemDownloading = async (item: OfflineItem): Promise<void> => {
    if (!isOfflineActiveVar()) return;
    await this.#setStatus(item, OfflineEntityStatus.InProgress);
    this.#sync();
  };

  /** Fetches the records again, as they are written in the user's language. */
  onUpdateLanguage = async (): Promise<void> => {
    for (const bundle of Object.keys((await offlineContent.getContentVersions()) ?? {})) await renewContentByBundle(bundle);
    this.#sync();
  };

  /** The page of an item was opened: what it shows by now belongs into its copy. */
  renewItem = async (item: OfflineItem): Promise<void> => {
    const isWhole = (await this.getItemDownloadingStatus(item)) === OfflineEntityStatus.Success;
    if (!isWhole) return;
    await offlineEntities.changeEntity(offlineEntities.getKey(item), () => ({ isOutdated: true }));
    this.#sync();
  };

  deleteAll = (): Promise<void> => deleteAllOffline();
  finalize = async (): Promise<void> => stopDownloading();

  syncWithBookmarks = async (): Promise<void> => {
    if (!isOfflineActiveVar()) return;
    try {
      await syncOfflineDataWithBookmarks(this.client);
    } catch (error) {
      console.warn('The copies are compared with the bookmarks another time', error);
    }
    this.#sync();
  };
}
