import { getDownloadAddress } from '@/platform/device/downloads';
import { setFastAccess } from '@/platform/offline/fastAccess';
import { type OfflineEntity, OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { offlineFiles, toPath } from '@/platform/offline/records/offlineFiles';
import { removeEntityByKey } from './entityOperations';
import { removeFileOwner } from './fileDownload';
import { doesFileExist } from './offlineFolder';

/** Removes what was kept before its user was known. */
export async function removeWrongEntities(): Promise<void> {
  for (const { key } of await offlineEntities.getAllFails()) await removeEntityByKey(key);
}

export async function syncFastAccess(): Promise<void> {
  const files = await offlineFiles.getAllWithKeys();
  await Promise.all(files.map(async ([fileKey, info]) => setFastAccess(fileKey, await getDownloadAddress(toPath(info)))));
}

async function findLost({ resources }: OfflineEntity): Promise<string[]> {
  const lost: string[] = [];
  for (const { remoteUrl } of resources) {
    const info = await offlineFiles.getFileInfo(remoteUrl);
    if (info && !(await doesFileExist(info))) lost.push(remoteUrl);
  }
  return lost;
}

/** The system may have thrown files away: items that need them fetch them again. */
export async function syncEntitiesWithLocalFiles(): Promise<void> {
  for (const entity of await offlineEntities.getAll()) {
    const lost = await findLost(entity);
    for (const fileKey of lost) await removeFileOwner(fileKey, entity.key);
    const isIncomplete = entity.status === OfflineEntityStatus.Success && entity.resources.some(({ isDownloaded }) => !isDownloaded);
    if (lost.length === 0 && !isIncomplete) continue;
    await offlineEntities.changeEntity(entity.key, ({ resources = [] } = entity) => ({
      status: OfflineEntityStatus.None,
      resources: resources.map((resource) => (lost.includes(resource.remoteUrl) ? { ...resource, isDownloaded: false } : resource)),
    }));
  }
}
