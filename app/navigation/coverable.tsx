import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, Platform, StyleSheet, View } from 'react-native';

/** Screens come and go at once: so long, the second half of a double tap would press what the first one brought up. */
const DOUBLE_TAP_TIME = 400;

/** So long after its last move, a list is told where it stands. */
const SCROLL_END_TIME = 150;

/** Who has a mouse may double click what opens a screen. A finger scrolls the new one at once, and must not be held up. */
const hasMouse = () => matchMedia('(pointer: fine)').matches;

type Props = { route: RouteProp<ParamListBase>; children: ReactElement };

/** Browsers keep covered screens in the page: neither the keyboard nor a screen reader may wander into them. */
function Coverable({ route, children }: Props) {
  const screen = useRef<HostInstance>(null);
  const isCovered = useNavigationState(({ routes, index }) => routes[index]?.key !== route.key);
  const [isReady, setReady] = useState(() => !hasMouse());
  const moving = useRef<EventTarget>(null);
  const coveredMoving = useRef<EventTarget>(null);
  useEffect(() => {
    const element = screen.current as unknown as HTMLElement;
    let timer: ReturnType<typeof setTimeout>;
    const note = ({ target }: Event) => {
      // The last move before a press may be told only once the screen is covered.
      if (element.inert) coveredMoving.current = target;
      moving.current = target;
      clearTimeout(timer);
      timer = setTimeout(() => (moving.current = null), SCROLL_END_TIME);
    };
    element.addEventListener('scroll', note, { capture: true, passive: true });
    return () => {
      clearTimeout(timer);
      element.removeEventListener('scroll', note, { capture: true });
    };
  }, []);
  useLayoutEffect(() => {
    const element = screen.current as unknown as HTMLElement;
    if (isCovered) coveredMoving.current = moving.current;
    element.inert = isCovered;
    // The focus finds the page in front by it.
    element.dataset.screen = '';
  }, [isCovered]);
  useEffect(() => {
    const timer = setTimeout(() => setReady(!isCovered), isCovered ? 0 : DOUBLE_TAP_TIME);
    return () => clearTimeout(timer);
  }, [isCovered]);
  // After all screens know whether they are covered
  useEffect(() => {
    // A list that was covered while it moved has heard that it stands at its top, and would draw only what is there.
    if (!isCovered) coveredMoving.current?.dispatchEvent(new Event('scroll'));
  }, [isCovered]);
  return (
    <View ref={screen} style={styles.screen}>
      {children}
      {!isReady && !isCovered && <View style={styles.shield} testID="double-tap-shield" />}
    </View>
  );
}

/** The `screenLayout` of all navigators */
export const coverable = (props: Props) => (Platform.OS === 'web' ? <Coverable {...props} /> : props.children);

const styles = StyleSheet.create({ screen: { flex: 1 }, shield: { ...StyleSheet.absoluteFill, zIndex: 1, userSelect: 'none' } });
