import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { REFRESH_BAR_HEIGHT } from '@/platform/utils/responsive/screenConstants';

const MINIMUM_TIME = 1000;

/** What a scrolling container needs for its refresh bar; nothing while pull-to-refresh is off. */
export function useRefreshBar(isLoading = false, refresh?: () => unknown, isEnabled = true) {
  const offset = useRef(0);
  const [isPulled, setPulled] = useState(false);
  const [isShownAtLeast, setShownAtLeast] = useState(false);

  const [wasLoading, setWasLoading] = useState(isLoading);
  if (wasLoading !== isLoading) {
    setWasLoading(isLoading);
    if (!isLoading) setPulled(false);
  }

  const endMinimumTime = useEffectEvent(() => {
    setShownAtLeast(false);
    // Not every caller tells that it is loading: the next pull must not wait for it.
    if (!isLoading) setPulled(false);
  });
  useEffect(() => {
    if (!isShownAtLeast) return;
    const timer = setTimeout(() => endMinimumTime(), MINIMUM_TIME);
    return () => clearTimeout(timer);
  }, [isShownAtLeast]);

  if (!isEnabled) return undefined;
  return {
    setOffsetY: (y: number) => {
      offset.current = y;
    },
    onResponderRelease: () => {
      if (isPulled || offset.current > -REFRESH_BAR_HEIGHT) return;
      setPulled(true);
      setShownAtLeast(true);
      refresh?.();
    },
    isRefreshing: isShownAtLeast || (isLoading && isPulled),
  };
}
