import type { Bundle } from '@/platform/api/generated/schema';

export const OfflineEntityStatus = {
  /** Waiting to be fetched */
  None: 'none',
  InProgress: 'in_progress',
  Paused: 'paused',
  /** Bookmarked still, but with its copy removed */
  Ignore: 'ignore',
  Success: 'success',
  Error: 'error',
  /** Failed, and tried again by itself */
  ErrorNetwork: 'error_network',
  ErrorNoSpace: 'error_no_space',
  ToRemove: 'to_remove',
} as const;
export type OfflineEntityStatus = (typeof OfflineEntityStatus)[keyof typeof OfflineEntityStatus];

/** A file that an item needs, or a film of the video service, whose id stands in the place of the address */
export type OfflineResource = {
  remoteUrl: string;
  accountId: string | null;
  type: 'resource' | 'video';
  /** Whether the file is on the device and the item is among its owners */
  isDownloaded: boolean;
};

export const isMissing = ({ isDownloaded }: OfflineResource): boolean => !isDownloaded;

/** How far the copy of one user's item is */
export type OfflineEntity = {
  id: string;
  uuid?: string | null;
  bundle: Bundle;
  /** The files of its record, and of the newer one */
  resources: OfflineResource[];
  key: string;
  status: OfflineEntityStatus;
  /** Whether its record is to be fetched anew */
  isOutdated?: boolean;
  contentKey: string | null;
  /** A newer record, which waits for its files while the old one serves, and when the first such one came */
  newer?: { record: OfflineContentRecord; since: number };
  /** Share of the files that were there when the current one began */
  progress: number;
};

/** A downloaded file, which serves all items that need it. What has come of one that broke off has the version of that file. */
export type OfflineFileInfo = { localUrl: string; ownerKeys: string[]; version?: string };

/** The record of an item as the backend gave it */
export type OfflineContentRecord = { id: string; uuid?: string | null; bundle: Bundle } & Record<string, unknown>;
