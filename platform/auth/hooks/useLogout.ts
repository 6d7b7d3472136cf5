import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { logoutMutate } from '@/platform/auth/logoutMutate';
import { endSession, finishLogoutProcess, logoutInProgressVar } from '@/platform/auth/session';
import { restoreStoredTokens, withdrawStoredTokens } from '@/platform/auth/tokenStore';
import { alertForUser } from '@/platform/auth/userAlert';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { getLogin, getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { sendBehind, sendWaiting } from '@/platform/tracker/offlineProgress';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { within } from '@/platform/utils/within';

/** Downloads that do not stop must not keep the next user from renewing a session. */
const DOWNLOADS_PATIENCE = 10_000;

/** The next login may come much later, and a shared device keeps nothing until then. */
const RECORDS_PATIENCE = 2_000;

const report = (error: unknown) => console.error('Error while logging out', error);

/**
 * Signs out: the device forgets first, then the backend hears of it. Its refusal brings the session back, which is said, but not on
 * a shared device.
 */
export function useLogout(): () => Promise<void> {
  const client = useApolloClient();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { offlineManager } = useOfflineContext();
  const { lrsTracker } = useTracker();
  const { f } = useTranslations();

  return async () => {
    if (logoutInProgressVar()) return;
    const login = getLogin();
    const tell = alertForUser();
    const isOver = () => login !== getLogin();
    try {
      // First, for whoever signs out may close the app at once, and the next person would find their session.
      await withdrawStoredTokens().catch(report);
      const owner = getOwner();
      const sendLearning = async () => {
        if (!owner || !lrsTracker) return;
        await sendBehind(owner);
        await sendWaiting(owner, lrsTracker);
      };
      await within(RECORDS_PATIENCE, sendLearning()).catch(report);
      // The backend may have ended the session by itself, and the next person may be signing in.
      if (isOver()) return;
      const isDone = await logoutMutate(client).catch((error: unknown) => {
        report(error);
        return true;
      });
      if (isOver()) return;
      if (!isDone) console.error('Logout error', isDone);
      if (!isDone && !sessionStorage.getItem('isPublicDevice')) {
        tell(f('popup.signOut.refused'));
        return await restoreStoredTokens();
      }

      await endSession(client).catch(report);
      setTimeout(() => navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] }));
      await within(DOWNLOADS_PATIENCE, offlineManager.finalize()).catch(report);
    } finally {
      finishLogoutProcess();
    }
  };
}
