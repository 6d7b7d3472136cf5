import { cachesFolder, deleteFile, fileExists, listFolder } from '@/platform/device/files';
import { withLock } from '@/platform/device/lock';
import { randomUUID } from '@/platform/device/uuid';
import type { OfflineFileInfo } from '@/platform/offline/records/entity';
import { offlineFiles, toPath } from '@/platform/offline/records/offlineFiles';

const folder = `${cachesFolder}/offline`;

/** Downloads of all tabs, and what must not come between them */
export const withDownloadLock = <Result>(work: () => Promise<Result>): Promise<Result> => withLock('offline downloads', work);

/** A path for a new file, with the ending of its address */
export function prepareLocalUrl(url: string): string {
  const extension = /\.([a-z\d]+)(?:[?(*~)#].*)?$/i.exec(url)?.[1];
  return `${folder}/${randomUUID()}${extension ? `.${extension}` : ''}`;
}

/** The paths of all files that are there */
export const listFiles = async (): Promise<Set<string>> => new Set((await listFolder(folder)).map((name) => `${folder}/${name}`));

export const doesFileExist = (info: OfflineFileInfo): Promise<boolean> => fileExists(toPath(info));

export const cleanOfflineFolder = (): Promise<void> => deleteFile(folder);

/** Deletes what interrupted downloads left. */
export const removeUnusedFiles = (): Promise<void> =>
  withDownloadLock(async () => {
    const used = new Set((await offlineFiles.getAll()).map(toPath));
    for (const path of await listFiles()) if (!used.has(path)) await deleteFile(path);
  });
