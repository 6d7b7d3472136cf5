import { openTable } from './browserTable';
import { DownloadError, type DownloadOptions } from './downloadError';

/** Milliseconds without anything new after which a file will not arrive: browsers themselves wait for good. */
const PATIENCE = 30_000;

const fullNames = ['QuotaExceededError', 'NS_ERROR_DOM_QUOTA_REACHED'];

async function read(response: Response, onNews: () => void, onProgress?: (share: number) => void): Promise<Blob> {
  const size = Number(response.headers.get('content-length'));
  const parts: BlobPart[] = [];
  let arrived = 0;
  for (let reader = response.body!.getReader(), next = await reader.read(); !next.done; next = await reader.read()) {
    parts.push(next.value as BlobPart);
    arrived += next.value.length;
    onNews();
    if (size) onProgress?.(arrived / size);
  }
  return new Blob(parts, { type: response.headers.get('content-type') ?? '' });
}

export async function downloadFile(url: string, path: string, { signal, onProgress }: DownloadOptions): Promise<void> {
  let blob: Blob;
  const end = new AbortController();
  const abort = () => end.abort();
  signal.addEventListener('abort', abort);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waitAnew = () => {
    clearTimeout(timer);
    timer = setTimeout(abort, PATIENCE);
  };
  waitAnew();
  try {
    const response = await fetch(url, { signal: end.signal });
    if (!response.ok) throw new DownloadError('refused', response.status);
    blob = await read(response, waitAnew, onProgress);
  } catch (error) {
    if (error instanceof DownloadError) throw error;
    throw new DownloadError(signal.aborted ? 'stopped' : 'network', error);
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', abort);
  }
  try {
    await (await openTable('files')).put(path, blob);
  } catch (error) {
    throw new DownloadError(fullNames.includes((error as Error).name) ? 'noSpace' : 'other', error);
  }
}

const addresses = new Map<string, string>();

/** The browser gives a stored file an address for as long as the page is open. */
export async function getDownloadAddress(path: string): Promise<string | undefined> {
  const blob = await (await openTable('files')).get<unknown>(path);
  if (!(blob instanceof Blob)) return undefined;
  const address = addresses.get(path) ?? URL.createObjectURL(blob);
  addresses.set(path, address);
  return address;
}
