import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/platform/device/layoutDirection';

type Props = { children: ReactNode };

/** Mirrors an arrow or another directional thing where the app is read from right to left. */
export const ScaleRTLElement = ({ children }: Props) => <View style={isRightToLeft() && styles.mirrored}>{children}</View>;

/** A row that begins where reading begins */
export const OrderRTLElement = ({ children }: Props) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  row: { flexDirection: 'row', alignItems: 'center' },
});
