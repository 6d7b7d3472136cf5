import { useEffect, useEffectEvent } from 'react';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';

/** Runs a page's first load, and after a failure again when somebody asks or the app is in front and online. */
export function usePageInit(onInit?: () => unknown) {
  const { activity, error, ask, retry, stop } = useLatestRequest(onInit && 'loading');
  const load = useEffectEvent(async () => void (await onInit?.()));
  const startFirst = useEffectEvent(() => void (onInit && ask('loading', () => load())));
  // Effects run from the inside out: a query of the component around would lose an answer that is asked for before it listens.
  useEffect(() => queueMicrotask(() => startFirst()), []);
  return {
    stage: activity ? 'loading' : error ? 'failed' : 'done',
    retry,
    /** A refresh may bring what the first load could not. */
    settle: stop,
  };
}
