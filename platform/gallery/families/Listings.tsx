import { View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { CardList, EmptyView, ErrorInfo, FilterCounter, HeaderFilter, ListingFooter, ListingHeader } from '@/platform/components';
import { FilterId } from '@/platform/constants/filters';
import type { Facet } from '@/platform/filters/facets';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import type { Filters } from '@/platform/filters/useFilters';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { items } from '@/platform/gallery/sampleContent';
import { LONG_TITLE, Screen } from '@/platform/gallery/Screen';

const toFacet = (field: string, ...names: string[]): Facet => ({
  field,
  label: null,
  items: names.map((name, index) => ({
    id: name,
    uuid: null,
    name,
    sourceName: name,
    translationKey: null,
    children: null,
    count: 12 * index,
    active: index === 0,
  })),
});
const facets = [toFacet('productCategory', 'Makeup', 'Skincare', 'Fragrance', 'Home'), toFacet('brand', 'Zaq', 'Solvane')];
const tags = ['Zaq', 'Up to 10 minutes', LONG_TITLE].map((label) => ({ id: label, label, facetId: 'brand' }));
const nothing = () => undefined;

const filters: Filters = {
  filterId: FilterId.ProductCategories,
  tag: 'gallery',
  categoryField: 'productCategory',
  items: [{ id: '1' }],
  end: 12,
  hasNextPage: true,
  facetsData: facets,
  facets,
  filterTags: tags,
  visibleTags: tags,
  isFiltered: true,
  selectedFacets: { productCategory: ['Makeup'] },
  filters: {},
  sorting: {},
  dataLoading: false,
  facetsLoading: false,
  error: undefined,
  init: nothing,
  refetchData: nothing,
  refetchShown: nothing,
  retry: nothing,
  debouncedLoadData: nothing,
  loadNextPage: nothing,
  toggleFacet: nothing,
  deselectFacet: nothing,
  updateCategory: nothing,
  clearFacets: nothing,
  updateSorting: nothing,
};

export const Listings = () => (
  <ContentFrame>
    <FiltersContextProvider data={filters}>
      <Screen name="ListingHeader" height={640}>
        <ListingHeader hero={{ pageType: PageType.ProductListing, title: 'Products' }} heroHeight={400} testID="listing" />
      </Screen>
      <Screen name="HeaderFilter" height={120}>
        <HeaderFilter title={LONG_TITLE} testID="filter" />
      </Screen>
      <Example name="CardList">
        <View style={{ marginHorizontal: -16 }}>
          <CardList
            items={Object.values(items)}
            hasNextPage
            isLoading={false}
            loadNextPage={nothing}
            titleKey="navigation.items.resources"
            testID="cards"
          />
        </View>
      </Example>
    </FiltersContextProvider>
    <FiltersContextProvider data={{ ...filters, dataLoading: true }}>
      <Example name="ListingFooter loading">
        <ListingFooter testID="loading" />
      </Example>
    </FiltersContextProvider>
    <Example name="FilterCounter">
      <FilterCounter filterTags={tags} isInternetReachable clearFacets={nothing} />
    </Example>
    <Example name="ErrorInfo, EmptyView">
      <View>
        <ErrorInfo errorCode="503" />
        <EmptyView title="There are no products here yet" />
      </View>
    </Example>
  </ContentFrame>
);
