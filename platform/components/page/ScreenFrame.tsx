import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NoInternet } from './NoInternet';

type Props = { style?: StyleProp<ViewStyle>; testID: string; children: ReactNode };

/** Beneath every page and form: keeps what stands beyond their edges out of sight, and tells when the internet is gone. */
export const ScreenFrame = ({ style, testID, children }: Props) => (
  <View style={[styles.screen, style]}>
    {children}
    <NoInternet style={styles.noInternet} testID={`${testID}-no-internet`} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  noInternet: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 30 },
});
