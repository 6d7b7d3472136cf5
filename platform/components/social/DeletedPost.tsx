/*
 * Shows a centred, translated notice that a post was deleted; it takes no props and depends only
 * on the translations.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { useTranslations } from '@/platform/translations/useTranslations';

export function DeletedPost() {
  const { f } = useTranslations();
  return (
    <Text type="body-bold-caps" color="primary3" style={styles.text}>
      {f('pages.socialFeed.post.deleted')}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { padding: 24, textAlign: 'center' } });
