/*
 * Shows a number in a small rounded badge; without a `count` the badge is still drawn, but empty,
 * so the caller decides whether it appears at all.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { Text } from './Text';

type Props = { count?: number; disabled?: boolean };

export const CheckboxCounter = ({ count, disabled }: Props) => (
  <View style={styles.badge}>
    <Text type="label-disclaimer" color={disabled ? 'inactive1' : undefined}>
      {count}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minHeight: 20,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 20,
    marginStart: 4,
    backgroundColor: colors.opacity(colors.primary3, 8),
  },
});
