import { StyleSheet } from 'react-native';
import type { ColorName } from '@/platform/config/types/palette';
import { Text } from './Text';

export type FieldMessage = { message: string; status?: string };

type Props = { error?: string; info?: string; messages: readonly FieldMessage[]; isFocused: boolean; testID?: string };

const colorOf: Partial<Record<string, ColorName>> = { error: 'utilityError2', success: 'utilitySuccess4' };

/** The lines below a field. An error takes the place of the rules, which show while the user types and once one is decided. */
export function InputMessages({ error, info, messages, isFocused, testID }: Props) {
  const hasErrorText = Boolean(error?.trim());
  const isDecided = Boolean(error) || messages.some(({ status = '' }) => status in colorOf);
  const lines = [
    hasErrorText && { message: error, status: 'error', id: 'error' },
    info && { message: info, id: 'info' },
    ...(!hasErrorText && (isFocused || isDecided)
      ? messages.map(({ message, status = '' }, index) => ({ message, status, id: `${status in colorOf ? status : 'info'}-${index}` }))
      : []),
  ].filter((line) => !!line);

  return lines.map(({ message, status = '', id }) => (
    <Text
      key={id}
      type="body-small"
      color={colorOf[status] ?? 'primary3'}
      style={styles.line}
      accessibilityLiveRegion={id === 'error' ? 'polite' : undefined}
      testID={testID && `${testID}-${id}`}
    >
      {message}
    </Text>
  ));
}

const styles = StyleSheet.create({ line: { paddingTop: 4 } });
