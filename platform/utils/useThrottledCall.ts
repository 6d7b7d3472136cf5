import { useLayoutEffect, useRef } from 'react';

const WINDOW = 2000;

/** Guards against double taps: drops every call within two seconds of the last one that ran. */
export function useThrottledCall<Args extends unknown[]>(call: (...args: Args) => unknown): (...args: Args) => void {
  const latest = useRef(call);
  useLayoutEffect(() => {
    latest.current = call;
  });
  const lastRun = useRef(-Infinity);

  return (...args) => {
    const now = performance.now();
    if (now - lastRun.current < WINDOW) return;
    lastRun.current = now;
    latest.current(...args);
  };
}
