import type { ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { catchError } from 'rxjs';
import { isRefusal } from '@/platform/auth/isRefusal';
import type { FilterId } from '@/platform/constants/filters';
import { addPage } from '@/platform/utils/addPage';
import { progressListener } from '@/platform/utils/appEvents';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useReloadAfterOutage } from '@/platform/utils/screenFocus';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { ask } from './ask';
import { type Facet, type FilterTag, getFilterTags, mergeFacets, withSelection } from './facets';
import { type ListItem, listings, type PageVariables } from './listings';
import { loadOfflineContent } from './loadOfflineContent';

type Page<Item> = {
  items: readonly Item[];
  meta: { offset: number; limit: number; total: number };
  facets: readonly Facet[];
  /** Tags of the chosen filters, which stay on show where an answer brings no facets */
  tags: readonly FilterTag[];
  /** Whether somebody asked for what is not there yet. For a list that is only loaded anew, nobody waits. */
  isAwaited: boolean;
  /** Whether the backend gave it: copies on the device never take the place of such a list. */
  isFromBackend: boolean;
};

const noItems = { items: [], meta: { offset: 0, limit: 0, total: 0 }, isAwaited: true, isFromBackend: false };
const emptyPage = { ...noItems, facets: [], tags: [] };

/** The pages of one list. It shows the answer to what was asked last, and no other. */
export function usePager<Item extends ListItem>(filterId: FilterId) {
  const client = useApolloClient();
  const isOffline = useInternetContext().isInternetReachable === false;
  const { page: query, hasLiveProgress, isOfflineAvailable } = listings[filterId];
  const [page, setPage] = useState<Page<Item>>(emptyPage);
  const { activity, error, isRetried, ask: request, retry } = useLatestRequest('loading');
  const latest = useRef<PageVariables>(undefined);

  function load(variables: PageVariables, isNew = false) {
    latest.current = variables;
    console.debug('Load a page of a list', filterId, withoutWords(variables));
    // The device's items stand in for a backend that gives no answer, until that is back.
    const standIn = async (error: unknown) => {
      const all = { ...variables, page: { offset: 0, limit: Infinity } };
      const kept = isNew && isOfflineAvailable && !isRefusal(error) ? await loadOfflineContent(all) : undefined;
      if (!kept?.items.length) throw error;
      return { ...kept, meta: undefined };
    };
    const answer = () =>
      isOffline && isOfflineAvailable ? loadOfflineContent(variables) : ask(client, query, variables).pipe(catchError(standIn));
    void request('loading', answer, ({ items, facets, meta, ...source }) => {
      setPage((known) => {
        // Where that failed, the list goes on behind the items that have come.
        const { offset, limit, total } = meta ?? { offset: variables.page.offset, limit: items?.length ?? 0, total: known.meta.total };
        const merged = mergeFacets(known.facets, facets, variables.facets);
        const shown = addPage(known.items.slice(0, offset), (items ?? []) as readonly Item[]);
        // A backend may give less at once than was asked for. What had been read beyond that stays.
        const isShort = limit < variables.page.limit && offset + limit < Math.min(total, known.meta.offset + known.meta.limit);
        return {
          items: isShort ? addPage(shown, known.items.slice(offset + limit)) : shown,
          meta: isShort ? { ...known.meta, total } : { offset, limit, total },
          facets: merged ?? known.facets,
          tags: merged ? getFilterTags(merged, filterId) : known.tags,
          isAwaited: false,
          isFromBackend: known.isFromBackend || !('isKept' in source),
        };
      });
      return facets === undefined || meta === undefined;
    });
  }

  function refetch(isWhole: boolean) {
    const variables = latest.current;
    if (!variables || (isOffline && (page.isFromBackend || !isOfflineAvailable))) return;
    const { offset, limit } = variables.page;
    if (!isWhole) setPage((known) => ({ ...known, isAwaited: true }));
    load({ ...variables, page: { offset: 0, limit: isWhole ? offset + limit : limit } });
  }

  const refetchShown = () => refetch(true);
  // Where only the next page is missing, the pages before it are as old as any.
  const lacksNextPage = page.isAwaited && page.items.length > 0;
  useReloadAfterOutage(refetchShown, activity !== undefined || (isRetried && !lacksNextPage));

  useEffect(() => {
    if (!hasLiveProgress) return;
    return progressListener.add(({ uuid, progress, status }) => {
      const update = (item: Item) => (uuid && item.uuid === uuid ? { ...item, progress, status } : item);
      setPage((known) => ({ ...known, items: known.items.map(update) }));
    });
  }, [hasLiveProgress]);

  return {
    page,
    isLoading: page.isAwaited && activity !== undefined,
    error: page.isAwaited ? (error as ErrorLike | undefined) : undefined,
    debouncedLoadData({ variables }: { variables: PageVariables }) {
      setPage((known) => {
        if (variables.page.offset > 0) return { ...known, isAwaited: true };
        // The facets stay on show, or the chip just pressed would vanish. The next choice builds on them, whatever comes of this one.
        const facets = withSelection(known.facets, variables.facets ?? {});
        return { ...noItems, facets, tags: facets.length > 0 ? getFilterTags(facets, filterId) : known.tags };
      });
      const { offset, limit } = variables.page;
      // What was being loaded anew comes along with the next page.
      const isRenewed = offset > 0 && !isOffline && latest.current?.page.offset === 0 && (activity !== undefined || error !== undefined);
      load(isRenewed ? { ...variables, page: { offset: 0, limit: offset + limit } } : variables, offset === 0);
    },
    retry,
    /** Loads the first page again while the old one stays. */
    refetchData: () => refetch(false),
    /** Loads as much again as was asked for, so that whoever has read on keeps the place. */
    refetchShown,
  };
}

/** What somebody has typed stays out of the log. */
const withoutWords = ({ filters, ...variables }: PageVariables) => ({ ...variables, filters: { ...filters, search: undefined } });
