import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { updateDeeplinkHandled } from './initialLink';
import { reportLink, useDeepLinking } from './useDeepLinking';

/** Follows the link that launched the app, once, and every link that arrives after it. Says whether the first one has led on. */
export function useDashboardDeepLinking(): boolean {
  const { deeplink } = useRoute<RouteProp<AllRoutes, 'Dashboard'>>().params ?? {};
  const handle = useDeepLinking();
  const [followed, setFollowed] = useState<string>();

  const follow = useEffectEvent((link: string) => {
    // A later login in the same process must not open it again.
    updateDeeplinkHandled(true);
    void handle(link)
      .catch(reportLink)
      .then(() => setFollowed(link));
  });
  useEffect(() => (deeplink ? afterInteractions(() => follow(deeplink)) : undefined), [deeplink]);

  return !deeplink || followed === deeplink;
}
