import { AppliedFilters } from './AppliedFilters';
import { Collections } from './Collections';
import { FacetsAccordion } from './FacetsAccordion';

/** What a build puts its filter page together from */
export const FilterScreenComponents = { Collections, AppliedFilters, FacetsAccordion };
