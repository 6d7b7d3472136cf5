/*
 * Tells the user that nothing was found for a text, centred in the free space, with room below for
 * whatever the caller passes in. The results screen puts a button for another search there, while
 * the search screen passes nothing, as its bar is still at hand.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const font = screenSized(platformConfigStore.platformFonts.search['no-search-results'].title);
const look = platformConfigStore.platformStyles.search['no-search-results'];

export function NoSearchResults({ query, children }: { query: string; children?: ReactNode }) {
  const { f } = useTranslations();
  // The role and the live region let screen readers announce the message when it appears, without
  // the focus moving to it.
  return (
    <View style={styles.view} accessibilityRole="alert" accessibilityLiveRegion="polite">
      <Text type={font} color="primary3" style={[styles.text, look?.title]} testID="search-no-results-title">
        {f('search.flyout.noResults', { searchQuery: query })}
      </Text>
      <Text type={screenSized({ small: 'body-small', default: 'body' })} style={styles.text} testID="search-no-results-subtitle-1">
        {f('search.flyout.suggestion.noResults')}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { maxWidth: '100%', textAlign: 'center' },
});
