import { useState } from 'react';
import { type FacetItemDataFragment, useFacetsLessonsLazyQuery } from '@/platform/api/operations';
import { filterFacets } from './facets';
import { warnOfFailure } from './listResult';

type Lists = { typeFacets?: FacetItemDataFragment[]; brandFacets?: FacetItemDataFragment[] };

/** The tabs of the lessons landing, which stay as they were while new ones load */
export function useLazyLessonsFacets() {
  const [lists, setLists] = useState<Lists>({});
  const [fetchFacets, { loading, error }] = useFacetsLessonsLazyQuery({
    fetchPolicy: 'no-cache',
    onCompleted: ({ nextPage }) => {
      if (nextPage)
        setLists({ typeFacets: filterFacets(nextPage.facets, 'lessonCategory'), brandFacets: filterFacets(nextPage.facets, 'brand') });
    },
    onError: warnOfFailure,
  });
  return { typeFacets: lists.typeFacets, brandFacets: lists.brandFacets, fetchFacets, loading, error };
}
