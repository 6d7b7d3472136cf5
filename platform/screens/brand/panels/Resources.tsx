import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { CardList } from '@/platform/components/cards/CardList';
import { Categories } from '@/platform/components/listing/Categories';
import { FilterButtonsSection } from '@/platform/components/listing/FilterButtonsSection';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import type { Brand } from '@/platform/screens/brand/brandTabs';
import { useInternetReachable } from '@/platform/utils/InternetContext';

/** All documents, pictures and films of a brand */
export function Resources({ brand, testID }: { brand: Brand; testID: string }) {
  const { items, meta, facets, dataLoading, error, init, refetchData, loadNextPage } = useFiltersContext();
  const begin = useEffectEvent((id: string) => init({ brand: [id] }));
  useEffect(() => begin(brand.id), [brand.id]);
  useInternetReachable(refetchData);
  return (
    <View style={{ paddingVertical: 40 }} testID={testID}>
      <CardList
        titleKey="navigation.items.resources"
        items={items}
        meta={meta}
        isLoading={dataLoading || (!error && items.length === 0 && facets.length === 0)}
        loadNextPage={loadNextPage}
        brand={brand}
        categories={<Categories testID={`${testID}-category-`} />}
        filters={<FilterButtonsSection testID={`${testID}-filters`} />}
        analyticsID="resources-more"
        testID={testID}
      />
    </View>
  );
}
