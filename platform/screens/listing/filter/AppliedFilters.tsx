/*
 * Shows the chosen filters as a counter and a row of tags. Both draw on the shared state of the
 * filter page: a tap on a tag deselects that one value, and the clear action of either goes
 * through the clearFacets of the context.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { FilterCounter } from '@/platform/components/listing/FilterCounter';
import { FilterTags } from '@/platform/components/listing/FilterTags';
import { platformConfigStore } from '@/platform/config/store';
import { rootTestID, useFilterScreenContext } from './FilterScreenContext';

const canClear = platformConfigStore.platformConstants.filter['filter-tags']['applied-filters']['show-clear-button'];

export function AppliedFilters() {
  const { filterTags, facetsLoading, isInternetReachable, disabled, collections, clearFacets, deselectFacet } = useFilterScreenContext();
  // The whole block goes, with its padding and separator. The tags come from the context already
  // stripped of collections on a collection's page, so the collection itself does not bring the
  // block up there.
  if (filterTags.length === 0) return null;
  return (
    <View style={styles.block}>
      <FilterCounter
        filterTags={filterTags}
        facetsLoading={facetsLoading}
        isInternetReachable={isInternetReachable}
        clearFacets={clearFacets}
        collections={collections}
        testID={`${rootTestID}-counter`}
      />
      <FilterTags
        items={filterTags}
        onTap={({ facetId, id }) => deselectFacet(facetId, id)}
        onClear={clearFacets}
        disabled={disabled}
        showClearButton={canClear}
        testID={`${rootTestID}-tags`}
      />
      <Separator />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 16, paddingTop: 24 } });
