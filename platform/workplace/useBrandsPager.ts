/*
 * Loads brands page by page and keeps them in the options reducer. The first page is asked for
 * after mounting, later ones through onLoadMore, at the offset that the reducer derived from the
 * page before. Either way the answer goes to onNextPage and a failure to the error state.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import type { PageInput } from '@/platform/api/generated/schema';
import { PageOptionBrandsDocument } from '@/platform/api/operations';
import { OPTIONS_PAGE_SIZE } from './workplaceOptions';
import { useOptionsReducer } from './useOptionsReducer';

type Option = { id: string; name: string | null };

const toOptions = (items: readonly Option[]) => items.map((item) => ({ ...item, name: item.name ?? '' }));

async function loadPage(client: ApolloClient, page: PageInput) {
  const variables = { page, ignoreBrandsTargeting: true };
  const { data } = await client.query({ query: PageOptionBrandsDocument, variables, fetchPolicy: 'no-cache' });
  // An answer without a page counts as an empty one, which still ends the loading state.
  return data?.nextPage ?? {};
}

/** All brands for a dropdown, a page at a time. Until some have arrived, it offers those that are known. */
export function useBrandsPager(preloaded: readonly Option[]) {
  const client = useApolloClient();
  const { state, onNextPage } = useOptionsReducer<Option>();
  const [error, setError] = useState<unknown>();
  useEffect(() => {
    loadPage(client, { offset: 0, limit: OPTIONS_PAGE_SIZE }).then(onNextPage, setError);
  }, [client, onNextPage]);
  // Thrown while rendering, because a rejected promise alone would not reach an error boundary.
  if (error) throw error;

  const preloadedItems = toOptions(preloaded);
  return {
    items: state.items.length === 0 ? preloadedItems : toOptions(state.items),
    preloadedItems,
    totalCount: state.meta.total,
    isLoading: state.isLoading,
    onLoadMore: () => void loadPage(client, state.nextPage).then(onNextPage, setError),
  };
}
