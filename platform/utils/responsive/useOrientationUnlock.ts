import { useEffect, useEffectEvent } from 'react';
import { addOrientationListener, lockToPortrait, type OrientationName, unlockOrientation } from '@/platform/device/orientation';
import { IS_TABLET_SCREEN } from './screenConstants';

// A screen may open above, or in place of, another that turns as well: the last one to go locks again.
let holders = 0;

/** Lets the screen turn while the calling component is mounted; other phone screens stay upright. */
export const useOrientationUnlock = (onChange?: (name: OrientationName) => void, enabled = true): void => {
  const report = useEffectEvent((name: OrientationName) => onChange?.(name));
  useEffect(() => {
    if (!enabled) return;
    holders += 1;
    void unlockOrientation();
    const stopListening = addOrientationListener((name) => report(name));
    return () => {
      stopListening();
      holders -= 1;
      // A film that is closed in full screen leaves the screen locked on its side.
      if (holders === 0) void (IS_TABLET_SCREEN ? unlockOrientation() : lockToPortrait());
    };
  }, [enabled]);
};
