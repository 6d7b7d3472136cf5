import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Placeholder } from '@/platform/components/elementary/Placeholder';
import { Separator } from '@/platform/components/elementary/Separator';
import { platformConfigStore } from '@/platform/config/store';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import { useShowFiltersCondition } from '@/platform/filters/useShowFiltersCondition';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { FilterButtonAE } from './FilterButton';
import { FilterTags } from './FilterTags';
import { PeriodButtonAE } from './PeriodButton';
import { SortButtonAE } from './SortButton';

const { platformConstants, platformStyles } = platformConfigStore;
const canClear = platformConstants.filter['filter-tags']['show-clear-button'];
const look = platformStyles.filter['filter-buttons-section']?.filterSortContainer;

/** Keeps the buttons in line with the cards below. */
export const FILTERS_SIDE = screenSized({ tablet: 48, default: 24 });

type Props = {
  showFilters?: boolean;
  showSorting?: boolean;
  showPeriod?: boolean;
  showTags?: boolean;
  /** Whether to show the buttons also over a list without items */
  alwaysShow?: boolean;
  showClearButton?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** What filters and sorts a list, and the filters in use */
export function FilterButtonsSection({
  showFilters = true,
  showSorting = false,
  showPeriod = false,
  showTags = true,
  alwaysShow = false,
  showClearButton = canClear,
  style,
  testID = '',
}: Props) {
  const { visibleTags, deselectFacet, clearFacets, facetsLoading } = useFiltersContext();
  const disabled = !useInternetContext().isInternetReachable;
  const { showSection, showFilterButton, showFilterPlaceholder } = useShowFiltersCondition({
    alwaysShow,
    showPeriod,
    showSort: showSorting,
    showFilters,
  });
  const hasTags = showTags && visibleTags.length > 0;
  if (!hasTags && !showSection && !showSorting) return null;

  return (
    <View style={[styles.section, style]} testID={testID}>
      {showSection && (
        <View style={[styles.buttons, look]}>
          {showFilterButton && <FilterButtonAE disabled={disabled} testID={`${testID}-filter-button`} />}
          {showFilterPlaceholder && <Placeholder />}
          {showSorting && <SortButtonAE disabled={disabled} testID={`${testID}-sort-button`} />}
          {showPeriod && <PeriodButtonAE disabled={disabled} testID={`${testID}-sort-button`} />}
        </View>
      )}
      {hasTags && (
        <>
          <FilterTags
            items={visibleTags}
            onTap={({ facetId, id }) => deselectFacet(facetId, id)}
            onClear={clearFacets}
            disabled={facetsLoading || disabled}
            isScrollable
            showClearButton={showClearButton}
            style={styles.tags}
            testID={`${testID}-tags`}
          />
          <Separator />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 16, gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingHorizontal: FILTERS_SIDE },
  tags: { paddingHorizontal: FILTERS_SIDE },
});
