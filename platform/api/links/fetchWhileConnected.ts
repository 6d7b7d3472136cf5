import { addConnectivityListener } from '@/platform/device/connectivity';

/** Ends a request when the connection goes, rather than let the user wait for a time-out. */
export async function fetchWhileConnected(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  const lost = new AbortController();
  const abort = () => lost.abort();
  init?.signal?.addEventListener('abort', abort);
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
    stopListening();
    init?.signal?.removeEventListener('abort', abort);
  }
}
