import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';
import { usePageBookmarksLazyQuery } from '@/platform/api/operations';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { FilterItems } from '@/platform/constants/filters';
import { BOOKMARKS_CARDS_LIMIT } from '@/platform/constants/limits';
import { sortingLastAdded } from '@/platform/filters/sorting';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { itemsByBundle, type LibraryFacet } from './useBookmarksFacets';

/** The newest bookmarks of a kind */
export function useBookmarksByBundle({ id, name, count }: LibraryFacet) {
  const { isInternetReachable } = useInternetContext();
  const kept = useReactiveVar(itemsByBundle)[name ?? ''];
  const [load, { data, loading, error, refetch }] = usePageBookmarksLazyQuery({
    fetchPolicy: 'network-only',
    onError: (failure) => console.warn(JSON.stringify(failure)),
  });
  useEffect(() => {
    if (!isInternetReachable || !id) return;
    void load({
      variables: {
        facets: { [FilterItems.Type]: [id] },
        page: { offset: 0, limit: BOOKMARKS_CARDS_LIMIT },
        sorting: sortingLastAdded,
      },
    });
  }, [load, id, count, isInternetReachable]);
  const items = isInternetReachable ? (data?.nextPage?.items ?? []) : ((kept ?? []) as unknown as CardItem[]);
  // Without internet, the device has what there is.
  return { items: items as readonly CardItem[], loading, error: isInternetReachable ? error : undefined, refetch };
}
