import { debounce, throttle } from 'es-toolkit/function';
import { useState } from 'react';

type Options = { wait?: number; untilQuiet?: boolean };

/**
 * Guards against double taps: the first call runs at once, and those within `wait` milliseconds after it are dropped.
 * With `untilQuiet`, each dropped call starts the wait anew.
 */
export function useThrottledCall<Args extends unknown[]>(
  call: (...args: Args) => unknown,
  { wait = 2000, untilQuiet = false }: Options = {},
): (...args: Args) => void {
  const [run] = useState(() => (untilQuiet ? debounce : throttle)((latestCall: () => void) => latestCall(), wait, { edges: ['leading'] }));
  return (...args) => run(() => void call(...args));
}
