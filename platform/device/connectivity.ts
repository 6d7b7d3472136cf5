import { addFrontListener } from './appFront';
import { addNetworkListener } from './network';
import { getSetting } from './settings';

export type Connectivity = {
  isConnected: boolean | null;
  /** Whether the internet answers; null until it has been tried */
  isInternetReachable: boolean | null;
};

const PAUSE_ONLINE = 60_000;
const PAUSE_OFFLINE = 5_000;
const LONGEST_RETRY_PAUSE = 300_000;
const PROBE_PATIENCE = 3_000;
const BACKEND_PATIENCE = 10_000;

const listeners = new Set<(connectivity: Connectivity) => void>();
const readyListeners = new Set<(wasOffline: boolean) => void>();
let connectivity: Connectivity = { isConnected: null, isInternetReachable: null };
let isWatching = false;
/** Unknown until the device has told it, which comes after the first word that the app is in front */
let isOnNetwork: boolean | undefined;
let isInFront = true;
/** Whether something may have failed that no event reports */
let isInDoubt = false;
let lastCheck: symbol | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let retry: ReturnType<typeof setTimeout> | undefined;
let retryPause = PAUSE_OFFLINE;

/** Any answer will do, and whoever gives it need not know this page. */
export async function answers(address: string | undefined, patience: number): Promise<boolean> {
  if (!address) return false;
  const timeout = new AbortController();
  const end = setTimeout(() => timeout.abort(), patience);
  try {
    await fetch(address, { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal: timeout.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(end);
  }
}

/** Whether the internet answers now. Some networks block the probe's host, and let the app reach all that it needs. */
export const probe = async (): Promise<boolean> =>
  (await answers(getSetting('REACHABILITY_URL'), PROBE_PATIENCE)) || answers(getSetting('API_BFF_URL'), BACKEND_PATIENCE);

async function check(): Promise<void> {
  const thisCheck = (lastCheck = Symbol('check'));
  clearTimeout(timer);
  // The system may keep the network from an app that is away, which says nothing about the internet.
  if (!isInFront || isOnNetwork === undefined) return;
  const isConnected = isOnNetwork;
  const isInternetReachable = isConnected && (await probe());
  // The network changed meanwhile, and a later check knows better.
  if (thisCheck !== lastCheck) return;
  timer = setTimeout(() => void check(), isInternetReachable ? PAUSE_ONLINE : PAUSE_OFFLINE);

  const last = connectivity;
  if (last.isConnected !== isConnected || last.isInternetReachable !== isInternetReachable) {
    connectivity = { isConnected, isInternetReachable };
    listeners.forEach((listener) => listener(connectivity));
  }
  const wasOffline = last.isInternetReachable === false;
  if (!isInternetReachable) return;
  if (!retry) retryPause = PAUSE_OFFLINE;
  if (!wasOffline && !isInDoubt) return;
  clearTimeout(retry);
  retry = undefined;
  isInDoubt = false;
  readyListeners.forEach((listener) => listener(wasOffline));
}

function watch(): void {
  if (isWatching) return;
  isWatching = true;
  addFrontListener((isNowInFront) => {
    isInFront = isNowInFront;
    isInDoubt ||= !isNowInFront;
    void check();
  });
  addNetworkListener((isConnected) => {
    isOnNetwork = isConnected;
    void check();
  });
}

/** To be called when a request got no answer: it is worth another try soon, and ever more rarely while that is in vain. */
export function reportSilence(): void {
  if (retry) return;
  retry = setTimeout(() => {
    isInDoubt = true;
    void check();
  }, retryPause);
  retryPause = Math.min(2 * retryPause, LONGEST_RETRY_PAUSE);
}

/** Tells the present state, then every change. */
export function addConnectivityListener(listener: (connectivity: Connectivity) => void): () => void {
  watch();
  listeners.add(listener);
  listener(connectivity);
  return () => listeners.delete(listener);
}

/**
 * Tells each time that the app is in front and online again, after it was away or offline or got no answer: the moment to ask
 * again for what failed. The listener learns whether the internet was known to be lost.
 */
export function addReadyListener(listener: (wasOffline: boolean) => void): () => void {
  watch();
  readyListeners.add(listener);
  return () => readyListeners.delete(listener);
}

/** The present state, as soon as it is known */
export const getConnectivity = (): Promise<Connectivity> =>
  new Promise((resolve) => {
    const stopListening = addConnectivityListener((now) => {
      if (now.isInternetReachable === null) return;
      resolve(now);
      // The first report comes before there is anything to stop.
      queueMicrotask(() => stopListening());
    });
  });
