import { act, renderHook, waitFor } from '@testing-library/react';
import { setApplicationType, setPlatformConstants } from '@/platform/config';
import { appInfo } from '@/platform/device/appInfo';
import { openLinkOutside } from '@/platform/device/links';
import { sessionStorage } from '@/platform/storage';
import { createTestClient } from '@/testing/client';
import type { FacetDataFragment } from '../operations';
import { getResourceType } from './details';
import { useFilteredFacets, useStickyFacets } from './facets';
import { useBffFeatureToggles } from './featureToggles';
import { addNextVisible, markAsShown, newFeatureQueueVar } from './newFeatures';
import { getUserRank } from './ranks';
import { useRecentlySearched } from './recentlySearched';
import { useSupportLinks } from './supportLinks';
import { useOptionsReducer } from './useOptionsReducer';
import { loadAllCities, loadAllCountries } from './workplaceOptions';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/links', () => ({ canOpenLink: async () => true, openLinkOutside: jest.fn() }));

beforeEach(() => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('the last three searches are kept, newest first', async () => {
  const { wrapper } = await createTestClient({});
  const { result } = renderHook(() => useRecentlySearched(), { wrapper });
  for (const term of ['rose', 'oil', 'balm', 'soap', 'oil']) act(() => result.current.update(term));
  expect(result.current.recentlySearched).toEqual(['oil', 'soap', 'balm']);
  expect(renderHook(() => useRecentlySearched(), { wrapper }).result.current.recentlySearched).toEqual(['oil', 'soap', 'balm']);
  act(() => result.current.clear());
  expect(result.current.recentlySearched).toEqual([]);
});

test('the tabs of a landing stay while new ones load', () => {
  const toFacets = (...counts: number[]) =>
    [{ field: 'topics', label: null, items: counts.map((count, index) => ({ id: String(index), count })) }] as FacetDataFragment[];
  const { result, rerender } = renderHook(
    ({ facets, isSticky }: { facets?: FacetDataFragment[]; isSticky: boolean }) => {
      const store = useStickyFacets();
      return useFilteredFacets(facets, 'topics', isSticky ? store : undefined)?.map(({ id }) => id);
    },
    { initialProps: { facets: toFacets(3, 0, 1), isSticky: true } as { facets?: FacetDataFragment[]; isSticky: boolean } },
  );
  expect(result.current).toEqual(['0', '2']);
  rerender({ isSticky: true });
  expect(result.current).toEqual(['0', '2']);
  rerender({ isSticky: false });
  expect(result.current).toBeUndefined();
  rerender({ facets: toFacets(0), isSticky: true });
  expect(result.current).toEqual([]);
});

test.each([
  ['image', { image: {}, video: {} }],
  ['video', { video: {} }],
  ['document', { document: { type: 'File' } }],
  ['default', { document: { type: 'Image' } }],
  ['default', undefined],
] as const)('a resource is shown as %s', (type, first) => {
  expect(getResourceType({ resource: first && [first] })).toBe(type);
});

test('whoever has no rank is on the way to the first', () => {
  const ranks = {
    items: [
      { id: '1', name: 'Bud' },
      { id: '2', name: 'Rose' },
    ],
  };
  const rankOf = (id?: string) => getUserRank({ ranks, userRankInfo: { currentRank: id && { id } } } as never);
  expect([rankOf('1'), rankOf('2'), rankOf()]).toEqual([
    { currentRankData: ranks.items[0], nextRankName: 'Rose' },
    { currentRankData: ranks.items[1], nextRankName: '' },
    { currentRankData: undefined, nextRankName: 'Bud' },
  ]);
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
    ['Cities', 40, { country: ['4'] }],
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

test('settings are fetched once a session', async () => {
  global.fetch = jest.fn(async () => new Response('{"newSearch":true}'));
  sessionStorage.setItem('bffFeatureToggles', {});
  const { wrapper } = await createTestClient({});
  const { result } = renderHook(() => [useBffFeatureToggles(), useBffFeatureToggles()], { wrapper });
  await waitFor(() => expect(result.current).toEqual([{ newSearch: true }, { newSearch: true }]));
  renderHook(() => useBffFeatureToggles(), { wrapper });
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(fetch).toHaveBeenCalledWith(
    expect.stringMatching(/\/feature-toggles\?platform=Mono&brandId=ZAQ&piiSafeStatus=false$/),
    expect.anything(),
  );
});

test('one support address opens a letter, several open the dialog', async () => {
  const { wrapper } = await createTestClient({});
  const press = async (...links: string[]) => {
    const supportEmails = links.map((link) => ({ title: 'Help', link }));
    act(() => sessionStorage.setItem('brandSettings', { supportEmails, registrationForbidden: [], requireRegistrationCode: false }));
    const { result } = renderHook(() => useSupportLinks(), { wrapper });
    await act(async () => result.current.onPressHelp());
    return result.current.isHelpDialogVisible;
  };
  expect([await press('a@example.com'), await press('mailto:b@example.com')]).toEqual([false, false]);
  expect(jest.mocked(openLinkOutside).mock.calls).toEqual([['mailto:a@example.com'], ['mailto:b@example.com']]);
  expect(await press('a@example.com', 'b@example.com')).toBe(true);
});

test('each user sees the hints of this version once', async () => {
  const version = appInfo.version.split('.').slice(0, 2).join('.');
  setPlatformConstants({ 'new-features': { [version]: ['bell', 'search'] } } as never);
  await addNextVisible('mia', ['search', 'old', 'bell']);
  await addNextVisible('mia', ['bell']);
  expect(newFeatureQueueVar()).toEqual(['search', 'bell']);
  await markAsShown('mia', ['search']);
  await addNextVisible('mia', ['search']);
  expect(newFeatureQueueVar()).toEqual(['bell']);
  await addNextVisible('ana', ['search']);
  expect(newFeatureQueueVar()).toEqual(['bell', 'search']);
});
