/*
 * Draws a checkbox row made of the box, a label and a badge with a count. It keeps no state: the
 * caller passes in what is checked and changes it when the row is pressed. The press hands back
 * the row's `id`, so one handler can serve many rows.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { CheckboxCounter } from './CheckboxCounter';
import { Icon } from './Icon';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';

type CheckboxItemProps<Id> = {
  id?: Id;
  label?: ReactNode;
  isChecked?: boolean;
  /** Whether some, but not all, of the choices below this one are checked */
  isPrechecked?: boolean;
  /**
   * On by default, so a row that has no number to show must pass `false` or it gets an empty
   * badge.
   */
  isCountable?: boolean;
  count?: number;
  error?: boolean;
  disabled?: boolean;
  textType?: TextStyleKey;
  /**
   * Gets undefined when the row has no `id`, whatever the type says; such rows need a handler that
   * ignores its argument.
   */
  onPress?: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Id of a label that stands beside the box */
  'aria-labelledby'?: string;
};

export function CheckboxItem<Id>({
  id,
  label,
  isChecked = false,
  isPrechecked,
  isCountable = true,
  count,
  error,
  disabled,
  textType = 'body',
  onPress,
  style,
  testID,
  'aria-labelledby': labelledBy,
}: CheckboxItemProps<Id>) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isPrechecked ? 'mixed' : isChecked}
      hitSlop={{ top: 6, bottom: 6, left: 12, right: 12 }}
      onPress={() => onPress?.(id as Id)}
      disabled={disabled}
      style={style}
      testID={testID}
      aria-labelledby={labelledBy}
    >
      <View style={styles.row}>
        <Box isChecked={isChecked} isPrechecked={isPrechecked} error={error} />
        <Text type={textType} color={disabled ? 'inactive1' : undefined} style={styles.label}>
          {label}
        </Text>
        {isCountable && <CheckboxCounter count={count} disabled={disabled} />}
      </View>
    </TouchableOpacity>
  );
}

function Box({ isChecked, isPrechecked, error }: Pick<CheckboxItemProps<never>, 'isChecked' | 'isPrechecked' | 'error'>) {
  // `isPrechecked` wins over `isChecked`, just as it does for `aria-checked`, so what is drawn
  // agrees with what is read out.
  const name = isPrechecked ? 'Prechecked' : isChecked ? 'Checked' : 'Unchecked';
  // An error colours the box only while it is empty; a checked or partly checked one keeps the
  // accent colour.
  const emptyColor = error ? colors.utilityError1 : colors.primary3;
  return <Icon.ColorSVG name={name} style={{ color: name === 'Unchecked' ? emptyColor : colors.accent1 }} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  label: { flexShrink: 1, marginStart: 8 },
});
