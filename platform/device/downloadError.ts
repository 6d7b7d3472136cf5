import { probe } from './connectivity';

/** Why a file did not arrive. Whoever stopped a download knows why; what is absent has no file at all. */
export type DownloadFailure = 'stopped' | 'network' | 'refused' | 'absent' | 'noSpace' | 'other';

export class DownloadError extends Error {
  readonly reason: DownloadFailure;

  constructor(reason: DownloadFailure, cause?: unknown) {
    super(`The download failed: ${reason}`, { cause });
    this.reason = reason;
  }
}

export type DownloadOptions = {
  signal: AbortSignal;
  /** Called with the share of the file that has arrived, and with its size in bytes, where that is known */
  onProgress?: (share: number, size: number) => void;
  /** What the server calls the file, where a part of that may lie at the path already */
  version?: string;
};

/** How many bytes of a file tell what it is */
export const START = 1024;

/**
 * Whether a text has come in place of a picture, a document or a film: proxies send a page, and say that all is well. Only texts do
 * without the lowest bytes. Links may name a page, too, and have none of these endings.
 */
export function isStranger(path: string, start: readonly number[]): boolean {
  if (!/\.(png|jpe?g|gif|webp|avif|pdf|mp4)$/i.test(path)) return false;
  // Nothing but zeros stands where Android has thrown away the part that had come.
  if (start.every((byte) => byte === 0)) return true;
  // Drawings are texts, too, but a page may begin with one.
  return start.every((byte) => byte > 8) && !/%PDF-|^((?!<html)[^])*<svg/i.test(String.fromCharCode(...start));
}

/**
 * Whether all of a file has come, by an answer that names its length: the server's to HEAD where the file's own had none. A refusal, a
 * page and the length of a packed file tell nothing, and neither does silence where others answer.
 */
export async function hasArrived(size: number, ask: () => Promise<Response | undefined>, signal: AbortSignal): Promise<boolean> {
  let answer = await ask();
  if (!answer) {
    if (signal.aborted || !(await probe())) return false;
    // The line may have come back only now.
    answer = await ask();
    if (!answer) return !signal.aborted;
  }
  const { ok, status, headers } = answer;
  // A proxy has lost the server.
  if ([502, 503, 504].includes(status)) return false;
  const isTold = ok && !headers.get('content-encoding') && !headers.get('content-type')?.includes('html');
  // Some hosts send it twice, which comes as "1000, 1000".
  return !isTold || !(Number.parseInt(headers.get('content-length') ?? '', 10) > size);
}
