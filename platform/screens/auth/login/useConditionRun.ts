import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs the action the first time that the condition holds, and never again while the component lives. */
export function useConditionRun(condition: boolean, action: () => unknown): void {
  const hasRun = useRef(false);
  const run = useEffectEvent(action);
  useEffect(() => {
    if (!condition || hasRun.current) return;
    hasRun.current = true;
    run();
  }, [condition]);
}
