import { addConnectivityListener, type Connectivity } from './connectivityReports';

export { addConnectivityListener, type Connectivity };

/** The present state, as soon as it is known */
export const getConnectivity = (): Promise<Connectivity> =>
  new Promise((resolve) => {
    const stopListening = addConnectivityListener((connectivity) => {
      if (connectivity.isInternetReachable === null) return;
      resolve(connectivity);
      // The first report comes before there is anything to stop.
      queueMicrotask(() => stopListening());
    });
  });
