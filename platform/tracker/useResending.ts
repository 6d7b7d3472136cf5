import { useEffect } from 'react';
import type { LRSTracker } from './LRSTracker';
import { refusals, resendRefused } from './offlineProgress';

/** Milliseconds before the second try and, after many, between two */
const FIRST_PAUSE = 3000;
const LONGEST_PAUSE = 120_000;

/** Sends what the record store has refused again, ever more rarely, behind all that people do. */
export function useResending(owner: string | null | undefined, tracker: LRSTracker | undefined): void {
  useEffect(() => {
    if (!owner || !tracker) return;
    let isStale = false;
    let pause = FIRST_PAUSE;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const resendLater = () => {
      timer ??= setTimeout(() => void resend(), pause);
    };
    const resend = async () => {
      const isLeft = await resendRefused(owner, tracker, () => !isStale).catch(() => false);
      timer = undefined;
      if (isStale) return;
      pause = isLeft ? Math.min(2 * pause, LONGEST_PAUSE) : FIRST_PAUSE;
      if (isLeft) resendLater();
    };
    void resend();
    const stopListening = refusals.add(resendLater);
    return () => {
      isStale = true;
      clearTimeout(timer);
      stopListening();
    };
  }, [owner, tracker]);
}
