import { once } from 'es-toolkit/function';
import { getDiskSpace } from '@/platform/device/diskSpace';
import { DownloadError, type DownloadFailure } from '@/platform/device/downloadError';
import { downloadFile, getFileVersion } from '@/platform/device/downloads';
import { deleteFile, getFileSize } from '@/platform/device/files';
import { downloadsListener, offlineListener } from '@/platform/offline/listeners';
import { type OfflineEntity, OfflineEntityStatus, type OfflineResource } from '@/platform/offline/records/entity';
import { offlineFiles, toPath } from '@/platform/offline/records/offlineFiles';
import { secureUri } from '@/platform/utils/text';
import { prepareLocalUrl } from './offlineFolder';

type Job = { fileKey: string; ownerKey: string; abort: AbortController };

/** One file is fetched at a time. */
let current: Job | undefined;

/** Ends the running download, whose item no longer wants it, or which has to wait. */
export const stopDownloading = (): void => current?.abort.abort();

/** The bytes that the device lacks for an item's files, by the item's key. They are forgotten once it gets some back. */
export const lackingRoom = new Map<string, number>();

/** Percent of a file between two lines of the log */
const LOGGED_STEP = 5;

/** Logs how far a download is, and ends one without room before it fills the device: a full one throws away what it keeps. */
function followProgress({ ownerKey, abort }: Job) {
  const seeRoom = once(async (rest: number) => {
    const { free, total } = await getDiskSpace();
    if (!total || rest <= free) return;
    lackingRoom.set(ownerKey, rest - free);
    abort.abort();
  });
  let next = LOGGED_STEP;
  return (share: number, size: number): void => {
    seeRoom(size * (1 - share)).catch((error: unknown) => console.warn('The free storage is unknown', error));
    const percent = Math.round(share * 100);
    if (percent < next) return;
    next = percent + LOGGED_STEP;
    console.debug(`${percent}%`);
  };
}

/** The key under which the part of a file is found that came before its download broke off */
const toPart = (fileKey: string): string => `part of ${fileKey}`;

/** What is no picture may take longer than the app is in front. */
const isLong = (url: string): boolean => !/\.(png|jpe?g)($|[?#])/i.test(url);

/** Brings a file onto the device for an item, or finds it there. Gives why that failed. A film's address has to be asked for first. */
export async function addOfflineFile(
  fileKey: string,
  ownerKey: string,
  findUrl: () => Promise<string | null> = async () => secureUri(fileKey),
): Promise<DownloadFailure | undefined> {
  const job = (current = { fileKey, ownerKey, abort: new AbortController() });
  const { signal } = job.abort;
  lackingRoom.delete(ownerKey);
  let path: string | undefined;
  let version: string | undefined;
  try {
    if (await offlineFiles.addOwner(fileKey, ownerKey)) return undefined;
    const url = await findUrl();
    const part = await offlineFiles.getFileInfo(toPart(fileKey));
    // Where no answer comes, the server compares as the download goes on.
    if (url && isLong(url)) version = (await getFileVersion(url, signal)) ?? part?.version;
    // Two files must not become one.
    if (part && part.version !== version) await deleteFile(toPath(part));
    if (signal.aborted) return 'stopped';
    if (!url) return 'absent';
    path = part ? toPath(part) : prepareLocalUrl(url);
    if (version) await offlineFiles.addOwner(toPart(fileKey), ownerKey, `file://${path}`, version);
    const place = [path, url.replace(/\?.*/, '')];
    console.debug('Start loading: ', ...place);
    await downloadFile(url, path, { signal, onProgress: followProgress(job), version });
    console.debug('Finished loading: ', ...place);
    if (version !== undefined) await offlineFiles.removeFileInfo(toPart(fileKey));
    await offlineFiles.addOwner(fileKey, ownerKey, `file://${path}`);
    return undefined;
  } catch (error) {
    const reason = error instanceof DownloadError && !lackingRoom.has(ownerKey) ? error.reason : 'noSpace';
    // The next try goes on with what has come.
    const isOfUse = version && reason !== 'noSpace' && reason !== 'other';
    if (path && !isOfUse) await deleteFile(path).catch(() => undefined);
    if (!(error instanceof DownloadError)) console.warn('A file arrived, but its record is not stored', error);
    if (reason !== 'noSpace') return reason;
    lackingRoom.set(ownerKey, lackingRoom.get(ownerKey) ?? Infinity);
    return reason;
  } finally {
    current = undefined;
  }
}

/** Whether the file of an item for which there was no room gets it from others that only this item needs. */
export async function hasRoomWithout(files: readonly OfflineResource[], ownerKey: string): Promise<boolean> {
  let lacking = lackingRoom.get(ownerKey) ?? Infinity;
  for (const { remoteUrl } of files) {
    const info = await offlineFiles.getFileInfo(remoteUrl);
    if (info?.ownerKeys.every((key) => key === ownerKey)) lacking -= await getFileSize(toPath(info));
  }
  return lacking <= 0;
}

/** The file goes with its last owner. */
export async function removeFileOwner(fileKey: string, ownerKey: string): Promise<void> {
  if (current?.fileKey === fileKey && current.ownerKey === ownerKey) stopDownloading();
  for (const key of [fileKey, toPart(fileKey)]) {
    const info = await offlineFiles.removeOwner(key, ownerKey);
    if (!info || info.ownerKeys.length > 0) continue;
    await offlineFiles.show(secureUri(key));
    // A file that stays is swept away at the next start.
    await deleteFile(toPath(info)).catch(() => undefined);
    lackingRoom.clear();
  }
}

offlineListener.addListener({ onOfflineTurnOff: stopDownloading });

const stopFor = ({ key }: OfflineEntity): void => {
  if (current?.ownerKey === key) stopDownloading();
};
// The wish may come from another tab than the one that downloads.
downloadsListener.addListener({
  onChanges: (entity) => {
    if (entity.status === OfflineEntityStatus.Paused || entity.status === OfflineEntityStatus.Ignore) stopFor(entity);
  },
  onRemoved: stopFor,
});
