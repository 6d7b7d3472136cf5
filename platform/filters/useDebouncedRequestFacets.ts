import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { switchMap, timer } from 'rxjs';
import type { Maybe } from '@/platform/api/generated/schema';
import type { FilterId, SelectedFacets } from '@/platform/constants/filters';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { ask } from './ask';
import { type Facet, mergeFacets, withSelection } from './facets';
import { listings } from './listings';

const QUIET_TIME = 800;

type CountedPage = {
  meta: { offset: number; limit: number; total: number };
  facets: readonly Facet[];
  /** Items found; only events are listed here */
  items: readonly { date: Maybe<{ start: Maybe<string> }> }[];
};

/** What each choice of filters would show. The backend is asked once a few choices are made, and only the last answer counts. */
export function useDebouncedRequestFacets(filterId: FilterId, initialFacets: readonly Facet[]) {
  const client = useApolloClient();
  const [nextPage, setNextPage] = useState<CountedPage>({ meta: { offset: 0, limit: 0, total: 0 }, facets: initialFacets, items: [] });
  const { activity, error: facetsError, ask: request, retry } = useLatestRequest('loading', 'Facets loading error: ');

  function debouncedLoadFacets(variables: { filters: object; facets: SelectedFacets }) {
    const query = listings[filterId].facets;
    if (!query) throw new Error(`Nothing counts the filters of ${filterId}`);
    // The choice is seen at once, and the next one builds on it.
    setNextPage((known) => ({ ...known, facets: withSelection(known.facets, variables.facets) }));
    const count = () => timer(QUIET_TIME).pipe(switchMap(() => ask(client, query, variables)));
    void request('loading', count, ({ meta, facets, items }) => {
      setNextPage((known) => ({
        meta: meta ?? known.meta,
        facets: mergeFacets(known.facets, facets, variables.facets) ?? known.facets,
        items: items ?? [],
      }));
      return meta === undefined || facets === undefined;
    });
  }
  return { facetsData: { nextPage }, facetsLoading: activity !== undefined, facetsError, debouncedLoadFacets, countAgain: retry };
}
