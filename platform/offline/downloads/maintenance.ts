import { getDownloadAddress } from '@/platform/device/downloads';
import { setFastAccess } from '@/platform/offline/fastAccess';
import { OfflineEntityStatus, type OfflineResource } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { offlineFiles, toPath } from '@/platform/offline/records/offlineFiles';
import { isUnwanted, removeEntityByKey } from './entityOperations';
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

/** The system may have thrown files away: screens ask the network for them, and items that need them may fetch them again. */
export async function syncEntitiesWithLocalFiles(mayFetch = true): Promise<void> {
  // First, for another tab may be downloading more.
  const entities = mayFetch ? await offlineEntities.getAll() : [];
  const paths = new Map((await offlineFiles.getAllWithKeys()).map(([fileKey, info]) => [fileKey, toPath(info)]));
  const here = await listFiles();
  for (const [fileKey, path] of paths) if (!here.has(path)) setFastAccess(fileKey, undefined);
  const isLost = ({ remoteUrl, isDownloaded }: OfflineResource) => isDownloaded && !here.has(paths.get(remoteUrl) ?? '');
  for (const { key, resources } of entities) {
    const lost = resources.filter(isLost).map(({ remoteUrl }) => remoteUrl);
    for (const fileKey of lost) await removeFileOwner(fileKey, key);
    if (lost.length === 0) continue;
    const isGone = ({ remoteUrl }: OfflineResource) => lost.includes(remoteUrl);
    // A newer record may do without it by now.
    await offlineEntities.changeEntity(key, (known) =>
      known?.resources.some(isGone)
        ? {
            status: isUnwanted(known) ? known.status : OfflineEntityStatus.None,
            resources: known.resources.map((file) => (isGone(file) ? { ...file, isDownloaded: false } : file)),
          }
        : undefined,
    );
  }
}
