/*
 * Gives the items of one kind of bookmark, from the device's copies or from a backend query. A
 * facet that carries copies starts no request; one without them triggers the lazy query for its
 * id.
 */
import { useEffect, useState } from 'react';
import { usePageBookmarksLazyQuery } from '@/platform/api/operations';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { FilterItems } from '@/platform/constants/filters';
import { BOOKMARKS_CARDS_LIMIT } from '@/platform/constants/limits';
import { sortingLastAdded } from '@/platform/filters/sorting';
import type { LibraryFacet } from './useBookmarksFacets';

/** The newest bookmarks of a kind. The device's copies of them make way for the backend's list once that is there. */
export function useBookmarksByBundle(facet: LibraryFacet) {
  const [copies, setCopies] = useState(facet.kept);
  // Setting state while rendering makes React render again at once. The comparison is by identity,
  // so a caller that built a new array on every render would never let this settle.
  if (facet.kept && facet.kept !== copies) setCopies(facet.kept);
  const [load, { data, loading, error, refetch }] = usePageBookmarksLazyQuery({
    fetchPolicy: 'network-only',
    onError: (failure) => console.warn(JSON.stringify(failure)),
  });
  useEffect(() => {
    const { id, kept } = facet;
    if (kept || !id) return;
    void load({
      variables: {
        facets: { [FilterItems.Type]: [id] },
        page: { offset: 0, limit: BOOKMARKS_CARDS_LIMIT },
        sorting: sortingLastAdded,
      },
    });
  }, [load, facet]);
  const shown = (data?.nextPage?.items ?? copies) as readonly unknown[] | undefined as readonly CardItem[] | undefined;
  // An empty list is truthy and so counts as shown: loading and error are withheld for it, as they
  // are while copies are on screen.
  return { items: shown ?? [], loading: loading && !shown, error: shown ? undefined : error, refetch };
}
