import { type DownloadProgress, DownloadTask, File, FileMode } from 'expo-file-system';
import { DownloadError, type DownloadFailure, type DownloadOptions, hasArrived, isStranger, START } from './downloadError';

// The platform tells its failures apart only by their words.
const reasons: [RegExp, DownloadFailure][] = [
  [/ENOSPC|no space left/i, 'noSpace'],
  // A phone that is nearly full has thrown away what had come.
  [/ENOENT/, 'network'],
  // A server may also send a phone in a circle, which has no cookies here.
  [/status|response code|follow-up/i, 'refused'],
  // A firewall that answers in the place of a host can't prove that it is the host.
  [/connect|timeout|timed out|offline|host|network|socket|unreachable|reset|stream|ssl|tls|cert/i, 'network'],
  // An answer that ends between two of its parts has words of its own.
  [/EOFException|not found: limit|download failed/i, 'network'],
];

const getReason = (error: unknown): DownloadFailure =>
  reasons.find(([pattern]) => pattern.test(error instanceof Error ? error.message : String(error)))?.[1] ?? 'other';

/** Browsers write an address in full by themselves; Android refuses one with a bar, a space, or a percent sign of its own. */
const inFull = (url: string): string => url.replace(/[\s"<>[\]\\^`{|}]|%(?![\da-f]{2})/gi, encodeURIComponent);

/** Milliseconds that a file waits for its version: the phone itself never gives up, and all other files wait, too. */
const PATIENCE = 10_000;

/** What the server says of a file as it is now; nothing where it doesn't answer */
async function ask(url: string, signal: AbortSignal): Promise<Response | undefined> {
  const end = new AbortController();
  const abort = () => end.abort();
  signal.addEventListener('abort', abort);
  const timer = setTimeout(abort, PATIENCE);
  try {
    // What is packed for the way has another name and length than its parts.
    return await fetch(inFull(url), { method: 'HEAD', headers: { 'accept-encoding': 'identity' }, signal: end.signal });
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', abort);
  }
}

/** What the server calls a file as it is now: the empty text where it packs the file all the same, and nothing where it doesn't say */
export async function getFileVersion(url: string, signal: AbortSignal): Promise<string | undefined> {
  const answer = await ask(url, signal);
  // A page comes from somebody on the way.
  if (!answer?.ok || answer.headers.get('content-type')?.includes('html')) return undefined;
  // Some stores mark files in other ways, too, which changes nothing.
  const isPacked = /gzip|br|deflate|zstd/i.test(answer.headers.get('content-encoding') ?? '');
  return isPacked ? '' : (answer.headers.get('etag') ?? undefined);
}

/** Fetches the rest of a file, or all of it where the server has another one by now. Gives false where no rest is to be had. */
async function goOn(url: string, file: File, version: string, signal: AbortSignal, onProgress: (news: DownloadProgress) => void) {
  const { uri, size } = file;
  const task = DownloadTask.fromSavable(
    { url, fileUri: uri, isDirectory: false, resumeData: String(size) },
    { headers: { 'If-Range': version }, onProgress },
  );
  // Where it is cancelled, it may never end.
  const stop = () => task.pause();
  signal.addEventListener('abort', stop);
  try {
    if (!(await task.resumeAsync())) throw new Error('The download pauses');
    return file.size !== size;
  } catch (error) {
    // There is none, or somebody on the way lets only whole files through.
    if (/HTTP \d/.test(String(error))) return false;
    throw error;
  } finally {
    signal.removeEventListener('abort', stop);
  }
}

async function readStart(file: File): Promise<number[]> {
  const handle = file.open(FileMode.ReadOnly);
  try {
    return [...(await handle.readBytes(START))];
  } finally {
    handle.close();
  }
}

/** Writes a file from the network to a path. What arrived of a failed one may lie there still, and is gone on with by its version. */
export async function downloadFile(url: string, path: string, { signal, onProgress, version }: DownloadOptions): Promise<void> {
  const file = new File(`file://${path}`);
  let hasLength = true;
  const tell = ({ bytesWritten, totalBytes }: DownloadProgress) => {
    if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes, totalBytes);
    else hasLength = false;
  };
  try {
    file.parentDirectory.create({ intermediates: true, idempotent: true });
    // What has come may be the beginning of a page.
    const hasPart = file.size > 0 && !isStranger(path, await readStart(file));
    if (signal.aborted) throw new Error('Nobody wants it any more');
    const isWhole = version && hasPart && (await goOn(inFull(url), file, version, signal, tell));
    if (!isWhole) await File.downloadFileAsync(inFull(url), file, { idempotent: true, signal, onProgress: tell });
    if (!isStranger(path, await readStart(file))) {
      if (hasLength || (await hasArrived(file.size, () => ask(url, signal), signal))) return;
      throw new Error('The network broke off');
    }
    file.delete();
  } catch (error) {
    throw new DownloadError(signal.aborted ? 'stopped' : getReason(error), error);
  }
  throw new DownloadError('refused', 'A page came in its place');
}

/** The address under which views show a downloaded file; nothing where it is gone */
export const getDownloadAddress = async (path: string): Promise<string | undefined> => {
  const file = new File(`file://${path}`);
  return file.exists ? file.uri : undefined;
};
