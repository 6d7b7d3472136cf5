import { useState } from 'react';
import type { FacetDataFragment, FacetItemDataFragment } from '@/platform/api/operations';

type Facets = readonly FacetDataFragment[] | null | undefined;

const findFacet = (facets: Facets, field: string) => facets?.find((facet) => facet.field === field);
const withCount = (facet?: FacetDataFragment) => facet && (facet.items ?? []).filter(({ count }) => count);

/** The choices of a facet that lead to something */
export const filterFacets = (facets: Facets, field: string): FacetItemDataFragment[] | undefined => withCount(findFacet(facets, field));

/** Whether an answer came without its facets: nobody knows then what there is. */
export const lacksFacets = (page?: { facets: Facets } | null): boolean => Boolean(page) && page?.facets === undefined;

type StickyFacets = { kept: Partial<Record<string, FacetDataFragment>>; keep: (facet: FacetDataFragment) => void };

/** Remembers the last facet found for each field, so that tabs don't vanish while new ones load. */
export function useStickyFacets(): StickyFacets {
  const [kept, setKept] = useState<StickyFacets['kept']>({});
  return { kept, keep: (facet) => setKept((known) => ({ ...known, [facet.field]: facet })) };
}

export function useFilteredFacets(facets: Facets, field: string, store?: StickyFacets): FacetItemDataFragment[] | undefined {
  const found = findFacet(facets, field);
  if (found && store && store.kept[field] !== found) store.keep(found);
  return withCount(found ?? store?.kept[field]);
}
