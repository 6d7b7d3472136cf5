import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { CheckboxItem } from '@/platform/components/elementary/CheckboxItem';
import { Text } from '@/platform/components/elementary/Text';
import { ErrorAnchor, type ErrorAnchorListener } from './ErrorAnchor';
import { useFormField } from './useFormField';

type Props = {
  name: string;
  label?: ReactNode;
  onRef?: ErrorAnchorListener;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** The label stands beside the box, not in it: it may hold links. */
export function FormikCheckbox({ name, label, onRef, style, textStyle, testID }: Props) {
  const { value, error, onChange } = useFormField<boolean>(name);
  const labelID = useId();
  const toggle = () => onChange(!value);
  return (
    <ErrorAnchor name={name} error={error} onRef={onRef} style={[styles.row, style]}>
      <CheckboxItem
        isChecked={Boolean(value)}
        isCountable={false}
        error={Boolean(error)}
        onPress={toggle}
        aria-labelledby={labelID}
        testID={testID && `${testID}-checkbox-${name}`}
      />
      <Text
        type="body-small"
        isLabel
        onPress={toggle}
        style={[styles.label, textStyle]}
        nativeID={labelID}
        testID={testID && `${testID}-${name}-label`}
      >
        {label}
      </Text>
    </ErrorAnchor>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 24 },
  label: { flexShrink: 1 },
});
