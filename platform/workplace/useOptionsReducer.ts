/*
 * Holds a paged list together with the page to ask for next. Callers announce a new list with
 * onFirstPage, hand each answer to onNextPage and send the next request with nextPage; the reducer
 * itself loads nothing.
 */
import { type Dispatch, useReducer, useState } from 'react';
import { addPage } from '@/platform/utils/addPage';
import { OPTIONS_PAGE_SIZE } from './workplaceOptions';

type Page<Item> = { items?: readonly Item[] | null; meta?: { offset?: number; limit?: number; total?: number } | null };

type State<Item> = {
  items: readonly Item[];
  meta: { total: number };
  isLoading: boolean;
  /** Page to ask for next */
  nextPage: { offset: number; limit: number };
};

type Action<Item> = { type: 'new' | 'clear' } | { type: 'loading'; isLoading: boolean } | { type: 'next'; page: Page<Item> };

const toFirstState = <Item>(limit: number, isLoading = true): State<Item> => ({
  items: [],
  meta: { total: 0 },
  isLoading,
  nextPage: { offset: 0, limit },
});

function reduce<Item extends { id: string }>(state: State<Item>, action: Action<Item>): State<Item> {
  // The page size lives in nextPage alone, so each reset has to carry it over.
  const { limit } = state.nextPage;
  switch (action.type) {
    case 'new':
      return toFirstState(limit);
    case 'clear':
      return toFirstState(limit, false);
    case 'loading':
      return { ...state, isLoading: action.isLoading };
    case 'next': {
      const { items, meta } = action.page;
      // A page at offset 0 replaces the list, so a repeated first page doesn't double it. Without
      // meta, or with a limit of 0, its items are added instead.
      const isFirst = meta?.offset === 0 && (meta.limit ?? 0) > 0;
      return {
        items: addPage(isFirst ? [] : state.items, items ?? []),
        meta: { total: meta?.total ?? 0 },
        isLoading: false,
        nextPage: { offset: (meta?.offset ?? 0) + limit, limit },
      };
    }
  }
}

const toActions = <Item>(dispatch: Dispatch<Action<Item>>) => ({
  onLoading: (isLoading = true) => dispatch({ type: 'loading', isLoading }),
  onClear: () => dispatch({ type: 'clear' }),
  onFirstPage: () => dispatch({ type: 'new' }),
  onNextPage: (page: Page<Item>) => dispatch({ type: 'next', page }),
});

/** A list that is loaded a page at a time. Its functions never change, so effects can depend on them. */
export function useOptionsReducer<Item extends { id: string }>(limit = OPTIONS_PAGE_SIZE) {
  const [state, dispatch] = useReducer(reduce<Item>, limit, (size) => toFirstState<Item>(size));
  // The initializer runs for the first render only, and dispatch is stable, so the same functions
  // serve for the life of the component.
  const [actions] = useState(() => toActions(dispatch));
  return { state, ...actions };
}
