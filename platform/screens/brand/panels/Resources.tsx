import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { CardList } from '@/platform/components/cards/CardList';
import { Categories } from '@/platform/components/listing/Categories';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { FilterButtonsSection } from '@/platform/components/listing/FilterButtonsSection';
import { ListingFooter } from '@/platform/components/listing/ListingFooter';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import type { Brand } from '@/platform/screens/brand/brandTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetReachable } from '@/platform/utils/InternetContext';

/** All documents, pictures and films of a brand */
export function Resources({ brand, testID }: { brand: Brand; testID: string }) {
  const { f } = useTranslations();
  const { items, init, refetchShown } = useFiltersContext();
  const begin = useEffectEvent((id: string) => init({ brand: [id] }));
  useEffect(() => begin(brand.id), [brand.id]);
  useInternetReachable(refetchShown);
  return (
    <View style={{ paddingVertical: 40 }} testID={testID}>
      <CardList
        titleKey="navigation.items.resources"
        items={items}
        brand={brand}
        categories={<Categories testID={`${testID}-category-`} />}
        filters={<FilterButtonsSection testID={`${testID}-filters`} />}
        footer={
          <ListingFooter
            noContentComponent={<EmptyView title={f('pages.resourcesList.noData')} testID={testID} />}
            moreAnalyticsID="resources-more"
            testID={testID}
          />
        }
        testID={testID}
      />
    </View>
  );
}
