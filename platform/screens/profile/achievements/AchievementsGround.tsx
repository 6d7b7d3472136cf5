/*
 * Lays its children, centred, on a coloured ground of full width that keeps 24 free at either
 * side.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/platform/config/assets';

/** Sets apart what was earned. */
export const AchievementsGround = ({ children }: { children: ReactNode }) => <View style={styles.ground}>{children}</View>;

const styles = StyleSheet.create({
  ground: { width: '100%', alignItems: 'center', paddingHorizontal: 24, backgroundColor: colors.secondary3 },
});
