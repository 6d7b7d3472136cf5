import { useEffect } from 'react';
import { usePageBookmarksLazyQuery } from '@/platform/api/operations';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { FilterItems } from '@/platform/constants/filters';
import { BOOKMARKS_CARDS_LIMIT } from '@/platform/constants/limits';
import { sortingLastAdded } from '@/platform/filters/sorting';
import type { LibraryFacet } from './useBookmarksFacets';

/** The newest bookmarks of a kind */
export function useBookmarksByBundle({ id, count, kept }: LibraryFacet) {
  const [load, { data, loading, error, refetch }] = usePageBookmarksLazyQuery({
    fetchPolicy: 'network-only',
    onError: (failure) => console.warn(JSON.stringify(failure)),
  });
  const isKept = kept !== undefined;
  useEffect(() => {
    if (isKept || !id) return;
    void load({
      variables: {
        facets: { [FilterItems.Type]: [id] },
        page: { offset: 0, limit: BOOKMARKS_CARDS_LIMIT },
        sorting: sortingLastAdded,
      },
    });
  }, [load, id, count, isKept]);
  const items = (kept ?? data?.nextPage?.items ?? []) as readonly unknown[] as readonly CardItem[];
  return { items, loading, error, refetch };
}
