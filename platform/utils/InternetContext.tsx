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
 * Whether there has been internet since the caller came on show. What is of no use to a page that opens without stays on one that
 * loses it: whoever reads further down keeps the place.
 */
export function useHasBeenOnline(): boolean {
  const { isInternetReachable } = useInternetContext();
  const [hasBeen, setHasBeen] = useState(false);
  if (isInternetReachable && !hasBeen) setHasBeen(true);
  return hasBeen;
}

/**
 * Runs the callback each time that the app is in front and online again, for what failed or is missing. All that is on show is
 * loaded anew only after an outage: whoever comes back after a few seconds finds the page as it was.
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
