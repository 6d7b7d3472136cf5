import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { setApplicationType } from '@/platform/config/store';
import { createTestClient } from '@/testing/client';
import { useOptionsPager } from './useOptionsPager';
import { useOptionsReducer } from './useOptionsReducer';
import { loadAllCities, loadAllCountries } from './workplaceOptions';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
beforeEach(() => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('whole lists are loaded, without regions, and a total that is too high ends', async () => {
  const all = Array.from({ length: 21 }, (_, index) => ({ id: String(index), name: null, parent: index === 3 ? '0' : '3' }));
  const pageOf = (field: string, total: number) => (variables: Record<string, { offset: number; limit: number }>) => {
    const { offset, limit } = variables.page!;
    const items = all.slice(offset, offset + limit).map((item) => ({ code: null, phoneCode: null, states: null, ...item }));
    return { [field]: { items, meta: { offset, limit, total } } };
  };
  const { client, sent } = await createTestClient({ Countries: pageOf('countries', 21), Cities: pageOf('cities', 1000) });
  expect(await loadAllCountries(client)).toHaveLength(20);
  expect(await loadAllCities(client, { country: ['4'] })).toHaveLength(21);
  expect(sent.map(({ name, variables }) => [name, variables.page.offset, variables.filters])).toEqual([
    ['Countries', 0, undefined],
    ['Countries', 20, undefined],
    ['Cities', 0, { country: ['4'] }],
    ['Cities', 20, { country: ['4'] }],
    ['Cities', 21, { country: ['4'] }],
  ]);
});

test('a first page replaces what a paged list holds, later ones are added', () => {
  const { result } = renderHook(() => useOptionsReducer<string>());
  const { onNextPage, onClear, onFirstPage } = result.current;
  act(() => onNextPage({ items: ['a'], meta: { offset: 0, limit: 15, total: 2 } }));
  act(() => onNextPage({ items: ['b'], meta: { offset: 20, limit: 20, total: 2 } }));
  expect(result.current.state).toEqual({ items: ['a', 'b'], meta: { total: 2 }, isLoading: false, nextPage: { offset: 40, limit: 20 } });
  act(() => onNextPage({ items: ['c'], meta: { offset: 0, limit: 20, total: 1 } }));
  expect(result.current.state.items).toEqual(['c']);
  act(() => onFirstPage());
  expect(result.current.state).toMatchObject({ items: [], isLoading: true });
  act(() => onClear());
  expect(result.current.state).toMatchObject({ items: [], isLoading: false });
});

const other = 'more.section.other';
test.each([
  ['cities', { country: ['4'], state: '' }, []],
  ['cities', { country: ['4'] }, ['Lyon']],
  ['retailers', {}, [other]],
  ['doors', { city: '7' }, ['Lyon', other]],
] as const)('a dropdown of %s with %j chosen offers %j', async (name, filters, offered) => {
  const list = { items: [{ id: '1', uuid: '1', name: 'Lyon', retailer: null }], meta: { offset: 0, limit: 20, total: 1 } };
  const { client } = await createTestClient({ Cities: () => ({ cities: list }), Doors: () => ({ doors: list }) });
  const wrapper = ({ children }: { children: ReactNode }) => <ApolloProvider client={client}>{children}</ApolloProvider>;
  const { result } = renderHook(() => useOptionsPager(name, [], filters as never), { wrapper });
  await waitFor(() => expect([result.current.isLoading, result.current.items.map((item) => item.name)]).toEqual([false, offered]));
});
