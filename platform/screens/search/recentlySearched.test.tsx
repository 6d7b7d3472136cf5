/*
 * Checks that recent searches are ordered, limited to three, visible to a hook mounted later and
 * emptied on demand.
 */
import { act, renderHook } from '@testing-library/react';
import { setApplicationType } from '@/platform/config/store';
import { createTestClient } from '@/testing/client';
import { useRecentlySearched } from './recentlySearched';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
beforeEach(() => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('the last three searches are kept, newest first', async () => {
  const { wrapper } = await createTestClient({});
  const { result } = renderHook(() => useRecentlySearched(), { wrapper });
  // `rose` drops out when `soap` comes as the fourth term. The second `oil` moves to the front
  // instead of taking another place. Each update has its own `act`, so `result.current` is fresh
  // for the next.
  for (const term of ['rose', 'oil', 'balm', 'soap', 'oil']) act(() => result.current.update(term));
  expect(result.current.recentlySearched).toEqual(['oil', 'soap', 'balm']);
  // A second hook finds the same terms, so they don't live in the first one's own state.
  expect(renderHook(() => useRecentlySearched(), { wrapper }).result.current.recentlySearched).toEqual(['oil', 'soap', 'balm']);
  act(() => result.current.clear());
  expect(result.current.recentlySearched).toEqual([]);
});
