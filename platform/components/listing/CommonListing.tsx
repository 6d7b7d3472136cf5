import { useNavigation } from '@react-navigation/native';
import { type ReactNode, type Ref, useEffect, useEffectEvent } from 'react';
import { type FlatList, View } from 'react-native';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { Card } from '@/platform/components/cards/Card';
import { Form } from '@/platform/components/form/containers';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { useRefreshBar } from '@/platform/components/form/useRefreshBar';
import { HeaderFilter } from '@/platform/components/headers/HeaderFilter';
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import type { FilterId, SelectedFacets } from '@/platform/constants/filters';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { listings } from '@/platform/filters/listings';
import { useFilters } from '@/platform/filters/useFilters';
import { useIsOfflineActive } from '@/platform/offline/offlineActive';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';
import { useOnChange } from '@/platform/utils/useOnChange';
import { ListingFooter } from './ListingFooter';
import { ListingHeader } from './ListingHeader';
import type { ListingHero } from './ListingHeaderHero';
import { useHeroHeight } from './useHeroHeight';

export type CommonListingProps = {
  /** List to show, its page size (`offset`) and the category to begin with */
  filter: { filterId: FilterId; offset: number; categoryId?: string };
  /** Facets chosen at the start */
  facets?: SelectedFacets;
  /** Filters that hold whatever is chosen */
  defaultFilters?: object;
  hero: ListingHero;
  noContentComponent?: ReactNode;
  refreshEnabled?: boolean;
  onRefresh?: () => void;
  /** Version of the content; a change loads the shown items again */
  version?: string;
  showSort?: boolean;
  showBack?: boolean;
  /** Whether the categories return to the one to begin with */
  isCategoriesReset?: boolean;
  testID?: string;
  ref?: Ref<FlatList<ExtendedEntityFragment>>;
};

const { applicationType, platformConstants } = platformConfigStore;
const statusBarParams = { type: platformConstants['status-bar']?.wrapperType ?? 'white-gradient' } as const;
const invertedColors = platformConstants['common-listing']?.invertedColors;
const tabletCard = applicationType.isMonobrand ? 'secondary' : 'tertiary';
const cardType = IS_TABLET_SCREEN ? tabletCard : 'quaternary';

/** A whole page that lists one kind of content */
export function CommonListing({
  filter: { filterId, offset: itemsPerPage, categoryId },
  facets,
  defaultFilters,
  hero,
  noContentComponent,
  refreshEnabled = false,
  onRefresh,
  version,
  showSort = true,
  showBack = true,
  isCategoriesReset,
  testID = '',
  ref,
}: CommonListingProps) {
  const navigation = useNavigation();
  const filters = useFilters({ filterId, itemsPerPage, initialFilters: defaultFilters });
  const { items, dataLoading, init, refetchData, refetchShown } = filters;

  const { categoryField, isOfflineAvailable } = listings[filterId];
  const isOfflineActive = useIsOfflineActive();
  const category = categoryField && categoryId ? { [categoryField]: [categoryId] } : undefined;
  const begin = useEffectEvent(() => init({}, { ...category, ...facets }));
  const start = JSON.stringify([category, facets, defaultFilters, filterId]);
  useEffect(() => begin(), [start]);

  useOnChange(version, refetchShown);

  const refresh = () => {
    if (refreshEnabled) refetchData();
    onRefresh?.();
  };

  const heroHeight = useHeroHeight();
  const { numColumns, listItemStyle, listInContentStyle, listOutContentStyle, columnWrapperStyle } = useListingConfigs();
  const refreshBarParams = useRefreshBar(dataLoading, refresh, refreshEnabled);
  return (
    <AnalyticsContextProvider>
      <FiltersContextProvider data={filters}>
        <Form.FlatList
          // A list can't change its columns.
          key={numColumns}
          ref={ref}
          items={items}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <Card
              type={cardType}
              data={item}
              invertedColors={invertedColors}
              offlineMode={isOfflineActive && isOfflineAvailable}
              containerStyle={listItemStyle}
              testID={`${testID}-card-${index}`}
            />
          )}
          flatListProps={{ numColumns, columnWrapperStyle, contentContainerStyle: listInContentStyle }}
          renderHeader={() => (
            <View style={listOutContentStyle}>
              <FormHeader
                showBack={showBack}
                hideBlackMaskOutside={refreshEnabled}
                renderHeaderContent={() => (
                  <ListingHeader
                    hero={hero}
                    heroHeight={heroHeight}
                    initialCategory={categoryId}
                    isCategoriesReset={isCategoriesReset}
                    showSorting={showSort}
                    testID={testID}
                  />
                )}
                testID={testID}
              />
            </View>
          )}
          renderFooter={() => <ListingFooter noContentComponent={noContentComponent} testID={testID} />}
          renderFloatingHeader={() => (
            <HeaderFilter
              title={hero.title}
              showBack={showBack}
              onBackPress={() => navigation.goBack()}
              showSort={showSort}
              testID={`${testID}-floating`}
            />
          )}
          floatingHeaderThreshold={heroHeight}
          refreshBarParams={refreshBarParams}
          handleRefreshData={refreshEnabled ? refresh : undefined}
          statusBarParams={statusBarParams}
          testID={`${testID}-screen`}
        />
      </FiltersContextProvider>
    </AnalyticsContextProvider>
  );
}
