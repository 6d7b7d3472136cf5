import { useEffect } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import { addReadyListener } from '@/platform/device/connectivity';
import { getRetryPause } from '@/platform/utils/retryPause';
import type { LRSTracker } from './LRSTracker';
import { noteFailure, refusals, sendWaiting } from './offlineProgress';
import { checkIsVisited } from './visits';

function reportVisit(tracker: LRSTracker): Promise<boolean> {
  const { applicationType, monobrand } = platformConfigStore;
  const brand = applicationType.isMonobrand ? (monobrand?.id ?? '') : undefined;
  return checkIsVisited(tracker.userId, (id) => tracker.trackVisit(brand, [tracker.userTargeting.platform], id));
}

/** Sends the day's visit and what the record store has not taken yet, again and ever more rarely, behind all that people do. */
export function useResending(owner: string | null | undefined, tracker: LRSTracker | undefined): void {
  useEffect(() => {
    if (!owner || !tracker) return;
    let failures = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const send = async () => {
      clearTimeout(timer);
      timer = undefined;
      try {
        const [left] = await Promise.all([sendWaiting(owner, tracker), reportVisit(tracker)]);
        if (left.length === 0) failures = 0;
      } catch (error) {
        console.warn('The record store hears the rest later', error);
        noteFailure(error);
      }
    };
    const stopListening = refusals.add(() => {
      timer ??= setTimeout(() => void send(), getRetryPause(++failures));
    });
    void send();
    // An app may stay open from one day to the next.
    const stopWaiting = addReadyListener(() => void send());
    return () => {
      clearTimeout(timer);
      stopWaiting();
      stopListening();
    };
  }, [owner, tracker]);
}
