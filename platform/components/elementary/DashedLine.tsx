/*
 * Draws a dashed line out of small views, laid in a row or a column, as many as the length calls
 * for.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import type { ColorName } from '@/platform/config/types/palette';

type Props = {
  /**
   * The number of dashes is rounded up: a length of 20 with dashes of 4 and gaps of 2 gives 4, the
   * last beginning at 18. Dash and gap together must be more than zero, as they divide the length.
   */
  lineLength: number;
  axis?: 'horizontal' | 'vertical';
  dashLength?: number;
  dashGap?: number;
  dashThickness?: number;
  dashColor?: ColorName;
  /** Style of each dash */
  dashStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function DashedLine({
  lineLength,
  axis = 'horizontal',
  dashLength = 4,
  dashGap = 2,
  dashThickness = 2,
  dashColor = 'primary3',
  dashStyle,
  style,
}: Props) {
  const isHorizontal = axis === 'horizontal';
  // The gap is a margin after each dash, so it follows the reading direction in a row.
  const dash: ViewStyle = isHorizontal
    ? { width: dashLength, height: dashThickness, marginEnd: dashGap }
    : { width: dashThickness, height: dashLength, marginBottom: dashGap };
  return (
    <View style={[isHorizontal ? [styles.row, { width: lineLength }] : { height: lineLength }, style]}>
      {Array.from({ length: Math.ceil(lineLength / (dashGap + dashLength)) }, (_, index) => (
        <View key={index} style={[dash, { backgroundColor: colors[dashColor] }, dashStyle]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
