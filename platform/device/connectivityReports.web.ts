import type { Connectivity } from './connectivityReports';
import { getSetting } from './settings';

const PAUSE_ONLINE = 60_000;
const PAUSE_OFFLINE = 5_000;
const PROBE_TIMEOUT = 10_000;

const listeners = new Set<(connectivity: Connectivity) => void>();
let connectivity: Connectivity = { isConnected: null, isInternetReachable: null };
let lastCheck: symbol | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

async function probe(): Promise<boolean> {
  const address = getSetting('REACHABILITY_URL');
  if (!navigator.onLine || !address) return navigator.onLine;
  try {
    // Any answer will do, and the probe's host need not know this page.
    await fetch(address, { mode: 'no-cors', cache: 'no-store', signal: AbortSignal.timeout(PROBE_TIMEOUT) });
    return true;
  } catch {
    return false;
  }
}

async function check(): Promise<void> {
  const thisCheck = (lastCheck = Symbol('check'));
  clearTimeout(timer);
  const isInternetReachable = await probe();
  // The network changed meanwhile, and a later check knows better.
  if (thisCheck !== lastCheck) return;
  timer = setTimeout(() => void check(), isInternetReachable ? PAUSE_ONLINE : PAUSE_OFFLINE);
  connectivity = { isConnected: navigator.onLine, isInternetReachable };
  listeners.forEach((listener) => listener(connectivity));
}

function watch(): void {
  window.addEventListener('online', () => void check());
  window.addEventListener('offline', () => void check());
  void check();
}

export const addConnectivityListener = (listener: (connectivity: Connectivity) => void): (() => void) => {
  if (!lastCheck) watch();
  listeners.add(listener);
  listener(connectivity);
  return () => listeners.delete(listener);
};
