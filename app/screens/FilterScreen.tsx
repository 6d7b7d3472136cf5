import { FilterScreenComponents as Filter } from '@/platform/screens/listing/filter/FilterScreenComponents';
import { FilterScreenWrapper } from '@/platform/screens/listing/filter/FilterScreenWrapper';

/** The filters of a list, with what each choice would show */
export const FilterScreen = () => (
  <FilterScreenWrapper>
    <Filter.Collections />
    <Filter.AppliedFilters />
    <Filter.FacetsAccordion />
  </FilterScreenWrapper>
);
