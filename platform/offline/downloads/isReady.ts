import type { DownloadFailure } from '@/platform/device/downloadError';
import type { OfflineContentRecord, OfflineResource } from '@/platform/offline/records/entity';
import { isFileOf, isPicture } from '@/platform/offline/sync/findResources';

const DAY = 24 * 60 * 60 * 1000;

type Renewal = {
  /** The record that serves, if any */
  old?: OfflineContentRecord;
  /** The newer record's files */
  files: readonly OfflineResource[];
  /** All files that the item has so far */
  known: readonly OfflineResource[];
  /** Why some did not come, by their addresses */
  failures: ReadonlyMap<string, DownloadFailure>;
  /** Milliseconds that the newer record has waited */
  waited: number;
};

/**
 * Whether a newer record takes the place of the old one, which serves on while the newer one lacks files that are worth waiting for. A
 * picture that is refused is only a gap, and so is a film that has no file; a file without room gets that of the old ones. What else
 * fails has a day, for what refuses a document may be a firewall. A line that dies comes back: without internet, an old text whose
 * document opens helps people more than a new one whose document is missing, however long that takes.
 */
export function isReady({ old, files, known, failures, waited }: Renewal): boolean {
  const isOld = isFileOf(old);
  const losesDocument = known.some((file) => file.isDownloaded && !isPicture(file) && isOld(file) && !files.includes(file));
  const isAwaited = (file: OfflineResource) => {
    const failure = failures.get(file.remoteUrl);
    if (failure === 'absent' || failure === 'noSpace' || (failure === 'refused' && isPicture(file))) return false;
    return !failure || waited < DAY || (failure === 'network' && !isPicture(file) && losesDocument);
  };
  return !old || files.every((file) => file.isDownloaded || isOld(file) || !isAwaited(file));
}
