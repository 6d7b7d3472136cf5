import { StyleSheet, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';

type Props = { label: string; isSelected: boolean; onPress: () => void; fontType?: TextStyleKey; testID?: string };

const circleColor = platformConfigStore.platformConstants.elementary.radio?.circleColor ?? colors.secondary2;
const { circle, selectedCircle } = platformConfigStore.platformStyles.elementary.radio ?? {};

export function RadioItem({ label, isSelected, onPress, fontType = 'body', testID }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      hitSlop={{ top: 6, bottom: 7 }}
      style={styles.row}
    >
      <View style={[styles.ring, circle, isSelected && styles.selectedRing]}>
        {isSelected && <View style={[styles.dot, selectedCircle]} />}
      </View>
      <Text type={fontType} style={styles.label} testID={testID}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 31, marginBottom: 13 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 40,
    borderWidth: 1.25,
    borderColor: circleColor,
    alignItems: 'center',
    justifyContent: 'center',
    marginEnd: 8,
  },
  selectedRing: { borderColor: colors.accent1 },
  dot: { width: 12, height: 12, borderRadius: 40, backgroundColor: colors.accent1 },
  label: { flex: 1 },
});
