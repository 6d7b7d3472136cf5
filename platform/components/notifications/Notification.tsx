import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformConfigStore } from '@/platform/config/store';
import { DASHBOARD_HEIGHT } from '@/platform/constants/limits';
import { notificationEvents, type NotificationToast } from '@/platform/notifications/events';
import { useNotificationNavigation } from '@/platform/notifications/useNotificationNavigation';
import { useKeyboardShown } from '@/platform/utils/useKeyboardShown';
import { NotificationCard } from './NotificationCard';
import { SwipeAway } from './SwipeAway';

const { horizontalSpaceValue } = platformConfigStore.platformConstants['notification-card'];

const LIFETIME = 5000;
const GAP = 8;

type Shown = { arrival: number; toast: NotificationToast };

function useToasts() {
  const [shown, setShown] = useState<Shown[]>([]);
  const close = (uid: NotificationToast['uid']) => setShown((all) => all.filter(({ toast }) => toast.uid !== uid));

  useEffect(() => {
    let arrivals = 0;
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const stopListening = notificationEvents.addListener('show', (toast) => {
      const arrival = arrivals++;
      setShown((all) => [...all, { arrival, toast }]);
      const timer = setTimeout(() => {
        timers.delete(timer);
        setShown((all) => all.filter((other) => other.toast.uid !== toast.uid));
      }, LIFETIME);
      timers.add(timer);
    });
    return () => {
      stopListening();
      timers.forEach(clearTimeout);
    };
  }, []);

  return { shown, close };
}

/** The toasts, the newest nearest to the tab bar. While somebody types they keep clear of the field and the keyboard. */
export function Notification() {
  const { shown, close } = useToasts();
  const follow = useNotificationNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardShown();
  const place = { top: top + GAP, bottom: bottom + DASHBOARD_HEIGHT, justifyContent: isTyping ? 'flex-start' : 'flex-end' } as const;
  return (
    // It stays while it is empty: screen readers announce only what changes in a region that they know.
    <View style={[styles.stack, place]} pointerEvents="box-none" accessibilityLiveRegion="polite" testID="notifications">
      {shown.map(({ arrival, toast }) => (
        <Animated.View key={arrival} entering={FadeIn} exiting={FadeOut} layout={LinearTransition}>
          <SwipeAway onSwipedAway={() => close(toast.uid)}>
            <NotificationCard {...toast} onClose={close} onPress={follow} />
          </SwipeAway>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // As large as the screen at any time: a toast that fades out keeps its place in it.
  stack: { position: 'absolute', start: horizontalSpaceValue, end: horizontalSpaceValue, alignItems: 'flex-end', gap: GAP },
});
