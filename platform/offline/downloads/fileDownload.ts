import { DownloadError, type DownloadFailure } from '@/platform/device/downloadError';
import { downloadFile } from '@/platform/device/downloads';
import { deleteFile } from '@/platform/device/files';
import { offlineListener } from '@/platform/offline/listeners';
import { offlineFiles, toPath } from '@/platform/offline/records/offlineFiles';
import { prepareLocalUrl } from './offlineFolder';

type Job = { fileKey: string; ownerKey: string; abort: AbortController };

/** One file is fetched at a time. */
let current: Job | undefined;

export const getCurrentJob = (): Pick<Job, 'fileKey' | 'ownerKey'> | undefined => current;

/** Ends the running download, whose item no longer wants it, or which has to wait. */
export const stopDownloading = (): void => current?.abort.abort();

/** Ends the download of a file where it runs for this owner. */
export function stopDownloadingByKey(fileKey: string, ownerKey: string): void {
  if (current?.fileKey === fileKey && current.ownerKey === ownerKey) stopDownloading();
}

/** Brings a file onto the device for an item, or finds it there. Gives why that failed. */
export async function addOfflineFile(url: string, ownerKey: string, fileKey = url): Promise<DownloadFailure | undefined> {
  const job: Job = { fileKey, ownerKey, abort: new AbortController() };
  current = job;
  const path = prepareLocalUrl(url);
  try {
    if (await offlineFiles.addOwner(fileKey, ownerKey)) return undefined;
    await downloadFile(url, path, { signal: job.abort.signal });
    await offlineFiles.addOwner(fileKey, ownerKey, `file://${path}`);
    return undefined;
  } catch (error) {
    await deleteFile(path).catch(() => undefined);
    if (error instanceof DownloadError) return error.reason;
    console.warn('A file arrived, but its record is not stored', error);
    return 'noSpace';
  } finally {
    current = undefined;
  }
}

/** The file goes with its last owner. */
export async function removeFileOwner(fileKey: string, ownerKey: string): Promise<void> {
  stopDownloadingByKey(fileKey, ownerKey);
  const info = await offlineFiles.removeOwner(fileKey, ownerKey);
  if (!info || info.ownerKeys.length > 0) return;
  await offlineFiles.removeFileInfo(fileKey);
  // A file that stays is swept away at the next start.
  await deleteFile(toPath(info)).catch(() => undefined);
}

offlineListener.addListener({ onOfflineTurnOff: stopDownloading });
