import { FilterItems } from '@/platform/constants/filters';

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
