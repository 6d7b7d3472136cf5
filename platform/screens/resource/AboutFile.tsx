import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { useTranslations } from '@/platform/translations/useTranslations';
import { type ResourceRecord, rootTestID, TEXT_MARGIN } from './ResourceContext';

const testID = `${rootTestID}-about`;

/** What opens outside the app is described first. */
export function AboutFile({ data: { materials, resource } }: { data: ResourceRecord }) {
  const { f, fileSize } = useTranslations();
  const size = resource?.[0]?.document?.size;
  const lines = [
    materials?.name && `- **${f('pages.resources.pdf.type')}**: ${materials.name}`,
    size && `- **${f('pages.resources.pdf.size')}**: ${fileSize(size)}`,
  ].filter(Boolean);
  if (lines.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text type="body-large" accessibilityRole="header" style={styles.title} testID={`${testID}-title`}>
        {f('pages.resources.pdf.aboutFile')}
      </Text>
      <Markdown color="primaryBlack" containerStyle={styles.list} testID={`${testID}-body`}>
        {lines.join('\n')}
      </Markdown>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: TEXT_MARGIN, marginBottom: 32 },
  title: { marginTop: 40 },
  list: { marginTop: 8, marginBottom: 32 },
});
