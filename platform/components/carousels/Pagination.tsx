import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

type Props = {
  /** Number of pages */
  length: number;
  active: number;
  activeColor?: string;
  onBarPress?: (index: number) => void;
  testID?: string;
};

const { activeColor: defaultColor = colors.accent1, inactiveColor = colors.primary5 } =
  platformConfigStore.platformConstants.pagination ?? {};
const look = platformConfigStore.platformStyles.carousel.bar;

/** A bar for each page, where there are several */
export function Pagination({ length, active, activeColor = defaultColor, onBarPress, testID }: Props) {
  if (length <= 1) return null;
  return (
    <View accessibilityRole="tablist" style={styles.row} testID={testID}>
      {Array.from({ length }, (_, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="tab"
          accessibilityLabel={`${index + 1} / ${length}`}
          aria-selected={index === active}
          hitSlop={{ left: 2, right: 2, top: 18, bottom: 18 }}
          onPress={() => onBarPress?.(index)}
          style={[styles.bar, look, { backgroundColor: index === active ? activeColor : inactiveColor }]}
          testID={testID && `${testID}-${index}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 36, gap: 8, alignItems: 'center', justifyContent: 'center' },
  bar: { flexShrink: 1, width: 48, height: 4 },
});
