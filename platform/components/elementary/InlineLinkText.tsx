import { StyleSheet } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import { Text, type TextProps } from './Text';

type Props = Omit<TextProps, 'children'> & { label?: string };

const { inlineLinkText } = platformConfigStore.platformStyles.elementary;

/** A link inside a longer text */
export function InlineLinkText({ label, style, ...props }: Props) {
  return (
    <Text {...props} style={[styles.link, inlineLinkText, style]}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
