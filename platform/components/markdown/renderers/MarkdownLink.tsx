/*
 * Renders a link inside a line of text. One value decides both the underline and the press, so the
 * two always agree, and the words show either way.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { useContentLink } from '@/platform/components/markdown/useContentLink';

/** A link that the app won't follow is mere text. */
export function MarkdownLink({ address, children }: { address?: string; children: ReactNode }) {
  const open = useContentLink(address);
  return (
    <Text style={open && styles.link} onPress={open}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
