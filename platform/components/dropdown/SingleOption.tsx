/*
 * Draws one row of a single-choice list from its props alone; `onPress` also fires on a row that
 * is already selected, which lets the caller clear the choice.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';

type Props = { label: string; isSelected: boolean; onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

export const SingleOption = ({ label, isSelected, onPress, style, testID }: Props) => (
  <TouchableOpacity accessibilityRole="radio" aria-checked={isSelected} onPress={onPress} style={style} testID={testID}>
    <View style={styles.row}>
      <Text type="body" style={styles.label}>
        {label}
      </Text>
      {isSelected && <Icon.SVG name="CheckedSingle" />}
    </View>
  </TouchableOpacity>
);

/**
 * The label may shrink, so a long one wraps instead of pushing the mark out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, minHeight: 32 },
  label: { flexShrink: 1 },
});
