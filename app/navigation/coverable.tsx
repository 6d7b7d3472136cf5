import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import { type ReactElement, useLayoutEffect, useRef } from 'react';
import { type HostInstance, Platform, StyleSheet, View } from 'react-native';

type Props = { route: RouteProp<ParamListBase>; children: ReactElement };

/** Browsers keep covered screens in the page: neither the keyboard nor a screen reader may wander into them. */
function Coverable({ route, children }: Props) {
  const screen = useRef<HostInstance>(null);
  const isCovered = useNavigationState(({ routes, index }) => routes[index]?.key !== route.key);
  useLayoutEffect(() => {
    if (screen.current) (screen.current as unknown as HTMLElement).inert = isCovered;
  }, [isCovered]);
  return (
    <View ref={screen} style={styles.screen}>
      {children}
    </View>
  );
}

/** The `screenLayout` of all navigators */
export const coverable = (props: Props) => (Platform.OS === 'web' ? <Coverable {...props} /> : props.children);

const styles = StyleSheet.create({ screen: { flex: 1 } });
