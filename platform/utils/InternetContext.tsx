import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { addConnectivityListener, addReadyListener, type Connectivity } from '@/platform/device/connectivity';

const unknown: Connectivity = { isConnected: null, isInternetReachable: null };

const InternetContext = createContext(unknown);

export function InternetContextProvider({ children }: { children: ReactNode }) {
  const [connectivity, setConnectivity] = useState(unknown);
  useEffect(
    () =>
      addConnectivityListener((next) =>
        setConnectivity((last) =>
          last.isInternetReachable === next.isInternetReachable && last.isConnected === next.isConnected ? last : next,
        ),
      ),
    [],
  );
  return <InternetContext value={connectivity}>{children}</InternetContext>;
}

/** `isInternetReachable` is true, false, or null until it is known; anything but true counts as offline. */
export const useInternetContext = (): Connectivity => use(InternetContext);

/**
 * Runs the callback each time that the app is in front and online again, for what failed or is missing. Who loads more than that
 * does it only where `wasOffline` is true: whoever comes back after a few seconds finds the page as it was.
 */
export const useInternetReachable = (callback: (wasOffline: boolean) => unknown): void => {
  // The callback runs once the component knows of the internet too.
  const [moment, setMoment] = useState<{ wasOffline: boolean }>();
  const onReturn = useEffectEvent(callback);
  useEffect(() => addReadyListener((wasOffline) => setMoment({ wasOffline })), []);
  useEffect(() => {
    if (moment) onReturn(moment.wasOffline);
  }, [moment]);
};
