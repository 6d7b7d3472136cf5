import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Whether the calling screen is the one in use, with a call each time that it comes to the front or leaves it */
export function useFocusedScreen(onFocus?: () => void, onBlur?: () => void): { isScreenFocused: boolean } {
  const isScreenFocused = useIsFocused();
  const gain = useEffectEvent(() => onFocus?.());
  const lose = useEffectEvent(() => onBlur?.());
  useEffect(() => {
    if (!isScreenFocused) return;
    gain();
    return () => lose();
  }, [isScreenFocused]);
  return { isScreenFocused };
}

/** Asks again each time that somebody comes back to the calling screen. Where that fails, what is on show stays. */
export function useReloadOnReturn(reload: () => Promise<unknown>): void {
  const wasLeft = useRef(false);
  useFocusedScreen(
    () => {
      if (wasLeft.current) reload().catch((error: unknown) => console.warn('A part of a screen stays as it was', error));
    },
    () => {
      wasLeft.current = true;
    },
  );
}

/** Calls back once the screen has been in front for a while, each time that it comes there. */
export function useTimeoutFocusedScreen(milliseconds: number, callback: () => void): void {
  const isScreenFocused = useIsFocused();
  const ring = useEffectEvent(callback);
  useEffect(() => {
    if (!isScreenFocused) return;
    const timer = setTimeout(() => ring(), milliseconds);
    return () => clearTimeout(timer);
  }, [isScreenFocused, milliseconds]);
}
