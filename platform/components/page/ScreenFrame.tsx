import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { BANNER_HEIGHT, NoInternet } from './NoInternet';

type Props = { style?: StyleProp<ViewStyle>; testID: string; children: ReactNode };

/** Beneath every page and form: keeps what stands beyond their edges out of sight, and tells when the internet is gone. */
export function ScreenFrame({ style, testID, children }: Props) {
  const { isInternetReachable } = useInternetContext();
  return (
    <View role="main" style={[styles.screen, style, !isInternetReachable && styles.aboveBanner]}>
      {children}
      <NoInternet style={styles.noInternet} testID={`${testID}-no-internet`} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  // Otherwise the end of the page would stay behind the banner.
  aboveBanner: { paddingBottom: BANNER_HEIGHT },
  noInternet: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 30 },
});
