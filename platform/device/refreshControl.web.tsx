import { useRef, useState, type TouchEvent } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

/** A pull this long refreshes. */
const PULL = 80;

const isZoomed = () => (window.visualViewport?.scale ?? 1) > 1.01;

/** The browser's library draws the phone's control but does not hear the pull. The scroll view is the child. */
export function RefreshControl({ refreshing, onRefresh, enabled = true, style, children, testID }: RefreshControlProps) {
  const start = useRef<{ x: number; y: number }>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = ({ currentTarget, target, touches }: TouchEvent) => {
    const list = currentTarget.firstElementChild as HTMLElement;
    const { clientX: x, clientY: y } = touches[0]!;
    // Two fingers zoom, and one moves about in what is zoomed. The touches of dialogs come here, too.
    const isFree = touches.length === 1 && !isZoomed() && currentTarget.contains(target as Node);
    start.current = isFree && enabled && !refreshing && list.scrollTop <= 0 ? { x, y } : undefined;
  };
  const measure = ({ changedTouches }: TouchEvent) => {
    if (!start.current) return 0;
    const { clientX: x, clientY: y } = changedTouches[0]!;
    const down = y - start.current.y;
    // A thumb that swipes a row draws an arc.
    return down > Math.abs(x - start.current.x) ? Math.min(PULL, down) : 0;
  };
  const drop = () => {
    start.current = undefined;
    setPulled(0);
  };
  const end = (touch: TouchEvent) => {
    // After a quick pull, the last move may not be drawn yet.
    if (measure(touch) >= PULL) void onRefresh?.();
    drop();
  };
  const gestures: object = {
    onTouchStart: begin,
    onTouchMove: (touch: TouchEvent) => setPulled(measure(touch)),
    onTouchEnd: end,
    onTouchCancel: drop,
  };
  const isShown = refreshing || pulled > 0;
  const top = refreshing ? PULL / 2 : pulled / 2;
  return (
    // The padding is the scroll view's, which has the same style.
    <View style={[style, styles.frame]} testID={testID} {...gestures}>
      {children}
      {isShown && (
        <View style={[styles.indicator, { top, opacity: refreshing ? 1 : pulled / PULL }]}>
          <ActivityIndicator size="small" color="#000000" animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingTop: 0 },
  indicator: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 8px #00000033',
    pointerEvents: 'none',
  },
});
