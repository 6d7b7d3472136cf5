import { getDownloadAddress } from '@/platform/device/downloads';
import { setFastAccess } from '@/platform/offline/fastAccess';
import { OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { offlineFiles, toPath } from '@/platform/offline/records/offlineFiles';
import { removeEntityByKey } from './entityOperations';
import { removeFileOwner } from './fileDownload';
import { listFiles } from './offlineFolder';

/** Removes what was kept before its user was known. */
export async function removeWrongEntities(): Promise<void> {
  for (const { key } of await offlineEntities.getAllFails()) await removeEntityByKey(key);
}

export async function syncFastAccess(): Promise<void> {
  const files = await offlineFiles.getAllWithKeys();
  await Promise.all(files.map(async ([fileKey, info]) => setFastAccess(fileKey, await getDownloadAddress(toPath(info)))));
}

/** The system may have thrown files away: items that need them fetch them again. */
export async function syncEntitiesWithLocalFiles(): Promise<void> {
  const files = new Map(await offlineFiles.getAllWithKeys());
  const here = await listFiles();
  const isLost = (fileKey: string) => files.has(fileKey) && !here.has(toPath(files.get(fileKey)!));
  for (const entity of await offlineEntities.getAll()) {
    const lost = entity.resources.flatMap(({ remoteUrl }) => (isLost(remoteUrl) ? [remoteUrl] : []));
    for (const fileKey of lost) await removeFileOwner(fileKey, entity.key);
    const isWhole = entity.status === OfflineEntityStatus.Success && !entity.isOutdated;
    const isIncomplete = isWhole && entity.resources.some(({ isDownloaded }) => !isDownloaded);
    if (lost.length === 0 && !isIncomplete) continue;
    await offlineEntities.changeEntity(entity.key, ({ resources = [] } = entity) => ({
      status: OfflineEntityStatus.None,
      resources: resources.map((resource) => (lost.includes(resource.remoteUrl) ? { ...resource, isDownloaded: false } : resource)),
    }));
  }
}
