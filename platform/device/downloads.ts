import { File } from 'expo-file-system';
import { DownloadError, type DownloadFailure, type DownloadOptions } from './downloadError';

// The platform tells its failures apart only by their words.
const reasons: [RegExp, DownloadFailure][] = [
  [/ENOSPC|no space left/i, 'noSpace'],
  [/status|response code/i, 'refused'],
  [/connect|timeout|timed out|offline|host|network|socket|unreachable|reset|stream/i, 'network'],
];

const getReason = (error: unknown): DownloadFailure =>
  reasons.find(([pattern]) => pattern.test(error instanceof Error ? error.message : String(error)))?.[1] ?? 'other';

/** Browsers write an address in full by themselves; Android refuses one with a bar, a space, or a percent sign of its own. */
const inFull = (url: string): string => url.replace(/[\s"<>[\]\\^`{|}]|%(?![\da-f]{2})/gi, encodeURIComponent);

/** Writes a file from the network to a path. What arrived of a failed one may lie there still. */
export async function downloadFile(url: string, path: string, { signal, onProgress }: DownloadOptions): Promise<void> {
  const file = new File(`file://${path}`);
  try {
    file.parentDirectory.create({ intermediates: true, idempotent: true });
    await File.downloadFileAsync(inFull(url), file, {
      idempotent: true,
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => totalBytes > 0 && onProgress?.(bytesWritten / totalBytes, totalBytes),
    });
  } catch (error) {
    throw new DownloadError(signal.aborted ? 'stopped' : getReason(error), error);
  }
}

/** The address under which views show a downloaded file; nothing where it is gone */
export const getDownloadAddress = async (path: string): Promise<string | undefined> => {
  const file = new File(`file://${path}`);
  return file.exists ? file.uri : undefined;
};
