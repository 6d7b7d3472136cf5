import type { DownloadFailure } from '@/platform/device/downloadError';
import { withLock } from '@/platform/device/lock';
import { downloadsListener } from '@/platform/offline/listeners';
import { type OfflineContentRecord, type OfflineEntity, OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { getResources, isFileOf } from '@/platform/offline/sync/findResources';
import { secureUri } from '@/platform/utils/text';
import { removeFileOwner } from './fileDownload';
import { isReady } from './isReady';

const { Ignore, InProgress, Paused, Success, ToRemove } = OfflineEntityStatus;

/** The user wants no copy, or none now. */
export const isUnwanted = ({ status }: OfflineEntity): boolean => status === Ignore || status === Paused || status === ToRemove;

async function removeEntityContent({ key, contentKey, resources }: OfflineEntity): Promise<void> {
  if (contentKey) await offlineContent.removeByKey(contentKey);
  for (const { remoteUrl } of resources) await removeFileOwner(remoteUrl, key);
}

export async function removeEntityByKey(key: string): Promise<void> {
  const entity = await offlineEntities.getEntityByKey(key);
  if (!entity) return;
  // Without its record, nothing that is under way for it can bring it back.
  await offlineEntities.removeEntity(entity);
  downloadsListener.notifyRemoved(entity);
  await removeEntityContent(entity);
}

/** Drops the copy of an item that stays bookmarked. */
export async function ignoreEntityByKey(key: string): Promise<void> {
  let before: OfflineEntity | undefined;
  await offlineEntities.changeEntity(key, (entity) => {
    before = entity;
    return { status: Ignore, resources: [], contentKey: null, newer: undefined };
  });
  if (before) await removeEntityContent(before);
}

/**
 * Lets a newer record take the place of the old one in one step, and says whether it did. Until it is ready, it waits beside it, and both
 * keep their files. Without a record, the one that waits gets its chance, also without the files that failed.
 */
export async function renewEntity(
  key: string,
  record?: OfflineContentRecord,
  failures: ReadonlyMap<string, DownloadFailure> = new Map(),
): Promise<boolean> {
  const recordKey = record && offlineContent.getKey(record);
  return withLock('offline records', async () => {
    const entity = await offlineEntities.getEntityByKey(key);
    const newer = record ?? entity?.newer?.record;
    const contentKey = recordKey ?? entity?.contentKey;
    if (!entity || isUnwanted(entity) || !newer || !contentKey) return false;
    const { resources: known } = entity;
    // Earlier versions have noted it elsewhere.
    const since = entity.newer?.since ?? Date.now();
    const old = await offlineContent.getByKey(contentKey);
    const files = getResources(newer).map(
      (file) => known.find(({ remoteUrl }) => secureUri(remoteUrl) === file.remoteUrl) ?? { ...file, isDownloaded: false },
    );
    const isTaken = isReady({ old, files, known, failures, waited: Math.abs(Date.now() - since) });
    const resources = isTaken ? files : [...new Set([...files, ...known.filter(isFileOf(old))])];
    if (isTaken) await offlineContent.saveItem(newer, contentKey);
    // Before they leave the list: whoever is interrupted here finds them again.
    for (const file of known) if (!resources.includes(file)) await removeFileOwner(file.remoteUrl, key);
    const now = await offlineEntities.changeEntity(key, (current) => {
      // An item that was taken out and in again has lost its copy, and begins anew.
      if (!current || isUnwanted(current) || current.contentKey !== entity.contentKey) return undefined;
      const news = record && { isOutdated: false, status: current.status === Success ? Success : InProgress };
      return { contentKey, resources, newer: isTaken ? undefined : { record: newer, since }, ...news };
    });
    // The item was dropped meanwhile. One that pauses keeps what it had.
    if (now?.contentKey !== contentKey) await offlineContent.removeByKey(contentKey);
    return isTaken;
  });
}
