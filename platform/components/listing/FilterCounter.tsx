import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { Facet, FilterTag } from '@/platform/filters/facets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ClearAllButtonAE } from './ClearAllButton';

const { platformFonts, platformConstants } = platformConfigStore;
const title = platformFonts.filter['filter-counter'].text;
const number = platformFonts.filter['filter-counter-num'].text;
const canClear = platformConstants.filter['filter-counter']['show-clear-button'];

type Props = {
  filterTags: readonly FilterTag[];
  facetsLoading?: boolean;
  isInternetReachable?: boolean | null;
  clearFacets: () => void;
  collections?: Facet;
  testID?: string;
};

/** Says how many filters are in use, and clears them. */
export function FilterCounter({ filterTags, facetsLoading, isInternetReachable, clearFacets, collections, testID = '' }: Props) {
  const { f } = useTranslations();
  return (
    <View style={styles.row} testID={testID}>
      <Text type={title} accessibilityRole="header">
        {f('common.filters.filtersCounter', { count: '' }).trim()}
        {filterTags.length > 0 && <Text type={number}> ({filterTags.length})</Text>}
      </Text>
      {canClear && (
        <ClearAllButtonAE
          onPress={clearFacets}
          disabled={facetsLoading || !isInternetReachable}
          collections_AE={collections}
          testID={`${testID}-clear`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
});
