import { StyleSheet, View } from 'react-native';
import type { ColorName } from '@/platform/config/types/palette';
import { Text } from './Text';

export type FieldMessage = { message: string; status?: string };

type Props = {
  /** By which browsers tie the lines to their field */
  id: string;
  error?: string;
  info?: string;
  messages: readonly FieldMessage[];
  isFocused: boolean;
  testID?: string;
};

const colorOf: Partial<Record<string, ColorName>> = { error: 'utilityError2', success: 'utilitySuccess4' };

/** The lines below a field. An error takes the place of the rules, which show while the user types and once one is decided. */
export function InputMessages({ id, error, info, messages, isFocused, testID }: Props) {
  const hasErrorText = Boolean(error?.trim());
  const isDecided = Boolean(error) || messages.some(({ status = '' }) => status in colorOf);
  const lines = [
    hasErrorText && { message: error, status: 'error', id: 'error' },
    info && { message: info, id: 'info' },
    ...(!hasErrorText && (isFocused || isDecided)
      ? messages.map(({ message, status = '' }, index) => ({ message, status, id: `${status in colorOf ? status : 'info'}-${index}` }))
      : []),
  ].filter((line) => !!line);

  return (
    <View id={id}>
      {lines.map((line) => (
        <Text
          key={line.id}
          type="body-small"
          color={colorOf[line.status ?? ''] ?? 'primary3'}
          style={styles.line}
          accessibilityLiveRegion={line.id === 'error' ? 'polite' : undefined}
          testID={testID && `${testID}-${line.id}`}
        >
          {line.message}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { paddingTop: 4 } });
