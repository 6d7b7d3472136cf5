import { makeVar, type ReactiveVar } from '@apollo/client';
import { useEffect, useId, useState } from 'react';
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

/** The store of the list that calls, and the tag that its filter page finds it by. It is empty until the list begins. */
export function useFilterDataStore() {
  const tag = useId();
  const [store] = useState(() => makeVar<FilterData>({}));
  useEffect(() => {
    filterDataStore.set(tag, store);
    return () => void filterDataStore.delete(tag);
  }, [tag, store]);
  return { tag, store };
}

/** What is written for a list that has gone reaches nobody. */
export const getFilterDataStore = (tag: string): ReactiveVar<FilterData> => filterDataStore.get(tag) ?? makeVar<FilterData>({});

/** What stands fixed replaces what was chosen; a facet without a choice goes. */
export const withFixedFacets = (facets: SelectedFacets, fixedFacets?: SelectedFacets): SelectedFacets =>
  Object.fromEntries(Object.entries({ ...facets, ...fixedFacets }).filter(([, ids]) => ids?.length));
