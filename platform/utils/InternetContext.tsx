import { createContext, type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { addConnectivityListener, type Connectivity } from '@/platform/device/connectivity';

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

/** Runs the callback each time the internet comes back. */
export const useInternetReachable = (callback: () => unknown): void => {
  const { isInternetReachable } = useInternetContext();
  const wasLost = useRef(false);
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    if (isInternetReachable === false) wasLost.current = true;
    if (!isInternetReachable || !wasLost.current) return;
    wasLost.current = false;
    onReturn();
  }, [isInternetReachable]);
};
