import { DownloadError, type DownloadFailure } from '@/platform/device/downloadError';
import { getOfflineVideoUrl } from '@/platform/media/videoSource';
import { downloadsListener } from '@/platform/offline/listeners';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { startOwnRun } from '@/platform/offline/ownRun';
import { type OfflineEntity, OfflineEntityStatus, type OfflineResource } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { removeEntityByKey } from './entityOperations';
import { addOfflineFile, removeFileOwner } from './fileDownload';
import { withDownloadLock } from './offlineFolder';

const { InProgress, None, Success, Error: Failed, ErrorNetwork, ErrorNoSpace, ToRemove } = OfflineEntityStatus;

const statusOf: Record<Exclude<DownloadFailure, 'stopped'>, OfflineEntityStatus> = {
  network: ErrorNetwork,
  refused: ErrorNetwork,
  noSpace: ErrorNoSpace,
  other: Failed,
};

const isMissing = ({ isDownloaded }: OfflineResource) => !isDownloaded;

/** A new item waits for its content first, which names its files. */
const pick = (entities: OfflineEntity[]) =>
  entities.find(({ status, contentKey }) => status === InProgress && contentKey) ??
  entities.find(({ status, resources }) => status === None && resources.some(isMissing));

/** The file is on the device. Whoever dropped the item meanwhile gives it back. */
export async function onResourceDownloaded(fileKey: string, entityKey: string): Promise<void> {
  const entity = await offlineEntities.changeEntity(entityKey, (known) => {
    if (!known?.resources.some(({ remoteUrl }) => remoteUrl === fileKey)) return undefined;
    const resources = known.resources.map((resource) => (resource.remoteUrl === fileKey ? { ...resource, isDownloaded: true } : resource));
    const isDone = known.status === InProgress && !resources.some(isMissing);
    return { resources, ...(isDone && { status: Success }) };
  });
  if (entity?.resources.some(({ remoteUrl }) => remoteUrl === fileKey)) downloadsListener.notifySuccess(entity);
  else await removeFileOwner(fileKey, entityKey);
}

/** A file cannot be had. What the user wished meanwhile stands. */
export async function onResourceError(entityKey: string, status: OfflineEntityStatus): Promise<void> {
  const entity = await offlineEntities.changeEntity(entityKey, (known) => (known?.status === InProgress ? { status } : undefined));
  if (entity) downloadsListener.notifyFailure(entity);
}

function fetchResource({ remoteUrl, type, accountId }: OfflineResource, entityKey: string): Promise<DownloadFailure | undefined> {
  if (type === 'resource') return addOfflineFile(remoteUrl, entityKey);
  return addOfflineFile(remoteUrl, entityKey, () =>
    getOfflineVideoUrl(remoteUrl, accountId).catch((error: unknown) => {
      console.warn('The video service does not answer', error);
      throw new DownloadError('network', error);
    }),
  );
}

/** Fetches the next file, and says whether there may be more to do. */
async function fetchNext(): Promise<boolean> {
  const isOwn = startOwnRun();
  const entities = await offlineEntities.getAll();
  for (const { key } of entities.filter(({ status }) => status === ToRemove)) await removeEntityByKey(key);
  const picked = pick(entities);
  if (!picked || !isOwn() || !isOfflineActiveVar()) return false;

  const missing = picked.resources.filter(isMissing);
  const progress = Math.round((1 - missing.length / (picked.resources.length || 1)) * 100) / 100;
  const isDone = missing.length === 0;
  const entity = await offlineEntities.changeEntity(picked.key, (known) => {
    if (known?.status !== picked.status) return undefined;
    return isDone ? { status: Success } : { status: InProgress, progress };
  });
  if (isDone) {
    if (entity) downloadsListener.notifySuccess(entity);
    return true;
  }
  if (entity?.status !== InProgress) return true;

  const [resource] = missing;
  const failure = await fetchResource(resource!, picked.key);
  if (!failure) await onResourceDownloaded(resource!.remoteUrl, picked.key);
  else if (failure !== 'stopped') await onResourceError(picked.key, statusOf[failure]);
  // Stopped without a new wish for the item means that everything waits.
  else return (await offlineEntities.getEntityByKey(picked.key))?.status !== InProgress;
  return true;
}

let running: Promise<void> | undefined;
let isAsked = false;

/** Fetches file after file until none is wanted. One run is at work on the device; calls that come meanwhile join it. */
export function syncOfflineEntities(): Promise<void> {
  isAsked = true;
  running ??= withDownloadLock(async () => {
    try {
      while (isAsked) {
        isAsked = false;
        while (await fetchNext());
      }
    } finally {
      // Whoever calls from now on starts a run of their own.
      running = undefined;
    }
  });
  return running;
}
