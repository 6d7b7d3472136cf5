import { makeVar, type ReactiveVar } from '@apollo/client';
import type { SortingInput } from '@/platform/api/generated/schema';
import type { SelectedFacets } from '@/platform/constants/filters';

/** What a list is asked for; every write makes it load anew. */
export type FilterData = {
  filters?: object;
  sorting?: SortingInput;
  facets?: SelectedFacets;
  /** Facets that hold whatever is chosen or cleared */
  fixedFacets?: SelectedFacets;
};

const filterDataStore = new Map<string, ReactiveVar<FilterData>>();

/** The store of one list on the screen, by its tag. It is empty until the list begins. */
export function getFilterDataStore(tag: string): ReactiveVar<FilterData> {
  const known = filterDataStore.get(tag);
  if (known) return known;
  const created = makeVar<FilterData>({});
  filterDataStore.set(tag, created);
  return created;
}

export const removeFilterData = (tag: string): void => void filterDataStore.delete(tag);

/** What stands fixed replaces what was chosen; a facet without a choice goes. */
export const withFixedFacets = (facets: SelectedFacets, fixedFacets?: SelectedFacets): SelectedFacets =>
  Object.fromEntries(Object.entries({ ...facets, ...fixedFacets }).filter(([, ids]) => ids?.length));
