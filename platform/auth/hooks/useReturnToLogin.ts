import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { refusalListeners } from '../renewal';

/** Leads back to the login once the backend has ended the session: no page would load any more. */
export function useReturnToLogin(): void {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const leave = useEffectEvent(() => navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] }));
  useEffect(() => refusalListeners.add(() => leave()), []);
}
