import { createContext, type ReactNode, use } from 'react';
import type { Filters } from './useFilters';

/** There is none around a hero that stands above no list. */
export const FiltersContext = createContext<Filters | undefined>(undefined);

export const FiltersContextProvider = ({ data, children }: { data: Filters; children: ReactNode }) => (
  <FiltersContext value={data}>{children}</FiltersContext>
);

/** The list that the calling control belongs to */
export function useFiltersContext(): Filters {
  const filters = use(FiltersContext);
  if (!filters) throw new Error('A control of a list stands outside of it');
  return filters;
}
