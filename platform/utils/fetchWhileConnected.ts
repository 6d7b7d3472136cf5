import { addConnectivityListener } from '@/platform/device/connectivity';

/** Some networks stay connected and still never answer. */
const TIMEOUT = 30_000;

/** Ends a request when the connection goes or no answer comes, rather than let the user wait without end. */
export async function fetchWhileConnected(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  const lost = new AbortController();
  const abort = () => lost.abort();
  init?.signal?.addEventListener('abort', abort);
  const timer = setTimeout(abort, TIMEOUT);
  let isKnown = false;
  const stopListening = addConnectivityListener(({ isConnected, isInternetReachable }) => {
    // Before anybody has looked, nothing is lost.
    isKnown ||= isInternetReachable !== null;
    if (isKnown && !(isConnected && isInternetReachable)) abort();
  });
  try {
    return await fetch(input, { ...init, signal: lost.signal });
  } catch (error) {
    if (!lost.signal.aborted || init?.signal?.aborted) throw error;
    throw new TypeError('The Internet connection was lost while making a request to the server.');
  } finally {
    clearTimeout(timer);
    stopListening();
    init?.signal?.removeEventListener('abort', abort);
  }
}
