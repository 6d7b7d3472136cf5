import { useEffect, useEffectEvent, useRef } from 'react';
import { useFocusedScreen } from '@/platform/utils/screenFocus';

/** Calls back once, when the component appears. */
export function useAppearance(onAppearance: () => void): void {
  const call = useEffectEvent(onAppearance);
  useEffect(() => call(), []);
}

/** Calls back each time that the screen comes to the front again, not when it first appears. */
export function useReturnToScreen(onReturn: () => void): void {
  const hasAppeared = useRef(false);
  useFocusedScreen(() => {
    if (hasAppeared.current) onReturn();
  });
  useEffect(() => {
    hasAppeared.current = true;
  }, []);
}

/** Calls back when the component appears enabled, and each time that it becomes so. */
export function useEnabled(enabled: boolean, onEnabled: () => void): void {
  const call = useEffectEvent(onEnabled);
  useEffect(() => {
    if (enabled) call();
  }, [enabled]);
}
