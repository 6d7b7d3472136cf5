/*
 * Frames content with a separator and a heading above it, all spaced evenly by one gap.
 * HighlightsSection puts its text in here, and the colours come from the theme passed in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';

type Props = { title: string; themed: Themed; testID: string; children: ReactNode };

/**
 * Read without a fallback while the module loads, so the configuration must already have its
 * common styles by then.
 */
const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;

/** The frame of the texts on a page of content */
export function TitledSection({ title, themed, testID, children }: Props) {
  // Without theme colours both are undefined: the separator then keeps its own background, and the
  // heading is left with its primaryBlack colour.
  const { separator, sectionBrandText } = themed?.colors ?? {};
  return (
    <View style={styles.section}>
      <Separator style={[styles.separator, separator !== undefined && { backgroundColor: separator }]} />
      <Text type="body-large" accessibilityRole="header" color="primaryBlack" colorValue={sectionBrandText} testID={`${testID}-title`}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, marginHorizontal: horizontalSpaceValue, marginBottom: 32 },
  separator: { marginBottom: 16 },
});
