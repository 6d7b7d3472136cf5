import { openTable } from './browserTable';
import { DownloadError, type DownloadOptions, hasArrived, isStranger, START } from './downloadError';

/** Milliseconds without anything new after which a file will not arrive: browsers themselves wait for good. */
const PATIENCE = 30_000;

const isFull = ({ name }: Error): boolean => ['QuotaExceededError', 'NS_ERROR_DOM_QUOTA_REACHED'].includes(name);

/** What a file is stored as where the browser takes no `Blob`, as Safari in private windows */
type Bytes = { bytes: ArrayBuffer; type: string };

async function store(path: string, blob: Blob): Promise<void> {
  const table = await openTable('files');
  await table.put(path, blob).catch(async (error: Error) => {
    if (isFull(error)) throw error;
    await table.put(path, { bytes: await blob.arrayBuffer(), type: blob.type } satisfies Bytes);
  });
}

/** Browsers keep nothing of a download that broke off. */
export const getFileVersion = async (): Promise<undefined> => undefined;

async function read(response: Response, path: string, onNews: () => void, onProgress?: DownloadOptions['onProgress']): Promise<Blob> {
  const size = Number.parseInt(response.headers.get('content-length') ?? '', 10);
  const parts: BlobPart[] = [];
  const start: number[] = [];
  let arrived = 0;
  for (let reader = response.body!.getReader(), next = await reader.read(); !next.done; next = await reader.read()) {
    parts.push(next.value as BlobPart);
    if (arrived < START) start.push(...next.value.subarray(0, START));
    arrived += next.value.length;
    onNews();
    if (size) onProgress?.(arrived / size, size);
  }
  if (isStranger(path, start)) throw new DownloadError('refused', 'A page came in its place');
  return new Blob(parts, { type: response.headers.get('content-type') ?? '' });
}

/** A host that lets no other site read its files looks like a dead line, but not to whoever only knocks. */
const answers = (url: string, signal: AbortSignal): Promise<boolean> =>
  fetch(url, { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal }).then(
    () => true,
    () => false,
  );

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
  const load = async (cache: RequestCache): Promise<Blob> => {
    waitAnew();
    const response = await fetch(url, { cache, signal: end.signal }).catch(async (error: unknown) => {
      if (await answers(url, end.signal)) throw new DownloadError('refused', error);
      throw error;
    });
    if (!response.ok) throw new DownloadError('refused', response.status);
    const file = await read(response, path, waitAnew, onProgress);
    const ask = async () =>
      response.headers.has('content-length')
        ? response
        : fetch(url, { method: 'HEAD', cache: 'no-store', signal: end.signal }).catch(() => undefined);
    // A packed file may be a little longer, and doesn't tell other sites that it is packed.
    if (!(await hasArrived(file.size * 1.001 + 99, ask, signal))) throw new DownloadError('network', 'The line broke off');
    return file;
  };
  try {
    blob = await load('no-cache').catch((error: unknown) => {
      // A status is the host's own word. Else the browser may have had a proxy's page, half a file, or an answer that only pages may show.
      if (error instanceof DownloadError && typeof error.cause !== 'number') return load('reload');
      throw error;
    });
  } catch (error) {
    if (error instanceof DownloadError) throw error;
    throw new DownloadError(signal.aborted ? 'stopped' : 'network', error);
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', abort);
  }
  try {
    await store(path, blob);
  } catch (error) {
    throw new DownloadError(isFull(error as Error) ? 'noSpace' : 'other', error);
  }
}

const addresses = new Map<string, string>();

/** The browser gives a stored file an address for as long as the page is open. */
export async function getDownloadAddress(path: string): Promise<string | undefined> {
  const file = await (await openTable('files')).get<Blob | Bytes>(path);
  if (!file) return undefined;
  const address = addresses.get(path) ?? URL.createObjectURL(file instanceof Blob ? file : new Blob([file.bytes], { type: file.type }));
  addresses.set(path, address);
  return address;
}
