/*
 * Closes a landing with a centred link that opens the page described by `allProducts`. The
 * caller's `testID` is the prefix for the link's own, so it should differ between landings that
 * are mounted together.
 */
import { StyleSheet, View } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { allProducts } from './allProducts';

export function LandingFooter({ testID }: { testID: string }) {
  const { f } = useTranslations();
  const openPage = useOpenPage();
  return (
    <View style={styles.footer}>
      <LinkAE
        label={f('pages.productsLanding.viewAllButton')}
        analyticsID="view-all"
        onPress={() => openPage(allProducts)}
        testID={`${testID}-view-all-button`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', paddingTop: 24, paddingBottom: 48 } });
