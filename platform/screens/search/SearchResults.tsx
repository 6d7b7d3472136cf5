/*
 * Shows found items as a grid of cards under a header that the caller makes, and goes back to the
 * top whenever it gets other items. The columns and styles come from the listing configs.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { scrollSettings } from '@/platform/components/page/constants';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';
import { FoundCard, keyOfFound } from './FoundCard';

type Props = { items: readonly ExtendedEntityFragment[]; renderHeader: () => ReactElement; testID: string };

/** The best finds, as cards */
export function SearchResults({ items, renderHeader, testID }: Props) {
  const { numColumns, listInContentStyle, columnWrapperStyle } = useListingConfigs();
  const list = useRef<FlatList<ExtendedEntityFragment>>(null);
  // Items are compared by identity, so a new array scrolls back to the top even with the same
  // entries in it.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [items]);
  // The header goes in as a finished element. Handed over as a function, it would count as a new
  // component on each render and be mounted again every time.
  return (
    <FlatList
      ref={list}
      {...scrollSettings}
      // A list can't change its columns.
      key={`results_with_${numColumns}_columns`}
      data={items}
      numColumns={numColumns}
      keyExtractor={keyOfFound}
      renderItem={({ item, index }) => <FoundCard item={item} testID={`${testID}-card-${index}`} />}
      ListHeaderComponent={renderHeader()}
      style={styles.list}
      contentContainerStyle={[styles.content, listInContentStyle]}
      columnWrapperStyle={columnWrapperStyle}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { flexGrow: 1 } });
