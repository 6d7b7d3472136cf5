/*
 * Serves several kinds of dropdown from one hook, with a table that says which query each uses,
 * when it may be asked and whether "other" is added. A change of client, list or filters starts
 * over: the reducer is emptied and, if enough is chosen, the first page is requested. Answers pass
 * through a run number before they reach the state, so those for an earlier choice are dropped.
 * Regions and repeated items are removed only on the way out.
 */
import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { uniqBy } from 'es-toolkit/array';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PageInput } from '@/platform/api/generated/schema';
import { CitiesDocument, CountriesDocument, DoorsDocument, PageOptionBrandsDocument, RetailersDocument } from '@/platform/api/operations';
import { isRegion } from '@/platform/utils/isRegion';
import { useOtherOption } from './otherOption';
import { useOptionsReducer } from './useOptionsReducer';
import { OPTIONS_PAGE_SIZE } from './workplaceOptions';

type Option = { id: string; name: string | null; parent?: string | null };
type Filters = { country?: string[]; state?: string; city?: string; retailer?: string };

type List = {
  query: TypedDocumentNode<object, never>;
  /** Values sent with every request */
  settings?: object;
  /** Whether enough is chosen to ask */
  isReady?: (filters: Filters) => boolean;
  /** Whether to offer "other", for one that the backend does not know */
  hasOther?: boolean;
};

/**
 * For cities, an empty state means that one has yet to be chosen and holds the request back, while
 * an undefined state asks for the whole country.
 */
const lists = {
  brands: { query: PageOptionBrandsDocument, settings: { ignoreBrandsTargeting: true } },
  countries: { query: CountriesDocument },
  cities: { query: CitiesDocument, isReady: ({ country, state }) => Boolean(country?.length) && state !== '' },
  retailers: { query: RetailersDocument, isReady: ({ country }) => Boolean(country?.length), hasOther: true },
  doors: { query: DoorsDocument, isReady: ({ city, retailer }) => Boolean(city || retailer), hasOther: true },
} satisfies Record<string, List>;

const toOptions = (items: readonly Option[]) => items.filter((item) => !isRegion(item)).map((item) => ({ ...item, name: item.name ?? '' }));

async function loadPage(client: ApolloClient, { query, settings }: List, page: PageInput, filters?: Filters) {
  const variables = { page, ...settings, ...(filters && { filters }) };
  const { data } = await client.query({
    query: query as TypedDocumentNode<object, OperationVariables>,
    variables,
    fetchPolicy: 'no-cache',
  });
  // Each query names its list differently, so the first field of the answer is taken, whatever it
  // is called.
  const [list] = Object.values(data ?? {}) as Parameters<ReturnType<typeof useOptionsReducer<Option>>['onNextPage']>;
  return list ?? {};
}

/** A list for a dropdown, a page at a time. Until some have arrived, it offers those that are known. */
export function useOptionsPager(name: keyof typeof lists, preloaded: readonly Option[] = [], filters?: Filters) {
  const client = useApolloClient();
  const otherOption = useOtherOption();
  const { state, onClear, onFirstPage, onNextPage } = useOptionsReducer<Option>();
  const [error, setError] = useState<unknown>();
  const latest = useRef(0);
  const list: List = lists[name];

  const load = (page: PageInput) => {
    // The number is fixed when the request leaves. If the filters change meanwhile, latest moves
    // from 0 to 1, and neither the page nor the error of run 0 is taken.
    const run = latest.current;
    const ifWanted =
      <Value>(take: (value: Value) => void) =>
      (value: Value) =>
        run === latest.current && take(value);
    loadPage(client, list, page, filters).then(ifWanted(onNextPage), ifWanted(setError));
  };
  const start = useEffectEvent(() => {
    // Clearing also ends the loading state, as no request follows.
    if (list.isReady?.(filters ?? {}) === false) return onClear();
    onFirstPage();
    load({ offset: 0, limit: OPTIONS_PAGE_SIZE });
  });
  // Compared as text, since callers may pass a new object with the same filters on each render,
  // which would otherwise reload the list every time.
  const wanted = JSON.stringify(filters);
  useEffect(() => {
    start();
    return () => {
      latest.current += 1;
    };
  }, [client, name, wanted]);
  if (error) throw error;

  const other = list.hasOther ? [otherOption] : [];
  // What moved to the next page meanwhile arrives a second time.
  const items = uniqBy(state.items, ({ id }) => id);
  const loaded = toOptions(items);
  // Only regions that have already arrived can be subtracted. With a total of 21, one region
  // loaded and "other" on offer, the count is 21 - 1 + 1 = 21.
  const regions = items.length - loaded.length;
  const preloadedItems = [...toOptions(preloaded), ...other];
  return {
    items: items.length === 0 ? preloadedItems : [...loaded, ...other],
    preloadedItems,
    totalCount: state.meta.total - regions + other.length,
    isLoading: state.isLoading,
    onLoadMore: () => load(state.nextPage),
  };
}
