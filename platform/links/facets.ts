import { FilterItems, type SelectedFacets } from '@/platform/constants/filters';

type ListingParams = { facets?: Record<string, string[]>; filter?: { categoryId: string } };

const facetNames = [...new Set(Object.values(FilterItems))];

/** The filters that a link gives a listing. Links may put a prefix before a facet's name. */
export function getFacetsInputSearchParams(query: string, categoryFacet?: FilterItems): ListingParams {
  const facets: Record<string, string[]> = {};
  for (const [name, value] of new URLSearchParams(query)) {
    const facet = facetNames.find((facetName) => name.endsWith(facetName));
    if (facet && value) (facets[facet] ??= []).push(value);
  }
  const categoryId = categoryFacet && facets[categoryFacet]?.[0];
  return { ...(Object.keys(facets).length > 0 && { facets }), ...(categoryId && { filter: { categoryId } }) };
}

/** The query that gives a listing these filters */
export function toQuery(facets: SelectedFacets = {}): string {
  const chosen = Object.entries(facets).flatMap(([name, values = []]) => values.map((value) => [name, value]));
  return chosen.length > 0 ? `?${new URLSearchParams(chosen).toString()}` : '';
}
