/*
 * Drives the workplace hook through choices as a form would make them, against a backend with a
 * long, a short and a failing list of cities. The tests cover what happens between a choice and
 * its last page: overlapping choices, failed loading, and a list that is usable while it still
 * grows.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { setApplicationType } from '@/platform/config/store';
import { createTestClient } from '@/testing/client';
import { useWorkPlaceData } from './useWorkPlaceData';
import { emptyWorkPlace } from './workplaceValues';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const listOf = (name: string, length: number, { offset, limit }: { offset: number; limit: number }) => ({
  items: Array.from({ length }, (_, index) => ({ id: `${name}${index}`, name, uuid: null, retailer: null })).slice(offset, offset + limit),
  meta: { offset, limit, total: length },
});

beforeEach(() => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  for (const level of ['debug', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

/**
 * Door 150 is far beyond the first page, so its name must come from here at first.
 */
const known = { id: 'door150', name: 'door' };

async function start() {
  const country = (id: string) => ({ id, name: id, parent: '1', code: null, phoneCode: null, states: [] });
  const { wrapper } = await createTestClient({
    Countries: ({ page }) => ({ countries: { items: ['large', 'small', 'broken'].map(country), meta: { ...page, total: 3 } } }),
    // The broken country gets no data, which makes its request for cities fail.
    Cities: ({ filters, page }) =>
      filters.country[0] === 'broken' ? null : { cities: listOf(filters.country[0], filters.country[0] === 'large' ? 90 : 3, page) },
    Retailers: ({ page }) => ({ retailers: listOf('retailer', 1, page) }),
    Doors: ({ page }) => ({ doors: listOf('door', 200, page) }),
  });
  const { result } = renderHook(() => useWorkPlaceData([], undefined, { doors: known }), { wrapper });
  const choose = (values: Partial<typeof emptyWorkPlace>) => result.current.onNewInput({ ...emptyWorkPlace, ...values });
  const cities = () => result.current.data.cities.data.map(({ id }) => id);
  return { result, choose, cities };
}

test('a country shows its own cities, whatever is still on its way for the one before', async () => {
  const { result, choose, cities } = await start();
  // Loads the countries beforehand, so that both choices below go straight to their cities and
  // really overlap.
  await act(() => choose({}));
  await act(async () => void (await Promise.all([choose({ country: 'large' }), choose({ country: 'small' })])));
  await waitFor(() => expect(result.current.data.cities.isLoading).toBe(false));
  expect(cities()).toEqual(['small0', 'small1', 'small2']);

  await act(() => choose({ country: 'small', city: 'small2' }));
  // The old lists are emptied before the request leaves, so its failure can't bring back the
  // cities, retailers or doors of the small country.
  await act(async () => void (await expect(choose({ country: 'broken' })).rejects.toThrow()));
  const { retailers, doors } = result.current.data;
  expect([cities(), retailers.data, doors.data]).toEqual([[], [], []]);
});

test('a long list can be used from its first page on, and names the choice before its page arrives', async () => {
  const { result, choose } = await start();
  const doors = () => result.current.data.doors;
  await act(() => choose({ country: 'small', city: 'small2', door: 'door150' }));
  // The first 20 doors, the known one and "other" make 22.
  expect(doors()).toMatchObject({ isLoading: true, data: { length: 22 } });
  expect(doors().data).toContainEqual(known);
  // Door 150 has now arrived with its own page, so the known copy is left out: 200 doors and
  // "other" make 201.
  await waitFor(() => expect(doors()).toMatchObject({ isLoading: false, data: { length: 201 } }));
});
