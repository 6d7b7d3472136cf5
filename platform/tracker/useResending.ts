import { useEffect } from 'react';
import { getRetryPause } from '@/platform/utils/retryPause';
import type { LRSTracker } from './LRSTracker';
import { refusals, sendWaiting } from './offlineProgress';

/** Sends what the record store has not taken yet, again and ever more rarely, behind all that people do. */
export function useResending(owner: string | null | undefined, tracker: LRSTracker | undefined): void {
  useEffect(() => {
    if (!owner || !tracker) return;
    let failures = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const send = async () => {
      timer = undefined;
      const left = await sendWaiting(owner, tracker).catch(() => undefined);
      if (left?.length === 0) failures = 0;
    };
    const stopListening = refusals.add(() => {
      timer ??= setTimeout(() => void send(), getRetryPause(++failures));
    });
    void send();
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [owner, tracker]);
}
