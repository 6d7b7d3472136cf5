/*
 * Keeps the section's title above the failure message, so that people still see what the retry is
 * for.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';

/**
 * The `unknown` result lets a fetch function that returns a promise be passed as it is.
 */
type Props = { title: string; onRetry: () => unknown; testID: string };

/** Stands in the place of a section that could not be loaded. */
export const SectionFailure = ({ title, onRetry, testID }: Props) => (
  <View>
    <Text type="heading-xs" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <LoadFailure onRetry={onRetry} testID={`${testID}-failure`} />
  </View>
);

const styles = StyleSheet.create({ title: { textAlign: 'center', paddingHorizontal: 24 } });
