import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, Platform, StyleSheet, View } from 'react-native';

/** Screens come and go at once: so long, the second half of a double tap would press what the first one brought up. */
const DOUBLE_TAP_TIME = 400;

/** Who has a mouse may double click what opens a screen. A finger scrolls the new one at once, and must not be held up. */
const hasMouse = () => matchMedia('(pointer: fine)').matches;

type Props = { route: RouteProp<ParamListBase>; children: ReactElement };

/** Browsers keep covered screens in the page: neither the keyboard nor a screen reader may wander into them. */
function Coverable({ route, children }: Props) {
  const screen = useRef<HostInstance>(null);
  const isCovered = useNavigationState(({ routes, index }) => routes[index]?.key !== route.key);
  const [isReady, setReady] = useState(() => !hasMouse());
  const movedLate = useRef<EventTarget>(null);
  useEffect(() => {
    const element = screen.current as unknown as HTMLElement;
    // The last move before a press may be told only once the screen is covered, and a list hears nothing then.
    const note = ({ target }: Event) => {
      if (element.inert) movedLate.current = target;
    };
    element.addEventListener('scroll', note, { capture: true, passive: true });
    return () => element.removeEventListener('scroll', note, { capture: true });
  }, []);
  useLayoutEffect(() => {
    const element = screen.current as unknown as HTMLElement;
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
    if (isCovered) return;
    movedLate.current?.dispatchEvent(new Event('scroll'));
    movedLate.current = null;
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
