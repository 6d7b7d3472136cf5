import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { refusalListeners } from '@/platform/auth/renewal';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { sessionStorage } from '@/platform/storage/sessionStorage';

/** Leads back to the login once the backend has ended the session: no page would load any more. */
export function useReturnToLogin(): void {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const leave = useEffectEvent(() => navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] }));
  useEffect(() => {
    // It may have ended on the way here.
    if (!sessionStorage.getItem('tokens')?.access_token) leave();
    return refusalListeners.add(() => leave());
  }, []);
}
