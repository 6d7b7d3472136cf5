import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const look = platformConfigStore.platformStyles.home.section;

export function TitleHeader({ title, subtitle }: { title: MessageKey; subtitle?: MessageKey }) {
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
