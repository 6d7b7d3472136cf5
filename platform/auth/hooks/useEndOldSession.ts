import { useApolloClient } from '@apollo/client/react';
import { logoutMutate } from '@/platform/auth/logoutMutate';
import { endSession, finishLogoutProcess } from '@/platform/auth/session';
import { getTokens } from '@/platform/auth/tokenStore';
import { forgetLaunchLink } from '@/platform/device/links';
import { useOfflineContext } from '@/platform/offline/OfflineContext';

const report = (error: unknown) => console.warn('The old session is not ended everywhere', error);

/** Signs out whoever was signed in when somebody confirms their address or sets a new password, and stays on the page. */
export function useEndOldSession(): () => Promise<void> {
  const client = useApolloClient();
  const { offlineManager } = useOfflineContext();
  return async () => {
    // A reload would open the used link again, and sign out whoever has signed in since.
    forgetLaunchLink();
    const tokens = await getTokens();
    if (!tokens?.access_token) return;
    try {
      await logoutMutate(client).catch(report);
      await endSession(client);
      void offlineManager.finalize().catch(report);
    } finally {
      finishLogoutProcess();
    }
  };
}
