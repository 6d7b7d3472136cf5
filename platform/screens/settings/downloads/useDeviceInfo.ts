/*
 * Reads the disk space on mount and again after downloads change or are removed. A failed reading
 * keeps the last values and still ends the loading.
 */
import { debounce } from 'es-toolkit/function';
import { useEffect, useState } from 'react';
import { getDiskSpace } from '@/platform/device/diskSpace';
import { downloadsListener } from '@/platform/offline/listeners';

const SETTLING = 2000;

/** How much of the device's storage is free: shares in whole percent, `freeSpace` in bytes */
export function useDeviceInfo() {
  const [deviceInfo, setDeviceInfo] = useState({ free: 0, freeSpace: 0, used: 0 });
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    const read = async () => {
      try {
        const { free: freeSpace, total } = await getDiskSpace();
        const free = total ? Math.round((freeSpace / total) * 100) : 0;
        // With 30 of 120 bytes free, the shares are 25 and 75. Taking used from the rounded free
        // share makes them add up to 100.
        setDeviceInfo({ free, freeSpace, used: 100 - free });
      } catch (error) {
        console.warn('The free storage is unknown', error);
      }
    };
    void read().finally(() => setLoading(false));
    // Each event restarts the wait, so a burst of them leads to one reading.
    const readLater = debounce(() => void read(), SETTLING);
    const removeListener = downloadsListener.addListener({ onChanges: readLater, onRemoved: readLater });
    return () => {
      removeListener();
      readLater.cancel();
    };
  }, []);
  return { deviceInfo, loading };
}
