import type { Connectivity } from '@/platform/device/connectivity';

// Stands in for the device's own: jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'))

const listeners = new Set<(connectivity: Connectivity) => void>();
let connectivity: Connectivity = { isConnected: true, isInternetReachable: true };

export const getConnectivity = async () => connectivity;

export function addConnectivityListener(listener: (connectivity: Connectivity) => void) {
  listeners.add(listener);
  listener(connectivity);
  return () => listeners.delete(listener);
}

/** The internet is there until a test takes it away. Null stands for not knowing. */
export function setOnline(isInternetReachable: boolean | null) {
  connectivity = { isConnected: isInternetReachable, isInternetReachable };
  listeners.forEach((listener) => listener(connectivity));
}
