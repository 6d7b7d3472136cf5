import { sortBy } from 'es-toolkit/array';
import { DownloadError, type DownloadFailure } from '@/platform/device/downloadError';
import { prepareReader } from '@/platform/device/pdfReader';
import { getOfflineVideoUrl } from '@/platform/media/videoSource';
import { downloadsListener } from '@/platform/offline/listeners';
import { isOfflineActiveVar } from '@/platform/offline/offlineActive';
import { startOwnRun } from '@/platform/offline/ownRun';
import { isMissing, type OfflineEntity, OfflineEntityStatus, type OfflineResource } from '@/platform/offline/records/entity';
import { offlineEntities } from '@/platform/offline/records/offlineEntities';
import { isFileOf } from '@/platform/offline/sync/findResources';
import { removeEntityByKey, renewEntity } from './entityOperations';
import { addOfflineFile, hasRoomWithout, lackingRoom, removeFileOwner } from './fileDownload';
import { withDownloadLock } from './offlineFolder';

const { InProgress, None, Success, Error: Failed, ErrorNetwork, ErrorNoSpace, ToRemove } = OfflineEntityStatus;

const statusOf: Record<Exclude<DownloadFailure, 'stopped'>, OfflineEntityStatus> = {
  network: ErrorNetwork,
  refused: ErrorNetwork,
  absent: Failed,
  noSpace: ErrorNoSpace,
  other: Failed,
};

/** A new item waits for its content first, which names its files. One that serves already rests while a file has no room. */
const isWaiting = ({ key, status, contentKey, resources }: OfflineEntity): boolean =>
  status === InProgress
    ? Boolean(contentKey)
    : (status === None || (status === Success && !lackingRoom.has(key))) && resources.some(isMissing);

const letNewerIn = (key: string, failures?: ReadonlyMap<string, DownloadFailure>): Promise<boolean> =>
  renewEntity(key, undefined, failures).catch((error: unknown) => {
    console.warn('The old record serves on', error);
    return false;
  });

/** The file is on the device. Whoever dropped the item meanwhile gives it back. */
export async function onResourceDownloaded(fileKey: string, entityKey: string): Promise<void> {
  const isIt = ({ remoteUrl }: OfflineResource) => remoteUrl === fileKey;
  const entity = await offlineEntities.changeEntity(entityKey, (known) =>
    known?.resources.some(isIt)
      ? { resources: known.resources.map((resource) => (isIt(resource) ? { ...resource, isDownloaded: true } : resource)) }
      : undefined,
  );
  if (!entity?.resources.some(isIt)) return removeFileOwner(fileKey, entityKey);
  downloadsListener.notifySuccess(entity);
  if (entity.newer) await letNewerIn(entityKey);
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
      console.warn('The video service does not give a film', error);
      throw new DownloadError(error instanceof TypeError ? 'network' : 'refused', error);
    }),
  );
}

/**
 * Fetches the files of an item, and says whether others may follow. One that cannot be had keeps none of the rest away, and is
 * tried again another time.
 */
async function fetchItem(key: string, isOwn: () => boolean): Promise<boolean> {
  const failures = new Map<string, Exclude<DownloadFailure, 'stopped'>>();
  while (isOwn() && isOfflineActiveVar()) {
    let missing: OfflineResource[] | undefined;
    const entity = await offlineEntities.changeEntity(key, (known) => {
      missing = known && isWaiting(known) ? known.resources.filter(isMissing) : undefined;
      if (!known || !missing) return undefined;
      const progress = Math.round((1 - missing.length / (known.resources.length || 1)) * 100) / 100;
      return missing.length === 0 ? { status: Success } : { status: known.status === Success ? Success : InProgress, progress };
    });
    if (!entity || !missing) return true;
    if (missing.length === 0) {
      downloadsListener.notifySuccess(entity);
      return true;
    }

    const resource = missing.find(({ remoteUrl }) => !failures.has(remoteUrl));
    const failure = resource && (await fetchResource(resource, key));
    if (failure === 'stopped') {
      // Without a new wish for the item, this means that everything waits.
      const now = await offlineEntities.getEntityByKey(key);
      return !now || !isWaiting(now);
    }
    if (failure) failures.set(resource.remoteUrl, failure);
    else if (resource) await onResourceDownloaded(resource.remoteUrl, key);
    if (resource && failure !== 'noSpace') continue;

    // All were tried, or there is no room for the rest. The newer record may do without them, or take the room of the old files.
    const isNew = isFileOf(entity.newer?.record);
    const oldFiles = entity.resources.filter((file) => !isNew(file));
    const canRenew = entity.newer && (!resource || (await hasRoomWithout(oldFiles, key)));
    if (!canRenew || !(await letNewerIn(key, failures))) {
      await onResourceError(key, statusOf[[...failures.values()].at(-1)!]);
      return true;
    }
    if (resource) failures.delete(resource.remoteUrl);
  }
  return false;
}

async function fetchAll(): Promise<void> {
  const isOwn = startOwnRun();
  const entities = await offlineEntities.getAll();
  // A document that is on the device opens without internet once its reader is there, too.
  if (entities.some(({ resources }) => resources.some(({ remoteUrl }) => /\.pdf\b/i.test(remoteUrl)))) void prepareReader();
  for (const { key } of entities.filter(({ status }) => status === ToRemove)) await removeEntityByKey(key);
  const begunFirst = sortBy(entities.filter(isWaiting), [({ status }) => status !== InProgress]);
  for (const { key } of begunFirst) if (!(await fetchItem(key, isOwn))) return;
}

let running: Promise<void> | undefined;
let isAsked = false;

/** Fetches item after item until none is wanted. One run is at work on the device; calls that come meanwhile join it. */
export function syncOfflineEntities(): Promise<void> {
  isAsked = true;
  running ??= withDownloadLock(async () => {
    try {
      while (isAsked) {
        isAsked = false;
        await fetchAll();
      }
    } finally {
      // Whoever calls from now on starts a run of their own.
      running = undefined;
    }
  });
  return running;
}
