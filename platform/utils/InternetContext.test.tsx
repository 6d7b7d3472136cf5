import { act, renderHook } from '@testing-library/react';
import { InternetContextProvider, useInternetContext, useInternetReachable } from './InternetContext';

jest.mock('@/platform/device/settings', () => ({ getSetting: () => 'http://localhost/generate_204' }));

let networkWorks = true;
const probe = jest.fn(async () => {
  if (!networkWorks) throw new TypeError('Failed to fetch');
  return {} as Response;
});

beforeEach(() => {
  jest.useFakeTimers();
  global.fetch = probe;
  // The test browser is older than this.
  AbortSignal.timeout ??= () => new AbortController().signal;
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('the internet is unknown, found, lost behind a network that leads nowhere, and found again', async () => {
  const onReturn = jest.fn();
  const { result } = renderHook(
    () => {
      useInternetReachable(onReturn);
      return useInternetContext().isInternetReachable;
    },
    { wrapper: InternetContextProvider },
  );
  expect(result.current).toBeNull();
  await pass(0);
  expect(result.current).toBe(true);
  expect(onReturn).not.toHaveBeenCalled();

  networkWorks = false;
  await pass(60_000);
  expect(result.current).toBe(false);

  networkWorks = true;
  await pass(5_000);
  expect(result.current).toBe(true);
  expect(onReturn).toHaveBeenCalledTimes(1);
});

test('a lost network shows at once, whatever a running probe says later', async () => {
  const { result } = renderHook(() => useInternetContext().isInternetReachable, { wrapper: InternetContextProvider });
  await pass(0);
  let answer = (_: Response) => {};
  probe.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  act(() => void window.dispatchEvent(new Event('online')));
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await act(async () => void window.dispatchEvent(new Event('offline')));
  expect(result.current).toBe(false);
  await act(async () => answer({} as Response));
  expect(result.current).toBe(false);
});
