import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { updateDeeplinkHandled } from './initialLink';
import { reportLink, useDeepLinking } from './useDeepLinking';

/** Follows the link that launched the app, once, and every link that arrives after it. */
export function useDashboardDeepLinking(): void {
  const { deeplink } = useRoute<RouteProp<AllRoutes, 'Dashboard'>>().params ?? {};
  const handle = useDeepLinking();

  const follow = useEffectEvent((link: string) => {
    // A later login in the same process must not open it again.
    updateDeeplinkHandled(true);
    handle(link).catch(reportLink);
  });
  useEffect(() => (deeplink ? afterInteractions(() => follow(deeplink)) : undefined), [deeplink]);
}
