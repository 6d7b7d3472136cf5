import { useRef } from 'react';

/** Runs one call at a time: presses that come before it has ended are dropped, or a double tap would send a form twice. */
export function useSingleCall(call: () => Promise<unknown>): () => Promise<void> {
  const isRunning = useRef(false);
  return async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    await call().finally(() => (isRunning.current = false));
  };
}
