/*
 * Stacks a row of list controls under a floating title bar. The two display flags go to
 * useShowFiltersCondition, whose answer decides whether the row exists and whether it holds the
 * filter button or a placeholder. The sort and period buttons then follow their own flags inside
 * that row. The remaining props belong to the title bar.
 */
import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/platform/components/elementary/Placeholder';
import { FilterButtonAE } from '@/platform/components/listing/FilterButton';
import { FILTERS_SIDE } from '@/platform/components/listing/FilterButtonsSection';
import { PeriodButtonAE } from '@/platform/components/listing/PeriodButton';
import { SortButtonAE } from '@/platform/components/listing/SortButton';
import { platformConfigStore } from '@/platform/config/store';
import { useShowFiltersCondition } from '@/platform/filters/useShowFiltersCondition';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { HeaderFloating } from './HeaderFloating';

/**
 * The optional chaining lets a configuration without this entry leave the label font undefined.
 */
const labelFontType = platformConfigStore.platformFonts.header['header-filter']?.labelFontType;

type Props = ComponentProps<typeof HeaderFloating> & { showSort?: boolean; showPeriod?: boolean };

/** The floating bar of a list, with its controls */
export function HeaderFilter({ showSort = true, showPeriod = false, ...props }: Props) {
  const { testID = '' } = props;
  // Anything but a truthy value disables the buttons, so an undetermined connection counts as
  // none.
  const disabled = !useInternetContext().isInternetReachable;
  // Both flags are passed with their defaults applied: a caller that gives neither asks for
  // sorting without a period.
  const { showSection, showFilterButton, showFilterPlaceholder } = useShowFiltersCondition({ showSort, showPeriod });
  return (
    <View>
      <HeaderFloating {...props} showBottomBorder={false} />
      {showSection && (
        <View style={styles.controls}>
          {showFilterButton && <FilterButtonAE disabled={disabled} labelFontType={labelFontType} testID={`${testID}-filter-button`} />}
          {showFilterPlaceholder && <Placeholder />}
          {showSort && <SortButtonAE disabled={disabled} labelFontType={labelFontType} testID={`${testID}-sort-button`} />}
          {showPeriod && <PeriodButtonAE disabled={disabled} testID={`${testID}-sort-button`} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingHorizontal: FILTERS_SIDE, paddingVertical: 12 },
});
