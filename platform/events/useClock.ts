import { useEffect, useState } from 'react';

/** The longest wait that timers can count */
const LONGEST_WAIT = 2 ** 31 - 1;

/** The time now, as of the last of these moments that has passed. One timer runs, and only while a moment lies ahead. */
export function useClock(moments: readonly number[]): number {
  const [now, setNow] = useState(() => Date.now());
  const next = Math.min(...moments.filter((moment) => moment >= now));

  useEffect(() => {
    if (next === Infinity) return;
    const wait = Math.max(next - Date.now() + 1, 0);
    const timer = setTimeout(() => setNow(Date.now()), Math.min(wait, LONGEST_WAIT));
    return () => clearTimeout(timer);
  }, [next, now]);

  return now;
}
