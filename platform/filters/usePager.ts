import type { ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { isEqual } from 'es-toolkit/predicate';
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
  /** How far the backend's list was read. Behind that stand older items, or copies on the device, until it is read on. */
  end: number;
  total: number;
  facets: readonly Facet[];
  /** Tags of the chosen filters, which stay on show where an answer brings no facets */
  tags: readonly FilterTag[];
  /** Whether somebody asked for what is not there yet. For a list that is only loaded anew, nobody waits. */
  isAwaited: boolean;
};

const noItems = { items: [], end: 0, total: 0, isAwaited: true };
const emptyPage = { ...noItems, facets: [], tags: [] };

/** The pages of one list. It shows the answer to what was asked last, and no other. */
export function usePager<Item extends ListItem>(filterId: FilterId) {
  const client = useApolloClient();
  const isOffline = useInternetContext().isInternetReachable === false;
  const { page: query, hasLiveProgress, isOfflineAvailable } = listings[filterId];
  const isFromDevice = isOffline && isOfflineAvailable === true;
  const [page, setPage] = useState<Page<Item>>(emptyPage);
  const { activity, error, isRetried, ask: request, retry } = useLatestRequest<'loading' | 'reading copies'>('loading');
  const latest = useRef<PageVariables>(undefined);

  function load(variables: PageVariables, isNew = false) {
    latest.current = variables;
    console.debug('Load a page of a list', filterId, withoutWords(variables));
    // The device's items stand in for a backend that gives no answer, until that is back.
    const standIn = async (error: unknown) => {
      const kept = isNew && isOfflineAvailable && !isRefusal(error) ? await loadOfflineContent(variables) : undefined;
      if (!kept?.copies.length) throw error;
      return kept;
    };
    const answer = () => (isFromDevice ? loadOfflineContent(variables) : ask(client, query, variables).pipe(catchError(standIn)));
    void request(isFromDevice ? 'reading copies' : 'loading', answer, (given) => {
      const asked = variables.page.offset + variables.page.limit;
      setPage((known) => {
        const merged = mergeFacets(known.facets, given.facets, variables.facets);
        const controls = { facets: merged ?? known.facets, tags: merged ? getFilterTags(merged, filterId) : known.tags, isAwaited: false };
        if ('copies' in given) {
          // Copies replace copies, and whoever reads on keeps what is there.
          const all = addPage(known.items.slice(0, Math.max(known.end, variables.page.offset)), given.copies as Item[]);
          return { ...controls, items: isFromDevice ? all.slice(0, asked) : all, end: known.end, total: all.length };
        }
        const items = (given.items ?? []) as readonly Item[];
        // Where that failed, the list goes on behind the items that have come.
        const { offset, limit, ...meta } = given.meta ?? { offset: variables.page.offset, limit: items.length, total: known.total };
        const end = offset + limit;
        // Where the backend counts more than it serves, its list ends with an empty page.
        const total = limit > 0 ? meta.total : end;
        // A backend may give less at once than was asked for.
        const rest = known.items.slice(end, Math.min(asked, total));
        const all = addPage(known.items.slice(0, offset), [...items, ...rest]);
        // Whoever has read all of it has nothing left to load, unless something has moved.
        const isWhole = known.end >= total && all.length === total && isEqual(all.map(idOf), known.items.map(idOf));
        return { ...controls, items: all, end: isWhole ? total : end, total };
      });
      return 'copies' in given ? !isFromDevice : given.facets === undefined || given.meta === undefined;
    });
  }

  function refetch(isWhole: boolean) {
    const variables = latest.current;
    if (!variables || (isOffline && (page.end > 0 || !isOfflineAvailable))) return;
    const { offset, limit } = variables.page;
    if (!isWhole) setPage((known) => ({ ...known, isAwaited: true }));
    load({ ...variables, page: { offset: 0, limit: isWhole ? offset + limit : limit } }, page.isAwaited && page.items.length === 0);
  }

  const refetchShown = () => refetch(true);
  // Where only the next page is missing, the pages before it are as old as any.
  const lacksNextPage = page.isAwaited && page.items.length > 0;
  useReloadAfterOutage(refetchShown, activity === 'loading' || (isRetried && !lacksNextPage));

  useEffect(() => {
    if (!hasLiveProgress) return;
    return progressListener.add(({ uuid, progress, status }) => {
      const update = (item: Item) => (uuid && item.uuid === uuid ? { ...item, progress, status } : item);
      setPage((known) => ({ ...known, items: known.items.map(update) }));
    });
  }, [hasLiveProgress]);

  return {
    // Without internet, copies are read on behind all that is on show.
    page: isFromDevice ? { ...page, end: Math.max(page.end, page.items.length) } : page,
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
      // What was being loaded anew comes along with the next page, and so does what a short answer has left out.
      const isRenewed = offset > 0 && !isOffline && latest.current?.page.offset === 0 && (activity !== undefined || error !== undefined);
      const start = isRenewed ? 0 : offset;
      const shown = offset > 0 ? Math.max(offset, page.items.length) : 0;
      load({ ...variables, page: { offset: start, limit: shown + limit - start } }, offset === 0);
    },
    retry,
    /** Loads the first page again while the old one stays. */
    refetchData: () => refetch(false),
    /** Loads as much again as was asked for, so that whoever has read on keeps the place. */
    refetchShown,
  };
}

const idOf = ({ id }: ListItem) => id;

/** What somebody has typed stays out of the log. */
const withoutWords = ({ filters, ...variables }: PageVariables) => ({ ...variables, filters: { ...filters, search: undefined } });
