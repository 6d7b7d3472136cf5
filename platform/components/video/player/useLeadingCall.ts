import { useRef } from 'react';

/** Lets the first of a burst of calls through: one that comes less than `milliseconds` after the one before is dropped. */
export function useLeadingCall<Args extends unknown[]>(call: (...args: Args) => void, milliseconds: number): (...args: Args) => void {
  const latest = useRef(-Infinity);
  return (...args) => {
    const now = performance.now();
    const isFirst = now - latest.current >= milliseconds;
    latest.current = now;
    if (isFirst) call(...args);
  };
}
