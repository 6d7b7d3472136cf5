import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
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
/** Whoever has gone on sooner has read nothing. */
const READING_TIME = 2000;
/** So long, no press is meant for a toast that has just come. */
const SURPRISE_TIME = 800;
/** So many of those that waited come at once, as after a long film. The notification centre has the rest. */
const MOST = 4;
const GAP = 8;

type Shown = { arrival: number; toast: NotificationToast; hasWaited: boolean };

function useToasts(isHeld: boolean) {
  const [shown, setShown] = useState<Shown[]>([]);
  const close = (uid: NotificationToast['uid']) => setShown((all) => all.filter(({ toast }) => toast.uid !== uid));
  const add = useEffectEvent((toast: NotificationToast, arrival: number) =>
    setShown((all) => [...all, { arrival, toast, hasWaited: isHeld }].slice(isHeld ? -MOST : 0)),
  );

  useEffect(() => {
    let arrivals = 0;
    return notificationEvents.addListener('show', (toast) => add(toast, arrivals++));
  }, []);

  return { shown: isHeld ? [] : shown, close };
}

/** Is over once it has been on show for a while. What has to make way before anybody could read it comes again. */
function Passing({ hasWaited, onOver, children }: { hasWaited: boolean; onOver: () => void; children: ReactNode }) {
  const [isNew, setNew] = useState(true);
  const end = useEffectEvent(onOver);
  useEffect(() => {
    const since = Date.now();
    const timers = [setTimeout(() => setNew(false), SURPRISE_TIME), setTimeout(() => end(), LIFETIME)];
    return () => {
      timers.forEach((timer) => clearTimeout(timer));
      if (Date.now() - since >= READING_TIME) end();
    };
  }, []);
  // What comes up together with a page lets presses through to it. Elsewhere they could reach a button that nobody sees.
  const whileNew = hasWaited ? 'none' : 'box-only';
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} layout={LinearTransition} pointerEvents={isNew ? whileNew : 'auto'}>
      {children}
    </Animated.View>
  );
}

/**
 * The toasts, the newest nearest to the tab bar. While they are held, new ones wait. While somebody types they keep clear of the field
 * and the keyboard.
 */
export function Notification({ isHeld = false }: { isHeld?: boolean }) {
  const { shown, close } = useToasts(isHeld);
  const follow = useNotificationNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardShown();
  const place = { top: top + GAP, bottom: bottom + DASHBOARD_HEIGHT, justifyContent: isTyping ? 'flex-start' : 'flex-end' } as const;
  return (
    // It stays while it is empty: screen readers announce only what changes in a region that they know.
    <View style={[styles.stack, place]} pointerEvents="box-none" accessibilityLiveRegion="polite" testID="notifications">
      {shown.map(({ arrival, toast, hasWaited }) => (
        <Passing key={arrival} hasWaited={hasWaited} onOver={() => close(toast.uid)}>
          <SwipeAway onSwipedAway={() => close(toast.uid)}>
            <NotificationCard {...toast} onClose={close} onPress={follow} />
          </SwipeAway>
        </Passing>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // As large as the screen at any time: a toast that fades out keeps its place in it.
  stack: { position: 'absolute', start: horizontalSpaceValue, end: horizontalSpaceValue, alignItems: 'flex-end', gap: GAP },
});
