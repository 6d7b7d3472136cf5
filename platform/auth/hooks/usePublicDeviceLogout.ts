import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { restartApp } from '@/platform/device/restart';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { inactivityListeners } from '@/platform/utils/appEvents';

/** On a shared device, the app starts afresh when its user has walked away. */
export function usePublicDeviceLogout(): void {
  const client = useApolloClient();
  useEffect(() => {
    if (!sessionStorage.getItem('isPublicDevice')) return;
    const leave = async () => {
      client.stop();
      // The restarted app would find again what is not yet removed from the device.
      await client.clearStore().catch((error: unknown) => console.error('The cache is not cleared', error));
      await restartApp();
    };
    return inactivityListeners.add(() => void leave());
  }, [client]);
}
