/*
 * Runs the latest render's action at a steady interval while enabled; a new action doesn't restart
 * the wait.
 */
import { useEffect, useEffectEvent } from 'react';

export const useInterval = (action: () => void, milliseconds: number, enabled = true): void => {
  const tick = useEffectEvent(action);
  useEffect(() => {
    if (!enabled) return;
    const timer = setInterval(() => tick(), milliseconds);
    return () => clearInterval(timer);
  }, [enabled, milliseconds]);
};
