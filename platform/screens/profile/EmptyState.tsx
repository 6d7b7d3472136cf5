import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { TextStyleKey } from '@/platform/config/types/textStyles';

type Props = {
  titleText: string;
  titleType?: TextStyleKey;
  /** Style of the title */
  style?: StyleProp<TextStyle>;
  /** What leads on from here */
  children?: ReactNode;
  testID: string;
};

/** What stands in place of an empty list on a profile */
export const EmptyState = ({ titleText, titleType = 'body', style, children, testID }: Props) => (
  <View style={styles.column} testID={`${testID}-empty-view`}>
    <Text type={titleType} color="primary3" style={[styles.title, style]}>
      {titleText}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  title: { textAlign: 'center' },
});
