import { useRef } from 'react';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useFocusedScreen, useReloadAfterOutage, useTimeoutFocusedScreen } from '@/platform/utils/screenFocus';

const FIRST_TIMER = 3000;
const SECOND_TIMER = 10_000;

/** Asks for the lesson whenever the user comes back to it, and twice again: the backend needs a moment to count what a module recorded. */
export function useRefetchOnReturn(isLoaded: boolean, refetch: () => Promise<unknown>): void {
  const { isInternetReachable } = useInternetContext();
  const hasReturned = useRef(false);
  const ask = () => {
    if (!hasReturned.current || !isInternetReachable) return;
    refetch().catch((error: unknown) => console.warn('The lesson stays as it was', error));
  };
  useFocusedScreen(
    () => {
      hasReturned.current = isLoaded;
      ask();
    },
    () => {
      hasReturned.current = false;
    },
  );
  useReloadAfterOutage(ask);
  useTimeoutFocusedScreen(FIRST_TIMER, ask);
  useTimeoutFocusedScreen(SECOND_TIMER, ask);
}
