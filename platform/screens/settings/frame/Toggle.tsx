/*
 * Draws a switch with a text beside it that can be pressed as well. It keeps no state, so the
 * switch changes when the parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/platform/components/elementary/Switch';
import { Text } from '@/platform/components/elementary/Text';

type Props = { value: boolean; onChange?: (isOn: boolean) => void; disabled?: boolean; text: string; testID: string };

/**
 * The switch reports the new state, but the text has to work it out: with value true, a press on
 * the text calls onChange(false).
 */
export const Toggle = ({ value, onChange, disabled, text, testID }: Props) => (
  <View style={styles.row}>
    <Switch value={value} onValueChange={onChange} disabled={disabled} label={text} testID={`${testID}-switch`} />
    <Text
      type="body"
      color={disabled ? 'inactive1' : 'primaryBlack'}
      isLabel
      onPress={disabled ? undefined : () => onChange?.(!value)}
      style={styles.text}
    >
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
