import { useRef } from 'react';
import { useReturnToFront } from '@/platform/device/appFront';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useFocusedScreen, useReloadAfterOutage, useTimeoutFocusedScreen } from '@/platform/utils/screenFocus';

const FIRST_TIMER = 3000;
const SECOND_TIMER = 10_000;

/**
 * Asks for the lesson whenever the user comes back to it, maybe from another device, and twice again: the backend needs a moment to
 * count what a module recorded.
 */
export function useRefetchOnReturn(isLoaded: boolean, refetch: () => Promise<unknown>): void {
  const { isInternetReachable } = useInternetContext();
  const hasReturned = useRef(false);
  const ask = () => {
    if (!hasReturned.current || !isInternetReachable) return;
    refetch().catch((error: unknown) => console.warn('The lesson stays as it was', error));
  };
  const comeBack = () => {
    hasReturned.current = isLoaded;
    ask();
  };
  const { isScreenFocused } = useFocusedScreen(comeBack, () => {
    hasReturned.current = false;
  });
  useReturnToFront(() => isScreenFocused && comeBack());
  useReloadAfterOutage(ask);
  useTimeoutFocusedScreen(FIRST_TIMER, ask);
  useTimeoutFocusedScreen(SECOND_TIMER, ask);
}
