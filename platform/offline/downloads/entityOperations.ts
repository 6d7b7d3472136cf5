import type { OfflineItem } from '@/platform/offline/createOfflineStub';
import { downloadsListener } from '@/platform/offline/listeners';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { type OfflineEntity, OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { removeFileOwner } from './fileDownload';

export const addEntity = (item: OfflineItem) => offlineEntities.addEntity(item);

export async function removeEntityContent({ key, contentKey, resources }: OfflineEntity): Promise<void> {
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
export const removeEntity = (item: OfflineItem): Promise<void> => removeEntityByKey(offlineEntities.getKey(item));

/** Drops the copy of an item that stays bookmarked. */
export async function ignoreEntityByKey(key: string): Promise<void> {
  let before: OfflineEntity | undefined;
  await offlineEntities.changeEntity(key, (entity) => {
    before = entity;
    return { status: OfflineEntityStatus.Ignore, resources: [], contentKey: null };
  });
  if (before) await removeEntityContent(before);
}
export const ignoreEntity = (item: OfflineItem): Promise<void> => ignoreEntityByKey(offlineEntities.getKey(item));

export async function pauseEntity(item: OfflineItem): Promise<void> {
  await offlineEntities.changeEntity(offlineEntities.getKey(item), () => ({ status: OfflineEntityStatus.Paused }));
}

export async function resumeEntityLoading(item: OfflineItem): Promise<void> {
  if (!isOfflineActiveVar()) return;
  await offlineEntities.changeEntity(offlineEntities.getKey(item), () => ({ status: OfflineEntityStatus.InProgress }));
}
