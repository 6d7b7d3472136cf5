import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { logoutMutate } from '@/platform/auth/logoutMutate';
import { getServingTokens } from '@/platform/auth/renewal';
import { forgetReportedUser } from '@/platform/auth/session';
import { startAfresh } from '@/platform/auth/startAfresh';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { inactivityListeners } from '@/platform/utils/appEvents';
import { within } from '@/platform/utils/within';

/** A slow line may have to renew the token first, but the next person may have the device in their hands already. */
const PATIENCE = 5_000;

/** On a shared device, the app starts afresh when its user has walked away. Says whether it is about to: their pages must not show then. */
export function usePublicDeviceLogout(): boolean {
  const client = useApolloClient();
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    const signOut = async () => {
      // A session that is being ended renews no token.
      if (await getServingTokens(client, false)) await logoutMutate(client);
    };
    const leave = async () => {
      if (!sessionStorage.getItem('isPublicDevice')) return;
      setLeaving(true);
      await within(PATIENCE, signOut()).catch((error: unknown) => console.warn('The backend keeps the session', error));
      client.stop();
      await client.clearStore().catch((error: unknown) => console.error('The cache is not cleared', error));
      await forgetReportedUser();
      await startAfresh();
    };
    return inactivityListeners.add(() => void leave());
  }, [client]);
  return isLeaving;
}
