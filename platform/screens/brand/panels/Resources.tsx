import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { CardList } from '@/platform/components/listing/CardList';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import type { Brand } from '@/platform/screens/brand/brandTabs';
import { useTranslations } from '@/platform/translations/useTranslations';

/** All documents, pictures and films of a brand */
export function Resources({ brand, testID }: { brand: Brand; testID: string }) {
  const { f } = useTranslations();
  const { items, hasNextPage, dataLoading, loadNextPage, init } = useFiltersContext();
  const begin = useEffectEvent((id: string) => init({ brand: [id] }));
  useEffect(() => begin(brand.id), [brand.id]);
  return (
    <View style={{ paddingVertical: 40 }}>
      <CardList
        items={items}
        hasNextPage={hasNextPage}
        isLoading={dataLoading}
        loadNextPage={loadNextPage}
        titleKey="navigation.items.resources"
        brand={brand}
        noContentComponent={<EmptyView title={f('pages.resourcesList.noData')} testID={testID} />}
        analyticsID="resources-more"
        testID={testID}
      />
    </View>
  );
}
