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
/** So long after a module, toasts count as coming with the page behind it: its own badge may take a while. */
const AFTERMATH = 3000;
/** So long, presses go through them: they were meant for the page. */
const SURPRISE_TIME = 1000;
/** So many of those that waited come at once, as after a long film. The notification centre has the rest. */
const MOST = 4;
const GAP = 8;

type Shown = { arrival: number; toast: NotificationToast };

function useToasts(isHeld: boolean) {
  const [shown, setShown] = useState<Shown[]>([]);
  const close = (uid: NotificationToast['uid']) => setShown((all) => all.filter(({ toast }) => toast.uid !== uid));
  const add = useEffectEvent((next: Shown) => setShown((all) => [...all, next].slice(isHeld ? -MOST : 0)));

  useEffect(() => {
    let arrivals = 0;
    return notificationEvents.addListener('show', (toast) => add({ arrival: arrivals++, toast }));
  }, []);

  return { shown: isHeld ? [] : shown, close };
}

/** Whether something is so, or was a moment ago */
function useLately(isSo: boolean): boolean {
  const [wasSo, setWasSo] = useState(isSo);
  useEffect(() => {
    const timer = setTimeout(() => setWasSo(isSo), isSo ? 0 : AFTERMATH);
    return () => clearTimeout(timer);
  }, [isSo]);
  return isSo || wasSo;
}

/** Toasts that had to make way before anybody could read them */
const missed = new WeakSet<NotificationToast>();

type PassingProps = { toast: NotificationToast; isWithPage: boolean; onOver: () => void; children: ReactNode };

/** Is over once it has been on show for a while. What has to make way before anybody could read it comes again, but only once. */
function Passing({ toast, isWithPage, onOver, children }: PassingProps) {
  const [isSurprise, setSurprise] = useState(isWithPage);
  const end = useEffectEvent(onOver);
  useEffect(() => {
    const since = Date.now();
    const timers = [setTimeout(() => setSurprise(false), SURPRISE_TIME), setTimeout(() => end(), LIFETIME)];
    return () => {
      timers.forEach((timer) => clearTimeout(timer));
      if (Date.now() - since >= READING_TIME || missed.has(toast)) end();
      missed.add(toast);
    };
  }, [toast]);
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} layout={LinearTransition} pointerEvents={isSurprise ? 'none' : 'auto'}>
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
  const isWithPage = useLately(isHeld);
  const follow = useNotificationNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardShown();
  const place = { top: top + GAP, bottom: bottom + DASHBOARD_HEIGHT, justifyContent: isTyping ? 'flex-start' : 'flex-end' } as const;
  return (
    // It stays while it is empty: screen readers announce only what changes in a region that they know.
    <View style={[styles.stack, place]} pointerEvents="box-none" accessibilityLiveRegion="polite" testID="notifications">
      {shown.map(({ arrival, toast }) => (
        <Passing key={arrival} toast={toast} isWithPage={isWithPage && !toast.isAnswer} onOver={() => close(toast.uid)}>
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
