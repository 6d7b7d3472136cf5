import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOwner } from '@/platform/storage/owner';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { offlineProgress, type OfflineRecord, sendBehind, sendWaiting } from './offlineProgress';
import { useTracker } from './TrackerContext';
import type { Tracker } from './trackers';

const nothing: OfflineRecord[] = [];

/** Sends what the user learned offline as soon as the record store can be reached, and tells how that goes. It goes on behind whoever leaves. */
export function useSyncOfflineProgress(onSuccess: () => void) {
  const tracker = useTracker();
  const owner = useOwner();
  const { isInternetReachable } = useInternetContext();
  const [outcome, setOutcome] = useState<{ tracker: Tracker; failed: OfflineRecord[] }>();
  const [isStoreAwaited, setStoreAwaited] = useState(false);
  const latestRun = useRef<symbol>(undefined);

  const updateOfflineProgress = async (): Promise<void> => {
    if (!owner) return console.warn('Email is empty');
    const run = (latestRun.current = Symbol('run'));
    await sendBehind(owner);
    if (!tracker.lrsTracker) return;
    const failed = await sendWaiting(owner, tracker.lrsTracker);
    if (latestRun.current !== run) return;
    setOutcome({ tracker, failed });
    if (failed.length === 0) onSuccess();
  };

  const start = useEffectEvent(updateOfflineProgress);
  useEffect(() => {
    void start();
    return () => {
      latestRun.current = undefined;
    };
  }, [owner, tracker]);

  const tryAgain = (): void => {
    setOutcome(undefined);
    // Once there is a record store, its tracker starts the next run.
    setStoreAwaited(!tracker.lrsTracker);
    void updateOfflineProgress();
  };

  /** Drops what waits, unless there is no internet: then it can still be sent another time. */
  const skipSync = async (): Promise<void> => {
    if (!owner) return console.warn('Email is empty');
    if (!isInternetReachable) return;
    latestRun.current = undefined;
    const waiting = await offlineProgress.read(owner);
    await offlineProgress.remove(
      owner,
      waiting.map(({ id }) => id),
    );
  };

  const isDone = tracker.lrsTracker ? outcome?.tracker === tracker : !isStoreAwaited;
  const loading = !owner || !isDone;
  return {
    updateOfflineProgress,
    skipSync,
    tryAgain,
    loading,
    errorItems: outcome?.failed ?? nothing,
    hasErrors: !loading && !tracker.lrsTracker,
  };
}
