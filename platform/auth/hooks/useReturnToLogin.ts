import { type NavigationProp, type NavigationState, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { interruptionVar } from '@/platform/auth/interruption';
import { refusalListeners } from '@/platform/auth/renewal';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';

/** Leads back to the login once the backend has ended the session: no page would load any more. */
export function useReturnToLogin(): void {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const leave = useEffectEvent((owner?: string) => {
    interruptionVar({ owner, pages: navigation.getState() as NavigationState });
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
