import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInternetReachable } from '@/platform/utils/InternetContext';

type Stage = 'loading' | 'done' | 'failed';

/** Runs a page's first load: one run at a time, and after a failure only when somebody asks or the internet comes back. */
export function usePageInit(onInit?: () => unknown) {
  const [stage, setStage] = useState<Stage>(onInit ? 'loading' : 'done');
  const isRunning = useRef(false);

  const run = async () => void (await onInit?.());
  const start = () => {
    if (isRunning.current) return;
    isRunning.current = true;
    run()
      .then(() => setStage('done'))
      .catch((error: unknown) => {
        console.warn('A page failed to load', error);
        setStage('failed');
      })
      .finally(() => {
        isRunning.current = false;
      });
  };

  const startFirst = useEffectEvent(start);
  // Effects run from the inside out: a query of the component around would lose an answer that is asked for before it listens.
  useEffect(() => queueMicrotask(() => startFirst()), []);
  const retry = () => {
    setStage('loading');
    start();
  };
  useInternetReachable(() => {
    if (stage === 'failed') retry();
  });

  /** A refresh may bring what the first load could not. */
  const settle = () => setStage('done');

  return { stage, retry, settle };
}
