import type { ApolloClient } from '@apollo/client';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import { addFrontListener } from '@/platform/device/appFront';
import { getDeviceSettings } from '@/platform/storage/secureStorage';
import { useOwner } from '@/platform/storage/owner';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useInternetContext, useInternetReachable } from '@/platform/utils/InternetContext';
import { createOfflineStub } from './createOfflineStub';
import { stopDownloading } from './downloads/fileDownload';
import { removeWrongEntities, syncEntitiesWithLocalFiles, syncFastAccess } from './downloads/maintenance';
import { removeUnusedFiles } from './downloads/offlineFolder';
import { offlineListener } from './listeners';
import { setOfflineActive, useIsOfflineActive } from './offlineActive';
import { OfflineContext } from './OfflineContext';
import { OfflineManager } from './OfflineManager';
import { checkContentVersions, continueInterruptedEntities, errorAllProgressEntities } from './sync/allEntities';
import { syncOfflineData } from './sync/syncOfflineData';
import { syncOfflineDataWithBookmarks } from './sync/syncWithBookmarks';

/** Milliseconds that the first screens have the processor for themselves */
const HEAD_START = 3000;
/** Milliseconds that a new connection has for more urgent things */
const SYNC_DELAY = 5000;
/** Milliseconds after which a return counts like a new start */
const LONG_ABSENCE = 60 * 60 * 1000;
/** How often the bookmarks are asked for then, where a bad network loses them */
const TRIES = 3;

const report = (error: unknown) => console.warn('The offline copies are not in order', error);

/** One step's failure keeps nothing else from being put in order. */
async function inOrder(steps: readonly (() => Promise<void>)[]): Promise<void> {
  for (const step of steps) await step().catch(report);
}

const readOfflineActive = async () => setOfflineActive((await getDeviceSettings()).isOfflineActive ?? false);

/** Keeps copies of what the signed-in user bookmarks, unless the device is shared. */
export function OfflineContextProvider({ client, children }: { client: ApolloClient; children: ReactNode }) {
  const { isOfflineModeEnabled } = platformConfigStore.featureToggle;
  const { isPublicDevice, tokens } = useSessionContext().sessionState;
  const owner = useOwner();
  const { isInternetReachable } = useInternetContext();
  const isKept = Boolean(isOfflineModeEnabled && owner && !isPublicDevice);
  // A new manager means new work, so it must not come with a new render.
  const offlineManager = useMemo(() => (isKept ? new OfflineManager(client) : createOfflineStub()), [client, isKept]);

  useEffect(() => {
    if (!isOfflineModeEnabled) return;
    void inOrder([syncFastAccess, readOfflineActive]);
    const timer = setTimeout(() => void inOrder([removeWrongEntities, removeUnusedFiles]), HEAD_START);
    return () => clearTimeout(timer);
  }, [isOfflineModeEnabled]);

  useEffect(() => {
    if (!isKept) return;
    const timer = setTimeout(() => void inOrder([checkContentVersions, syncEntitiesWithLocalFiles]), HEAD_START);
    return () => {
      clearTimeout(timer);
      stopDownloading();
    };
  }, [isKept, owner]);

  const comparisonsDue = useRef(0);
  // A phone that is nearly full throws away what it can, also behind an app that runs, and soon again what was fetched anew.
  useEffect(() => {
    if (!isOfflineModeEnabled) return;
    let leftAt = Infinity;
    return addFrontListener((isInFront) => {
      if (!isInFront) return void (leftAt = Date.now());
      const isLong = Date.now() - leftAt > LONG_ABSENCE;
      if (isLong) comparisonsDue.current = TRIES;
      syncEntitiesWithLocalFiles(isLong).catch(report);
    });
  }, [isOfflineModeEnabled]);

  /** Somebody may have set others on another device meanwhile. */
  const compareBookmarks = async () => {
    if (comparisonsDue.current === 0) return;
    comparisonsDue.current -= 1;
    await syncOfflineDataWithBookmarks(client);
    comparisonsDue.current = 0;
    syncOfflineData(client);
  };

  const isSignedIn = Boolean(tokens?.access_token);
  useEffect(() => {
    // Until it is known, downloads go on: another tab may be at work on them.
    if (!isKept || isInternetReachable === null) return;
    if (!isInternetReachable) {
      stopDownloading();
      errorAllProgressEntities().catch(report);
      return;
    }
    if (!isSignedIn) return;
    const sync = () => void offlineManager.syncWithBookmarks();
    const timer = setTimeout(sync, SYNC_DELAY);
    const stopListening = offlineListener.addListener({ onOfflineTurnOn: () => setTimeout(sync) });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [offlineManager, isKept, owner, isInternetReachable, isSignedIn]);

  const isOfflineActive = useIsOfflineActive();
  useEffect(() => {
    if (isKept && isSignedIn && isInternetReachable && isOfflineActive) continueInterruptedEntities().catch(report);
  }, [isKept, owner, isSignedIn, isInternetReachable, isOfflineActive]);
  // What the system broke off behind the app's back goes on, too.
  useInternetReachable((wasOffline) => {
    if (wasOffline || !isKept || !isSignedIn || !isOfflineActive) return;
    void inOrder([continueInterruptedEntities, async () => syncOfflineData(client), compareBookmarks]);
  });

  return <OfflineContext value={{ offlineManager }}>{children}</OfflineContext>;
}
