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
};

type Activity = 'loading' | 'renewal';

const noMeta = { offset: 0, limit: 0, total: 0 };
const emptyPage = { items: [], meta: noMeta, facets: [], tags: [] };

/** The pages of one list. It shows the answer to what was asked last, and no other. */
export function usePager<Item extends ListItem>(filterId: FilterId) {
  const client = useApolloClient();
  const { isInternetReachable } = useInternetContext();
  const { page: query, hasLiveProgress, isOfflineAvailable } = listings[filterId];
  const [page, setPage] = useState<Page<Item>>(emptyPage);
  const { activity, error, failed, ask: request, retry } = useLatestRequest<Activity>('loading');
  const latest = useRef<PageVariables>(undefined);

  function load(variables: PageVariables, what: Activity = 'loading', isNew = false) {
    latest.current = variables;
    const isOffline = isOfflineAvailable && isInternetReachable === false;
    console.debug('Load a page of a list', filterId, withoutWords(variables));
    // The device's items stand in for a backend that gives no answer, until that is back.
    const standIn = async (error: unknown) => {
      const all = { ...variables, page: { offset: 0, limit: Infinity } };
      const kept = isNew && isOfflineAvailable && !isRefusal(error) ? await loadOfflineContent(all) : undefined;
      if (!kept?.items.length) throw error;
      return { ...kept, meta: undefined };
    };
    const answer = () => (isOffline ? loadOfflineContent(variables) : ask(client, query, variables).pipe(catchError(standIn)));
    void request(what, answer, ({ items, facets, meta }) => {
      const offset = meta?.offset ?? variables.page.offset;
      setPage((known) => {
        const merged = mergeFacets(known.facets, facets, variables.facets);
        return {
          items: addPage(known.items.slice(0, offset), (items ?? []) as readonly Item[]),
          // Where that failed, the list still goes on as far as it did.
          meta: meta ?? { ...variables.page, total: known.meta.total },
          facets: merged ?? known.facets,
          tags: merged ? getFilterTags(merged, filterId) : known.tags,
        };
      });
      return facets === undefined || meta === undefined;
    });
  }

  function refetch(isWhole: boolean) {
    const variables = latest.current;
    if (!variables || (isInternetReachable === false && !isOfflineAvailable)) return;
    const { offset, limit } = variables.page;
    load({ ...variables, page: { offset: 0, limit: isWhole ? offset + limit : limit } }, isWhole ? 'renewal' : 'loading');
  }

  const refetchShown = () => refetch(true);
  useReloadAfterOutage(refetchShown);

  useEffect(() => {
    if (!hasLiveProgress) return;
    return progressListener.add(({ uuid, progress, status }) => {
      const update = (item: Item) => (uuid && item.uuid === uuid ? { ...item, progress, status } : item);
      setPage((known) => ({ ...known, items: known.items.map(update) }));
    });
  }, [hasLiveProgress]);

  return {
    page,
    isLoading: activity !== undefined,
    // What could only not be loaded anew is all there.
    error: failed === 'renewal' && page.items.length > 0 ? undefined : (error as ErrorLike | undefined),
    debouncedLoadData({ variables }: { variables: PageVariables }) {
      if (variables.page.offset === 0)
        setPage((known) => {
          // The facets stay on show, or the chip just pressed would vanish. The next choice builds on them, whatever comes of this one.
          const facets = withSelection(known.facets, variables.facets ?? {});
          return { items: [], meta: noMeta, facets, tags: facets.length > 0 ? getFilterTags(facets, filterId) : known.tags };
        });
      load(variables, 'loading', variables.page.offset === 0);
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
