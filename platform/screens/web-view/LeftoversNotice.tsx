/*
 * Shows a notice and a button in place of a web page. The page opens only on the press, so the
 * reader has seen the warning by then, and the notice leaves the screen in the same step.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { openLink } from '@/platform/links/openLink';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Stands on a shared device before a page that opens in a tab of its own, which the browser won't forget */
export function LeftoversNotice({ url }: { url: string }) {
  const navigation = useNavigation();
  const { f } = useTranslations();
  const open = () => {
    // Not awaited: the notice goes at once, so whoever returns from the tab finds the screen they
    // came from.
    void openLink(url);
    navigation.goBack();
  };
  return (
    <View style={styles.notice}>
      <Text type="body" style={styles.text} testID="web-view-leftovers">
        {f('webView.leftovers')}
      </Text>
      <Button label={f('actions.open')} onPress={open} testID="web-view-open" />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 24, padding: 24, backgroundColor: colors.whiteAbsolute },
  text: { maxWidth: 480, textAlign: 'center' },
});
