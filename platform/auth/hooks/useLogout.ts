import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { crashlyitscApi } from '@/platform/analytics/crashReports';
import { clearAnalyticsProperties } from '@/platform/analytics/sender';
import { logoutMutate } from '@/platform/auth/logoutMutate';
import { endSession, finishLogoutProcess, getSessionNumber, logoutInProgressVar } from '@/platform/auth/session';
import { restoreStoredTokens, withdrawStoredTokens } from '@/platform/auth/tokenStore';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { getOwner } from '@/platform/storage/owner';
import { resendRefused } from '@/platform/tracker/offlineProgress';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { within } from '@/platform/utils/within';

/** Downloads that do not stop must not keep the next user from renewing a session. */
const DOWNLOADS_PATIENCE = 10_000;

/** The next login may come much later, and a shared device keeps nothing until then. */
const RECORDS_PATIENCE = 2_000;

const report = (error: unknown) => console.error('Error while logging out', error);

/** Signs out: the device forgets first, then the backend hears of it. Only its refusal brings the session back. */
export function useLogout(): () => Promise<void> {
  const client = useApolloClient();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { offlineManager } = useOfflineContext();
  const { lrsTracker } = useTracker();

  return async () => {
    if (logoutInProgressVar()) return;
    const session = getSessionNumber();
    const isOver = () => session !== getSessionNumber();
    try {
      // First, for whoever signs out may close the app at once, and the next person would find their session.
      await withdrawStoredTokens().catch(report);
      const owner = getOwner();
      if (lrsTracker && owner)
        await within(
          RECORDS_PATIENCE,
          resendRefused(owner, lrsTracker, () => !isOver()),
        ).catch(report);
      // The backend may have ended the session by itself, and the next person may be signing in.
      if (isOver()) return;
      const isDone = await logoutMutate(client).catch((error: unknown) => {
        report(error);
        return true;
      });
      if (isOver()) return;
      if (!isDone) {
        console.error('Logout error', isDone);
        return await restoreStoredTokens();
      }

      await endSession(client).catch(report);
      await clearAnalyticsProperties().catch(report);
      crashlyitscApi.onLogOut();
      setTimeout(() => navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] }));
      await within(DOWNLOADS_PATIENCE, offlineManager.finalize()).catch(report);
    } finally {
      finishLogoutProcess();
    }
  };
}
