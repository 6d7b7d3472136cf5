import { NavigationContainerRefContext, NavigationContext, useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { routes } from '@/platform/constants/routes';
import { useInternetReachable } from './InternetContext';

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

/**
 * Asks again each time that somebody comes back to the calling screen, once an outage is over, and where `isOld` also as it opens.
 * Where that fails, what is on show stays. What is still loading comes first.
 */
export function useReloadOnReturn(reload: () => Promise<unknown>, isOld = false): void {
  const container = use(NavigationContainerRefContext);
  const isDue = useRef(isOld);
  const isBusy = useRef(false);
  const isOutdated = useRef(false);
  const reloadInFront = async () => {
    if (!isDue.current) return;
    // What is on its way doesn't know what somebody has done meanwhile.
    if (isBusy.current) return void (isOutdated.current = true);
    isBusy.current = true;
    await reload().catch((error: unknown) => console.warn('A part of a screen stays as it was', error));
    isBusy.current = false;
    if (!isOutdated.current) return;
    isOutdated.current = false;
    await reloadInFront();
  };
  const { isScreenFocused } = useFocusedScreen(reloadInFront, () => {
    // A badge opens over the page, which stays as it is.
    isDue.current = container?.getCurrentRoute()?.name !== routes.ACHIEVEMENT_DETAILS;
  });
  useInternetReachable((wasOffline) => {
    isDue.current ||= wasOffline;
    if (wasOffline && isScreenFocused) void reloadInFront();
  });
}

/**
 * Loads anew what is on show once an outage is over, and what lies behind another screen once somebody returns to it. Where that
 * fails, it stays.
 */
export function useReloadAfterOutage(reload: () => unknown, isBusy = false): void {
  const screen = use(NavigationContext);
  const isDue = useRef(false);
  const reloadInFront = async () => {
    if (!isDue.current || screen?.isFocused() === false) return;
    isDue.current = false;
    if (isBusy) return;
    try {
      await reload();
    } catch (error) {
      console.warn('A part of a screen stays as it was', error);
    }
  };
  useInternetReachable((wasOffline) => {
    isDue.current ||= wasOffline;
    return reloadInFront();
  });
  const onReturn = useEffectEvent(reloadInFront);
  useEffect(() => screen?.addListener('focus', () => void onReturn()), [screen]);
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
