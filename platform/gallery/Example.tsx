/*
 * Puts a small caption above its children, with the note after the name when there is one; an
 * empty note counts as none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

type Props = { name: string; note?: string; onDark?: boolean; children: ReactNode };

/** One state of a component under its name */
export function Example({ name, note, onDark, children }: Props) {
  // Without onDark the inner style is false or undefined, which React Native skips, so the
  // children get neither the black ground nor its padding.
  return (
    <View style={styles.example}>
      <Text style={[platformConfigStore.textStyles['label-disclaimer'], { color: colors.primary3 }]}>
        {note ? `${name}  ·  ${note}` : name}
      </Text>
      <View style={onDark && styles.dark}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  example: { gap: 4 },
  dark: { backgroundColor: colors.blackAbsolute, padding: 16 },
});
