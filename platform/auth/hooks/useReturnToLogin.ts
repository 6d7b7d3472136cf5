import { type NavigationProp, NavigationContainerRefContext, useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { interruptionVar } from '@/platform/auth/interruption';
import { refusalListeners } from '@/platform/auth/renewal';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';

/** Leads back to the login once the backend has ended the session: no page would load any more. */
export function useReturnToLogin(): void {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const container = use(NavigationContainerRefContext);
  const leave = useEffectEvent((owner?: string) => {
    // The navigator's own state leaves out what a tab was opened with.
    interruptionVar({ owner, pages: container?.getRootState() });
    navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] });
  });
  useEffect(() => {
    // Afterwards nobody knows any more who it was.
    const owner = getOwner();
    // It may have ended on the way here.
    if (!sessionStorage.getItem('tokens')?.access_token) leave();
    return refusalListeners.add(() => leave(owner));
  }, []);
}
