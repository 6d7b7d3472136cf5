import { withLock } from '@/platform/device/lock';
import { downloadsListener } from '@/platform/offline/listeners';
import {
  isMissing,
  type OfflineContentRecord,
  type OfflineEntity,
  OfflineEntityStatus,
  type OfflineResource,
} from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { getResources, isFileOf } from '@/platform/offline/sync/findResources';
import { secureUri } from '@/platform/utils/text';
import { removeFileOwner } from './fileDownload';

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
 * Lets a newer record take the place of the old one in one step, and says whether it did. As long as it lacks files that the old one
 * has no need of, and that are worth waiting for, it waits beside it, and both keep theirs. Without a record, the one that waits gets
 * its chance.
 */
export async function renewEntity(
  key: string,
  record?: OfflineContentRecord,
  isAwaited: (file: OfflineResource) => boolean = () => true,
): Promise<boolean> {
  const recordKey = record && offlineContent.getKey(record);
  return withLock('offline records', async () => {
    const entity = await offlineEntities.getEntityByKey(key);
    const newer = record ?? entity?.newer;
    const contentKey = recordKey ?? entity?.contentKey;
    if (!entity || isUnwanted(entity) || !newer || !contentKey) return false;
    const old = await offlineContent.getByKey(contentKey);
    const isOld = isFileOf(old);
    const files = getResources(newer).map(
      (file) => entity.resources.find(({ remoteUrl }) => secureUri(remoteUrl) === file.remoteUrl) ?? { ...file, isDownloaded: false },
    );
    const isEarly = old !== undefined && files.some((file) => isMissing(file) && !isOld(file) && isAwaited(file));
    const resources = isEarly ? [...new Set([...files, ...entity.resources.filter(isOld)])] : files;
    if (!isEarly) await offlineContent.saveItem(newer, contentKey);
    // Before they leave the list: whoever is interrupted here finds them again.
    for (const file of entity.resources) if (!resources.includes(file)) await removeFileOwner(file.remoteUrl, key);
    const now = await offlineEntities.changeEntity(key, (known) => {
      if (!known || isUnwanted(known)) return undefined;
      const news = record && { isOutdated: false, status: known.status === Success ? Success : InProgress };
      const waiting = isEarly ? { newer, waitsSince: known.waitsSince ?? Date.now() } : { newer: undefined, waitsSince: undefined };
      return { contentKey, resources, ...waiting, ...news };
    });
    // The item was dropped meanwhile. One that pauses keeps what it had.
    if (now?.contentKey !== contentKey) await offlineContent.removeByKey(contentKey);
    return !isEarly;
  });
}
