import { useEffect, useEffectEvent, useState } from 'react';
import { LessonStatus } from '@/platform/api/generated/schema';
import { useMicrolearningProgressLazyQuery } from '@/platform/api/operations';

/** Milliseconds until the outcome is asked for again: the backend needs a moment to count what the last module recorded. */
const COUNTING = [3000, 10_000];

/** How a short lesson went, asked anew each time that somebody arrives at its end. Nobody is told too early that it isn't completed. */
export function useLastSlideData(uuid: string, isActive: boolean) {
  const [load, { data, loading }] = useMicrolearningProgressLazyQuery({ fetchPolicy: 'no-cache' });
  const [isCounted, setCounted] = useState(false);
  const outcome = data?.microlearningProgress;
  const isCompleted = outcome?.status === LessonStatus.Completed;

  const ask = () => load({ variables: { uuid } }).catch((error: unknown) => console.warn('The outcome is not known yet', error));
  const askOnce = useEffectEvent(ask);
  const askAgain = useEffectEvent(async () => {
    if (!isCompleted) await ask();
    setCounted(true);
  });
  useEffect(() => {
    if (!isActive) return;
    void askOnce();
    const timers = COUNTING.map((pause) => setTimeout(() => void askAgain(), pause));
    return () => {
      timers.forEach(clearTimeout);
      setCounted(false);
    };
  }, [isActive]);

  const loadLastSlide = async () => {
    setCounted(false);
    await ask();
    setCounted(true);
  };
  return { loadLastSlide, loading: loading || !(isCompleted || isCounted), outcome };
}
