import { cleanOfflineFolder } from '@/platform/offline/downloads/offlineFolder';
import { ignoreEntityByKey } from '@/platform/offline/downloads/entityOperations';
import { stopDownloading } from '@/platform/offline/downloads/fileDownload';
import { startOwnRun } from '@/platform/offline/ownRun';
import { OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { offlineFiles } from '@/platform/offline/records/offlineFiles';
import { actualVersions } from './resolvers';

/** Has the items of a kind fetched again. What is whole serves until the new copy is there. */
export async function renewContentByBundle(bundle: string): Promise<void> {
  const { InProgress, Success } = OfflineEntityStatus;
  for (const key of await offlineEntities.getAllUserKeys(bundle))
    await offlineEntities.changeEntity(key, (known) => (known?.status === Success ? { isOutdated: true } : { status: InProgress }));
}

/** Has the signed-in user's records fetched again whose shape is older than this app. */
export async function checkContentVersions(): Promise<void> {
  const isOwn = startOwnRun();
  const stored = await offlineContent.getContentVersions();
  for (const [bundle, version] of Object.entries(stored ?? {})) {
    if (!isOwn()) return;
    if (actualVersions[bundle] !== version) await renewContentByBundle(bundle);
  }
  if (isOwn()) await offlineContent.setContentVersions(actualVersions);
}

async function replaceStatus(before: OfflineEntityStatus, status: OfflineEntityStatus): Promise<void> {
  for (const { key } of await offlineEntities.getAll()) {
    await offlineEntities.changeEntity(key, (entity) => (entity?.status === before ? { status } : undefined));
  }
}

export const errorAllProgressEntities = (): Promise<void> =>
  replaceStatus(OfflineEntityStatus.InProgress, OfflineEntityStatus.ErrorNetwork);

/** What the lost connection ended is to go on, and says so while it waits for its turn. */
export const continueInterruptedEntities = (): Promise<void> =>
  replaceStatus(OfflineEntityStatus.ErrorNetwork, OfflineEntityStatus.InProgress);

/** Drops the user's copies; the bookmarks stay. */
export async function deleteAllOfflineEntities(): Promise<void> {
  for (const { key } of await offlineEntities.getAll()) await ignoreEntityByKey(key);
}

async function deleteFilesAndContent(): Promise<void> {
  stopDownloading();
  for (const [fileKey] of await offlineFiles.getAllWithKeys()) await offlineFiles.removeFileInfo(fileKey);
  await cleanOfflineFolder();
  for (const key of await offlineContent.getAllKeys()) await offlineContent.removeByKey(key);
}

export async function deleteAllOffline(): Promise<void> {
  await deleteFilesAndContent();
  await deleteAllOfflineEntities();
}

export async function __DEV_ONLY_removeAllOffline(): Promise<void> {
  await deleteFilesAndContent();
  for (const key of await offlineEntities.getAllKeys()) await offlineEntities.removeByKey(key);
}
