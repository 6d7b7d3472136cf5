import { StyleSheet, View } from 'react-native';
import { platformConfigStore } from '@/platform/config';
import { Separator } from '../elementary/Separator';
import { Text } from '../elementary/Text';
import type { Themed } from '../elementary/useColorTheme';
import { Markdown } from '../markdown/Markdown';

type Props = { title: string; description: string; themed: Themed; testID?: string };

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;

/** A titled text on a page of content */
export function AboutSection({ title, description, themed, testID }: Props) {
  const { separator, sectionBrandText, sectionText } = themed?.colors ?? {};
  return (
    <View style={styles.section}>
      <Separator style={[styles.separator, separator !== undefined && { backgroundColor: separator }]} />
      <Text type="body-large" accessibilityRole="header" colorValue={sectionBrandText} testID={testID && `${testID}-title`}>
        {title}
      </Text>
      <Markdown customStyles={{ body: { color: sectionText } }} containerStyle={styles.description} testID={testID && `${testID}-body`}>
        {description}
      </Markdown>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: horizontalSpaceValue, marginBottom: 32 },
  separator: { marginBottom: 32 },
  description: { marginTop: 16 },
});
