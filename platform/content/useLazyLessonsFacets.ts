import { useState } from 'react';
import { type FacetItemDataFragment, useFacetsLessonsLazyQuery } from '@/platform/api/operations';
import { filterFacets, lacksFacets } from './facets';
import { warnOfFailure } from './listResult';

type Lists = { typeFacets?: FacetItemDataFragment[]; brandFacets?: FacetItemDataFragment[] };

/** The tabs of the lessons landing, which stay as they were while new ones load */
export function useLazyLessonsFacets() {
  const [lists, setLists] = useState<Lists>({});
  const [fetchFacets, { data, loading, error }] = useFacetsLessonsLazyQuery({
    fetchPolicy: 'no-cache',
    onCompleted: ({ nextPage }) => {
      if (nextPage?.facets)
        setLists({ typeFacets: filterFacets(nextPage.facets, 'lessonCategory'), brandFacets: filterFacets(nextPage.facets, 'brand') });
    },
    onError: warnOfFailure,
  });
  return {
    typeFacets: lists.typeFacets,
    brandFacets: lists.brandFacets,
    fetchFacets,
    loading,
    error: error ?? lacksFacets(data?.nextPage),
  };
}
