import type { DownloadFailure } from '@/platform/device/downloadError';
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
import { getResources, isFileOf, isPicture } from '@/platform/offline/sync/findResources';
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

const DAY = 24 * 60 * 60 * 1000;

/**
 * Whether a newer record waits for a file that the old one has no need of. A picture that is refused is only a gap, and so is a film that
 * has no file; a file without room gets that of the old ones. What else fails has a day, for what refuses a document may be a firewall. A
 * line that dies comes back: without internet, an old text whose document opens helps people more than a new one whose document is
 * missing, however long that takes.
 */
export function isAwaited(file: OfflineResource, oldFiles: OfflineResource[], since: number, failure?: DownloadFailure): boolean {
  if (failure === 'absent' || failure === 'noSpace' || (failure === 'refused' && isPicture(file))) return false;
  const losesDocument = oldFiles.some((old) => old.isDownloaded && !isPicture(old));
  return !failure || Math.abs(Date.now() - since) < DAY || (failure === 'network' && !isPicture(file) && losesDocument);
}

/**
 * Lets a newer record take the place of the old one in one step, and says whether it did. Until its files are there, it waits beside
 * it, and both keep theirs. Without a record, the one that waits gets its chance, also without the files that failed.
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
    // Earlier versions have noted it elsewhere.
    const since = entity.newer?.since ?? Date.now();
    const old = await offlineContent.getByKey(contentKey);
    const isOld = isFileOf(old);
    const files = getResources(newer).map(
      (file) => entity.resources.find(({ remoteUrl }) => secureUri(remoteUrl) === file.remoteUrl) ?? { ...file, isDownloaded: false },
    );
    const oldFiles = entity.resources.filter((file) => isOld(file) && !files.includes(file));
    const lacking = files.filter((file) => isMissing(file) && !isOld(file));
    const isEarly = old && lacking.some((file) => isAwaited(file, oldFiles, since, failures.get(file.remoteUrl)));
    const resources = isEarly ? [...files, ...oldFiles] : files;
    if (!isEarly) await offlineContent.saveItem(newer, contentKey);
    // Before they leave the list: whoever is interrupted here finds them again.
    for (const file of entity.resources) if (!resources.includes(file)) await removeFileOwner(file.remoteUrl, key);
    const now = await offlineEntities.changeEntity(key, (known) => {
      // An item that was taken out and in again has lost its copy, and begins anew.
      if (!known || isUnwanted(known) || known.contentKey !== entity.contentKey) return undefined;
      const news = record && { isOutdated: false, status: known.status === Success ? Success : InProgress };
      return { contentKey, resources, newer: isEarly ? { record: newer, since } : undefined, ...news };
    });
    // The item was dropped meanwhile. One that pauses keeps what it had.
    if (now?.contentKey !== contentKey) await offlineContent.removeByKey(contentKey);
    return !isEarly;
  });
}
