import { addEventListener } from '@react-native-community/netinfo';

/**
 * Tells whether the device is on a network, now and after each change of network. What the system says about the internet behind
 * it is left out: some networks are called fine and lead nowhere, others keep only the system's own check from its answer.
 */
export function addNetworkListener(listener: (isConnected: boolean) => void): void {
  let last: string | undefined;
  addEventListener(({ type, isInternetReachable }) => {
    const network = `${type} ${isInternetReachable}`;
    if (network === last) return;
    last = network;
    listener(type !== 'none');
  });
}
