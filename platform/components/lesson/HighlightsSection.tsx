import { StyleSheet, View } from 'react-native';
import { platformConfigStore } from '@/platform/config';
import { Separator } from '../elementary/Separator';
import { Text } from '../elementary/Text';
import type { Themed } from '../elementary/useColorTheme';
import { Markdown } from '../markdown/Markdown';

type Props = {
  title: string;
  /** Entries of a list, or a text of its own */
  highlights: readonly string[] | string;
  themed: Themed;
  testID?: string;
};

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;

/** What somebody will learn here */
export function HighlightsSection({ title, highlights, themed, testID = '' }: Props) {
  const { separator, sectionBrandText, sectionText, sectionTextAccent, sectionTextAccentBullet } = themed?.colors ?? {};
  const text = typeof highlights === 'string' ? highlights : highlights.map((highlight) => `* ${highlight}\n`).join('');
  return (
    <View style={styles.section}>
      <Separator style={[styles.separator, separator !== undefined && { backgroundColor: separator }]} />
      <Text type="body-large" accessibilityRole="header" color="primaryBlack" colorValue={sectionBrandText} testID={`${testID}-title`}>
        {title}
      </Text>
      {text !== '' && (
        <Markdown
          customStyles={{
            body: { color: sectionText },
            quote: { borderColor: sectionTextAccent },
            bullet: { color: sectionTextAccentBullet },
            bold: { color: sectionTextAccent },
          }}
          containerStyle={styles.text}
          testID={`${testID}-item`}
        >
          {text}
        </Markdown>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: horizontalSpaceValue, marginBottom: 32 },
  separator: { marginBottom: 32 },
  text: { marginTop: 16 },
});
