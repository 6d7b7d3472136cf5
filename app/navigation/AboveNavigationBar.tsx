import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/platform/config/assets';

/** Ends a screen above the phone's navigation bar, where presses would hit the system's own keys. */
export const AboveNavigationBar = ({ children }: { children: ReactNode }) => (
  <>
    <View style={styles.screen}>{children}</View>
    <View style={{ height: useSafeAreaInsets().bottom, backgroundColor: colors.blackAbsolute }} />
  </>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
