import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/**
 * Tells when the app leaves the front, and when it is there again. In between its timers rest, and the system may keep the
 * network from it without a word.
 */
export function addFrontListener(listener: (isInFront: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}

/** Runs the callback each time the app is in front again: whatever hangs on time or on the network has to look anew. */
export function useReturnToFront(callback: () => unknown): void {
  const lookAnew = useEffectEvent(callback);
  useEffect(() => addFrontListener((isInFront) => void (isInFront && lookAnew())), []);
}

// Whoever leaves while the scripts still load is gone before anybody can listen.
let isInFront = AppState.currentState !== 'background';
let returnedAt = 0;
addFrontListener((now) => {
  isInFront = now;
  if (now) returnedAt = Date.now();
});

export const useIsInFront = (): boolean => useSyncExternalStore(addFrontListener, () => isInFront);

export const wasAwaySince = (time: number): boolean => !isInFront || returnedAt >= time;

export const untilInFront = (): Promise<void> =>
  new Promise((resolve) => {
    if (isInFront) return resolve();
    const stopListening = addFrontListener((now) => {
      if (!now) return;
      stopListening();
      resolve();
    });
  });
