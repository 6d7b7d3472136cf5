import { addConnectivityListener, reportSilence } from '@/platform/device/connectivity';

/** Some networks stay connected and still never answer. */
const TIMEOUT = 30_000;

type Options = {
  timeout?: number;
  /** Whether the caller sends it again by itself: its failures must not slow down the way back for all others. */
  isResent?: boolean;
};

/**
 * Ends a request when the connection goes or no answer comes, rather than let the user wait without end. The answer is there
 * once all of it has arrived: one that has begun may still come to a halt.
 */
export async function fetchWhileConnected(
  input: RequestInfo | URL,
  init?: RequestInit,
  { timeout = TIMEOUT, isResent }: Options = {},
): Promise<Response> {
  const lost = new AbortController();
  const abort = () => lost.abort();
  init?.signal?.addEventListener('abort', abort);
  let timer = setTimeout(abort, timeout);
  let isKnown = false;
  const stopListening = addConnectivityListener(({ isConnected, isInternetReachable }) => {
    // Before anybody has looked, nothing is lost.
    isKnown ||= isInternetReachable !== null;
    if (isKnown && !(isConnected && isInternetReachable)) abort();
  });
  try {
    const response = await fetch(input, { ...init, signal: lost.signal });
    // A slow line needs its time for a long answer.
    clearTimeout(timer);
    timer = setTimeout(abort, timeout);
    const { status, statusText, headers } = response;
    if (status >= 500 && !isResent) reportSilence();
    return new Response((await response.text()) || null, { status, statusText, headers });
  } catch (error) {
    if (init?.signal?.aborted) throw error;
    if (!isResent) reportSilence();
    if (lost.signal.aborted) throw new TypeError('The Internet connection was lost while making a request to the server.');
    // The phone's own error says nothing of its kind, a browser's is one already.
    throw error instanceof TypeError ? error : new TypeError('The request failed', { cause: error });
  } finally {
    clearTimeout(timer);
    stopListening();
    init?.signal?.removeEventListener('abort', abort);
  }
}
