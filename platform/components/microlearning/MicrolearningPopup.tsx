import { NavigationContainerRefContext, type NavigationProp, useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { sendAnalyticsEvent } from '@/platform/analytics/sender';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { homeRoutes, routes } from '@/platform/constants/routes';
import { type Microlearning, useData } from '@/platform/microlearning/useData';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { shouldnotShowUserSettingPopup } from '@/platform/profile/user';
import { globalModalBoss, GlobalModalBossEventNames } from '@/platform/utils/appEvents';
import { MicrolearningSelector } from './MicrolearningSelector';

/** Offers the short lessons of the day, once the user has said where they work. */
export function MicrolearningPopup() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const container = use(NavigationContainerRefContext);
  const { loadAllMicrolearnings } = useData();
  const { currentUser } = useCurrentUser();
  const [items, setItems] = useState<readonly Microlearning[]>([]);
  const [isClosed, setClosed] = useState(false);
  const isGone = useRef(false);
  const isEnabled = Boolean(platformConfigStore.featureToggle.showMicrolearningPopup) && !isClosed;
  const isUndisturbed = shouldnotShowUserSettingPopup(currentUser);

  const offer = useEffectEvent(([first, ...more]: readonly Microlearning[]) => {
    if (!first || isGone.current) return;
    if (more.length === 0) return navigation.navigate(routes.MICROLEARNING, first);
    // Closed while these were on their way
    if (isClosed) return;
    console.debug('Open microlearning popup');
    void sendAnalyticsEvent('microlearningListPopupOpen');
    setItems([first, ...more]);
  });
  const load = useEffectEvent(() => {
    if (!isEnabled) return;
    void loadAllMicrolearnings().then((found) => {
      const isHome = () => container?.getCurrentRoute()?.name === homeRoutes.HOME;
      if (isHome()) return offer(found);
      // Whoever has gone on to a search or a film meanwhile is asked once they are back.
      const stopWaiting = container?.addListener('state', () => {
        if (!isHome()) return;
        stopWaiting?.();
        offer(found);
      });
    });
  });
  useEffect(() => {
    if (isUndisturbed) load();
  }, [isEnabled, isUndisturbed]);
  useEffect(() => {
    isGone.current = false;
    const stopListening = globalModalBoss.addListener(GlobalModalBossEventNames.CloseUserPopup, () => load());
    return () => {
      isGone.current = true;
      stopListening();
    };
  }, []);

  const choose = (item: Microlearning) => {
    setItems([]);
    navigation.navigate(routes.MICROLEARNING, item);
    console.debug('Open microlearning: ', item.label);
    void sendAnalyticsEvent('microlearningListPopupUsed', { microIDclick: item.id });
  };
  const close = () => {
    setItems([]);
    setClosed(true);
    void sendAnalyticsEvent('microlearningListPopupClose');
    console.debug('Close microlearning popup');
  };
  return <MicrolearningSelector data={items} onSelect={choose} onClose={close} />;
}
