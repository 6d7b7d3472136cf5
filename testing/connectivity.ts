import type { Connectivity } from '@/platform/device/connectivity';

// Stands in for the device's own: jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'))

const listeners = new Set<(connectivity: Connectivity) => void>();
const readyListeners = new Set<(wasOffline: boolean) => void>();
let connectivity: Connectivity = { isConnected: true, isInternetReachable: true };

export const reportSilence = () => undefined;
export const getConnectivity = async () => connectivity;
export const answers = async () => connectivity.isInternetReachable !== false;
export const probe = answers;

export function addConnectivityListener(listener: (connectivity: Connectivity) => void) {
  listeners.add(listener);
  listener(connectivity);
  return () => listeners.delete(listener);
}

export function addReadyListener(listener: (wasOffline: boolean) => void) {
  readyListeners.add(listener);
  return () => readyListeners.delete(listener);
}

/** The internet is there until a test takes it away. Null stands for not knowing. */
export function setOnline(isInternetReachable: boolean | null) {
  const wasOffline = connectivity.isInternetReachable === false;
  connectivity = { isConnected: isInternetReachable, isInternetReachable };
  listeners.forEach((listener) => listener(connectivity));
  if (wasOffline && isInternetReachable) readyListeners.forEach((listener) => listener(true));
}

/** Somebody comes back to the app, and the internet is there. */
export const comeBack = () => readyListeners.forEach((listener) => listener(false));
