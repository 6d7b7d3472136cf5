import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const look = platformConfigStore.platformStyles.home.section;

/** Texts are keys of messages. */
export function TitleHeader({ title, subtitle }: { title: string; subtitle?: string }) {
  const { f } = useTranslations();
  return (
    <View style={styles.header}>
      <Text type="all-caps" color="primaryBlack" accessibilityRole="header" style={[styles.text, look?.title]}>
        {f(title)}
      </Text>
      {subtitle && <TrapdoorSubtitle value={f(subtitle)} />}
    </View>
  );
}

export const TrapdoorSubtitle = ({ value }: { value: string }) => (
  <Text type="heading-s" color="primaryBlack" style={[styles.text, styles.subtitle, look?.subtitle]}>
    {value}
  </Text>
);

const styles = StyleSheet.create({
  header: { marginTop: 64 },
  text: { marginStart: screenSized({ default: 24, tablet: 48 }) },
  subtitle: { marginTop: 8 },
});
