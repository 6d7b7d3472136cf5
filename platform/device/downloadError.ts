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
};
