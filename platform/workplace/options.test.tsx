/*
 * Checks the dropdown lists at three levels: the loaders that fetch a whole list, the reducer that
 * joins pages, and the pager hooks that combine loaded, known and "other" options. The loaders and
 * hooks run against a test client that answers each query by name and records what was sent, so
 * the tests can check the offsets asked for as well as the options offered. The reducer is driven
 * directly, without a client.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { setApplicationType } from '@/platform/config/store';
import { createTestClient } from '@/testing/client';
import { useBrandsPager, useCitiesPager, useCountriesPager, useDoorsPager, useRetailers } from './pagers';
import { useOptionsReducer } from './useOptionsReducer';
import { loadAllCities, loadAllCountries } from './workplaceOptions';

// Jest lifts this call above the imports, so the factory has to load its module with require.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
beforeEach(() => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('whole lists are loaded, without regions, and a total that is too high ends', async () => {
  // One item more than a page of 20, so a second request is needed. Item 3 alone has the parent
  // '0', which marks it as a region among countries.
  const all = Array.from({ length: 21 }, (_, index) => ({ id: String(index), name: null, parent: index === 3 ? '0' : '3' }));
  // The total is given apart from the items, so that a backend can promise more than it has.
  const pageOf = (field: string, total: number) => (variables: Record<string, { offset: number; limit: number }>) => {
    const { offset, limit } = variables.page!;
    const items = all.slice(offset, offset + limit).map((item) => ({ code: null, phoneCode: null, states: null, ...item }));
    return { [field]: { items, meta: { offset, limit, total } } };
  };
  const { client, sent } = await createTestClient({ Countries: pageOf('countries', 21), Cities: pageOf('cities', 1000) });
  // Of 21 countries the region is dropped, which leaves 20; the cities below keep all 21, whatever
  // their parent.
  expect(await loadAllCountries(client)).toHaveLength(20);
  expect(await loadAllCities(client, { country: ['4'] })).toHaveLength(21);
  // The next offset follows from the items received, not from the page size: 20 and then 1 city
  // lead to offset 21. That page is empty and ends the loading, although the total of 1000 is far
  // from reached.
  expect(sent.map(({ name, variables }) => [name, variables.page.offset, variables.filters])).toEqual([
    ['Countries', 0, undefined],
    ['Countries', 20, undefined],
    ['Cities', 0, { country: ['4'] }],
    ['Cities', 20, { country: ['4'] }],
    ['Cities', 21, { country: ['4'] }],
  ]);
});

test('a first page replaces what a paged list holds, later ones are added', () => {
  const { result } = renderHook(() => useOptionsReducer<{ id: string }>());
  // Taken once and used through all later renders, which works only because these functions never
  // change.
  const { onNextPage, onClear, onFirstPage } = result.current;
  act(() => onNextPage({ items: [{ id: 'a' }], meta: { offset: 0, limit: 15, total: 2 } }));
  // The next offset is counted with the hook's own limit of 20, not with the 15 that the first
  // page reported: 0 + 20 gives 20, and this page then leads to 40.
  act(() => onNextPage({ items: [{ id: 'b' }], meta: { offset: 20, limit: 20, total: 2 } }));
  expect(result.current.state).toEqual({
    items: [{ id: 'a' }, { id: 'b' }],
    meta: { total: 2 },
    isLoading: false,
    nextPage: { offset: 40, limit: 20 },
  });
  act(() => onNextPage({ items: [{ id: 'c' }], meta: { offset: 0, limit: 20, total: 1 } }));
  expect(result.current.state.items).toEqual([{ id: 'c' }]);
  act(() => onFirstPage());
  expect(result.current.state).toMatchObject({ items: [], isLoading: true });
  act(() => onClear());
  expect(result.current.state).toMatchObject({ items: [], isLoading: false });
});

const other = 'more.section.other';
const option = (id: number, parent = '3') => ({ id: String(id), name: `Number ${id}`, uuid: null, retailer: null, parent });
/**
 * Its id lies outside the short lists served below, so the name "Known" can only come from the
 * preloaded option.
 */
const known = { ...option(50), name: 'Known' };

async function renderPager<Pager>(usePager: () => Pager, total: number) {
  const list = ({ page }: Record<string, { offset: number; limit: number }>) => ({
    items: Array.from({ length: total }, (_, id) => ({ ...option(id), code: null, phoneCode: null, states: null })).slice(
      page!.offset,
      page!.offset + page!.limit,
    ),
    meta: { ...page, total },
  });
  const { wrapper, sent } = await createTestClient({
    Countries: (variables) => ({ countries: list(variables) }),
    Cities: (variables) => ({ cities: list(variables) }),
    Retailers: (variables) => ({ retailers: list(variables) }),
    Doors: (variables) => ({ doors: list(variables) }),
    // No data makes the query fail, which the last test relies on.
    PageOptionBrands: () => null,
  });
  const { result } = renderHook(usePager, { wrapper });
  return { result, sent };
}

// After the hook come the number of options the backend has, then the expected loading state,
// names and total. Lists that wait for a choice stay loading with a total of 0, plus 1 where
// "other" is offered. A city without shops has an answer, so the known shop gives way and "other"
// stands alone. Given countries count 2 although the region among them is not offered.
test.each([
  ['cities of a state yet to be chosen', () => useCitiesPager(known, { country: ['4'], state: '' }), 1, true, ['Known'], 0],
  ['cities', () => useCitiesPager(known, { country: ['4'] }), 1, false, ['Number 0'], 1],
  ['retailers of no country', () => useRetailers(known, {}), 1, true, ['Known', other], 1],
  ['shops of nowhere', () => useDoorsPager(known, {}), 1, true, ['Known', other], 1],
  ['shops of a city without any', () => useDoorsPager(known, { city: '7' }), 0, false, [other], 1],
  ['countries', () => useCountriesPager([known]), 2, false, ['Number 0', 'Number 1'], 2],
  ['given countries', () => useCountriesPager([known], [option(7), option(8, '0')]), 2, false, ['Number 7'], 2],
])('a dropdown of %s', async (_, usePager, total, isLoading, offered, totalCount) => {
  const { result } = await renderPager<ReturnType<typeof usePager>>(usePager, total);
  await waitFor(() =>
    expect({ ...result.current, items: result.current.items.map(({ name }) => name) }).toMatchObject({
      isLoading,
      items: offered,
      totalCount,
    }),
  );
});

test('the other retailer ends a list that still has a page to come', async () => {
  // The first page brings 20 of 21 retailers, so 21 options are shown with "other", out of a total
  // of 22. "Other" is appended on each render and not stored with the pages, so it stays single
  // and last once the second page arrives.
  const { result, sent } = await renderPager(() => useRetailers(null, { country: ['4'] }), 21);
  await waitFor(() => expect(result.current).toMatchObject({ items: { length: 21 }, totalCount: 22 }));
  act(() => result.current.onLoadMore());
  await waitFor(() => expect(result.current.items).toHaveLength(22));
  expect(result.current.items.filter(({ name }) => name === other)).toHaveLength(1);
  expect(sent.map(({ variables }) => variables.page.offset)).toEqual([0, 20]);
});

test('brands that cannot be loaded end in an error page', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const onError = jest.fn();
  await renderPager(() => {
    // The pager throws while rendering. Caught here, the error reaches the mock and the component
    // stays mounted. Nothing is preloaded, since a known brand would be offered in place of the
    // error.
    try {
      return useBrandsPager([]);
    } catch (error) {
      onError(error);
      return undefined;
    }
  }, 0);
  await waitFor(() => expect(onError).toHaveBeenCalled());
});
