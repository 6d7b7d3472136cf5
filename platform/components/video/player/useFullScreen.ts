import { useEffect, useEffectEvent, useState } from 'react';
import { addFullScreenEndListener, setFullScreen } from '@/platform/device/fullScreen';
import { lockToLandscape, lockToPortrait } from '@/platform/device/orientation';
import { useOrientationUnlock } from '@/platform/utils/responsive/useOrientationUnlock';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';

/** Full screen by the switch, or by turning the device where that is allowed */
export function useFullScreen(unlockOrientations?: boolean) {
  const [fullscreen, change] = useState(false);

  async function turnTo(isOn: boolean): Promise<void> {
    change(isOn);
    // Browsers turn the screen only once it is full.
    if (isOn) await setFullScreen(true);
    await (isOn ? lockToLandscape() : lockToPortrait());
    if (!isOn) await setFullScreen(false);
  }

  useOrientationUnlock((name) => {
    const isOn = name.startsWith('LANDSCAPE');
    change(isOn);
    void setFullScreen(isOn);
  }, Boolean(unlockOrientations));

  const end = useEffectEvent(() => {
    if (fullscreen) void turnTo(false);
  });
  useEffect(() => {
    const stopListening = addFullScreenEndListener(() => end());
    return () => {
      stopListening();
      void setFullScreen(false);
    };
  }, []);

  return { fullscreen, toggleFullscreen: useThrottledCall(() => void turnTo(!fullscreen), { wait: 1000, untilQuiet: true }) };
}
