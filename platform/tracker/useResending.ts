import { useEffect } from 'react';
import type { LRSTracker } from './LRSTracker';
import { resendRefused } from './offlineProgress';

/** Milliseconds between two tries */
const PAUSE = 120_000;

/** Sends what the record store has refused again and again, behind all that people do. */
export function useResending(email: string | null | undefined, tracker: LRSTracker | undefined): void {
  useEffect(() => {
    if (!email || !tracker) return;
    let isStale = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const resend = async () => {
      await resendRefused(email, tracker, () => !isStale).catch((error: unknown) => console.warn('The queue cannot be read', error));
      if (!isStale) timer = setTimeout(() => void resend(), PAUSE);
    };
    void resend();
    return () => {
      isStale = true;
      clearTimeout(timer);
    };
  }, [email, tracker]);
}
