import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import type { CitiesFiltersInput, DoorsFiltersInput, Maybe, PageInput, RetailersFiltersInput } from '@/platform/api/generated/schema';
import { CitiesDocument, DoorsDocument, PageOptionBrandsDocument, RetailersDocument } from '@/platform/api/operations';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { useOtherOption } from './otherOption';
import { useOptionsReducer } from './useOptionsReducer';
import { filterCountries, loadAllCountries, OPTIONS_PAGE_SIZE } from './workplaceOptions';

type Option = { id: string; name: Maybe<string> };
type Country = Option & { parent?: string | null };

const withName = <Item extends Option>(item: Item) => ({ ...item, name: item.name ?? '' });
const listOf = (item?: Option | null) => (item ? [withName(item)] : []);

type Settings = {
  /** Values sent with every request. Others begin a new list. */
  variables: object;
  /** Whether a new list is asked for at once, waits for a further choice, or leaves the old one in its place */
  start?: 'load' | 'wait' | 'keep';
  fetchPolicy?: 'no-cache' | 'network-only';
};

/** A list for a dropdown, a page at a time */
function useOptionPages(query: TypedDocumentNode<object, never>, { variables, start = 'load', fetchPolicy = 'no-cache' }: Settings) {
  const client = useApolloClient();
  const { state, onFirstPage, onNextPage } = useOptionsReducer<Option>();
  const { error, ask, stop } = useLatestRequest();

  const load = (page: PageInput) =>
    ask(
      'loading',
      () => client.query({ query: query as TypedDocumentNode<object, OperationVariables>, variables: { page, ...variables }, fetchPolicy }),
      ({ data }) => {
        const [list] = Object.values(data ?? {}) as Parameters<typeof onNextPage>;
        onNextPage(list ?? {});
      },
    );

  const begin = useEffectEvent(() => {
    if (start === 'keep') return;
    onFirstPage();
    if (start === 'load') void load({ offset: 0, limit: OPTIONS_PAGE_SIZE });
    else stop();
  });
  const wanted = JSON.stringify(variables);
  useEffect(() => begin(), [wanted]);

  return {
    items: state.items.map(withName),
    totalCount: state.meta.total,
    isLoading: state.isLoading && !error,
    onLoadMore: () => void load(state.nextPage),
    error,
  };
}

/** Brands for a dropdown, a page at a time. Until some have arrived, it offers those that are known. */
export function useBrandsPager(preloaded: readonly Option[], ignoreBrandsTargeting = false) {
  const { items, error, ...pages } = useOptionPages(PageOptionBrandsDocument, { variables: { ignoreBrandsTargeting } });
  // A further page that fails takes nothing away.
  if (error && items.length === 0 && preloaded.length === 0) {
    console.error('Brands loading error: ', error);
    throw error;
  }
  const preloadedItems = preloaded.map(withName);
  return { ...pages, items: items.length > 0 ? items : preloadedItems, preloadedItems };
}

/** All countries at once, or those of the given list */
export function useCountriesPager(preloaded: readonly Country[], override?: readonly Country[]) {
  const client = useApolloClient();
  const [loaded, setLoaded] = useState<readonly Country[]>();
  useEffect(() => {
    loadAllCountries(client, 'no-cache').then(setLoaded, (error: unknown) => console.warn('The countries are not loaded', error));
  }, [client]);
  const items = filterCountries(override ?? (loaded?.length ? loaded : preloaded)).map(withName);
  return { items, preloadedItems: preloaded.map(withName), totalCount: (override ?? items).length, isLoading: !loaded };
}

/** Cities of a country, or of one of its states, a page at a time */
export function useCitiesPager(preloaded: Option | null | undefined, filters: CitiesFiltersInput) {
  const [preloadedItems] = useState(() => listOf(preloaded));
  const hasCountry = Boolean(filters.country?.length);
  const start = hasCountry && filters.state !== '' ? 'load' : 'wait';
  const { items, error: _, ...pages } = useOptionPages(CitiesDocument, { variables: { filters }, start });
  return { ...pages, items: items.length > 0 && hasCountry ? items : preloadedItems, preloadedItems };
}

/** Retailers of a country, a page at a time, and the other option */
export function useRetailers(preloaded: Option | null | undefined, filters: RetailersFiltersInput) {
  const [known] = useState(() => listOf(preloaded));
  const other = useOtherOption();
  const hasCountry = Boolean(filters.country?.length);
  const { items, totalCount, isLoading, onLoadMore } = useOptionPages(RetailersDocument, {
    variables: { filters },
    start: hasCountry ? 'load' : 'wait',
    fetchPolicy: 'network-only',
  });
  return {
    items: [...(items.length > 0 && hasCountry ? items : known), other],
    preloadedItems: known.length > 0 ? [...known, other] : [],
    totalCount: totalCount + 1,
    isLoading,
    onLoadMore,
  };
}

/** Shops of a city or a retailer, a page at a time, and the other option */
export function useDoorsPager(preloaded: Option | null | undefined, filters: DoorsFiltersInput) {
  const [preloadedItems] = useState(() => listOf(preloaded));
  const other = useOtherOption();
  const isChosen = Boolean(filters.city || filters.retailer);
  const { items, totalCount, isLoading, onLoadMore } = useOptionPages(DoorsDocument, {
    variables: { filters },
    start: isChosen ? 'load' : 'keep',
  });
  return {
    items: [...(items.length > 0 || isChosen ? items : preloadedItems), other],
    preloadedItems,
    totalCount: totalCount + 1,
    isLoading,
    onLoadMore,
  };
}
