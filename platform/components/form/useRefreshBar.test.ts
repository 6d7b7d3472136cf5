/*
 * Drives `useRefreshBar` through pulls, loading changes and fake time, and counts how often a pull
 * really starts a refresh.
 */
import { act, renderHook } from '@testing-library/react';
import { REFRESH_BAR_HEIGHT } from '@/platform/utils/responsive/screenConstants';
import { useRefreshBar } from './useRefreshBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function bar() {
  const refresh = jest.fn();
  const { result, rerender } = renderHook(({ isLoading }) => useRefreshBar(isLoading, refresh), { initialProps: { isLoading: false } });
  return {
    refresh,
    isShown: () => result.current?.isRefreshing,
    load: (isLoading: boolean) => rerender({ isLoading }),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
    // The offset has to be set before the release, which compares it with the bar's height. A pull
    // of exactly that height counts, one less does not.
    pull: (distance = REFRESH_BAR_HEIGHT) =>
      act(() => {
        result.current?.setOffsetY(-distance);
        result.current?.onResponderRelease();
      }),
  };
}

test('the bar shows for a second at least, and as long as the pulled refresh loads', () => {
  const { refresh, isShown, load, wait, pull } = bar();
  load(true);
  expect(isShown()).toBe(false);
  load(false);
  pull(REFRESH_BAR_HEIGHT - 1);
  expect([refresh.mock.calls.length, isShown()]).toEqual([0, false]);
  pull();
  load(true);
  wait(3000);
  // The minimum time is long over, so only the running load keeps the bar up, and this pull is
  // ignored because the first is still pending.
  pull();
  expect([refresh.mock.calls.length, isShown()]).toEqual([1, true]);
  load(false);
  expect(isShown()).toBe(false);
  pull();
  expect([refresh.mock.calls.length, isShown()]).toEqual([2, true]);
});

test('a caller that never tells of its loading can be pulled again', () => {
  const { refresh, isShown, wait, pull } = bar();
  pull();
  // No loading change ever comes here, so the end of the minimum time has to clear the pull.
  wait(1000);
  expect(isShown()).toBe(false);
  pull();
  expect(refresh).toHaveBeenCalledTimes(2);
});
