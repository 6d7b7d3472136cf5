import { addEventListener, configure, refresh } from '@react-native-community/netinfo';
import { addFrontListener } from './appFront';
import { getSetting } from './settings';

export type Connectivity = {
  isConnected: boolean | null;
  /** Whether the internet answers; null until it has been tried */
  isInternetReachable: boolean | null;
};

const probeAddress = getSetting('REACHABILITY_URL');

configure({
  // The system calls some networks fine that lead nowhere, so the app tries for itself.
  useNativeReachability: false,
  ...(probeAddress && { reachabilityUrl: probeAddress }),
  // Any answer will do, and the probe's host need not know this page.
  reachabilityTest: async () => true,
});

addFrontListener((isInFront) => void (isInFront && refresh()));

/** Tells the present state, then every change. */
export const addConnectivityListener = (listener: (connectivity: Connectivity) => void): (() => void) =>
  addEventListener(({ isConnected, isInternetReachable }) => listener({ isConnected, isInternetReachable: isInternetReachable ?? null }));
