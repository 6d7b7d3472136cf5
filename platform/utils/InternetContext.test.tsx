/*
 * Checks how the app learns that it has internet, loses it and finds it again, and when unanswered
 * requests are tried again. One fake fetch stands for the whole network: it answers or fails by
 * address, and timers are moved by hand. The first three tests look through the provider's hooks,
 * the last one listens to the connectivity module directly. The pattern of reachable addresses
 * keeps its value from one test to the next.
 */
import { act, renderHook } from '@testing-library/react';
import { addReadyListener } from '@/platform/device/connectivity';
import { fetchWhileConnected } from './fetchWhileConnected';
import { InternetContextProvider, useInternetContext, useInternetReachable } from './InternetContext';

// Each setting has its own name as its value, so the patterns below can match addresses by the
// name of the setting.
jest.mock('@/platform/device/settings', () => ({ getSetting: (name: string) => name }));

let reached = /REACHABILITY_URL/;
const probe = jest.fn(async (address: RequestInfo | URL) => {
  // A real fetch rejects with a TypeError when no answer comes, while an HTTP error status still
  // resolves.
  if (!reached.test(String(address))) throw new TypeError('Failed to fetch');
  return {} as Response;
});

beforeEach(() => {
  jest.useFakeTimers();
  global.fetch = probe;
});

/**
 * The async variant lets promises settle between timers, and act applies the state changes they
 * cause. Even 0 ms is therefore enough for an answer to arrive.
 */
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
  // Finding the internet for the first time is no return, so the callback stays silent.
  expect(onReturn).not.toHaveBeenCalled();

  reached = /nothing/;
  await pass(60_000);
  expect(result.current).toBe(false);

  // Shops and countries block the host that is asked first. What the backend answers is internet too.
  reached = /API_BFF_URL/;
  await pass(5_000);
  expect(result.current).toBe(true);
  expect(onReturn.mock.calls).toEqual([[true]]);
});

test('who comes back is told once the internet is there, and what was asked while the app was away says nothing of it', async () => {
  reached = /REACHABILITY_URL/;
  const onReturn = jest.fn();
  const { result } = renderHook(
    () => {
      useInternetReachable(onReturn);
      return useInternetContext().isInternetReachable;
    },
    { wrapper: InternetContextProvider },
  );
  await pass(0);

  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  const show = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    return act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  };
  await show('hidden');
  reached = /nothing/;
  await pass(600_000);
  // Ten minutes without any reachable host leave the state as it was, because the app was hidden
  // all the while.
  expect(result.current).toBe(true);

  let answer = (_: Response) => {};
  // This answer is held back to show that coming to the front is not enough: the callback waits
  // for the probe.
  probe.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await show('visible');
  expect(onReturn).not.toHaveBeenCalled();
  await act(async () => answer({} as Response));
  // The argument is false because no outage was ever noted.
  expect(onReturn.mock.calls).toEqual([[false]]);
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
  // This probe began before the network was lost, so its late success must not bring the state
  // back to true.
  await act(async () => answer({} as Response));
  expect(result.current).toBe(false);
});

test('what got no answer is tried again after 5 s, ever more rarely while that is in vain, and soon again after a good minute', async () => {
  let answer = () => ({ status: 503, text: async () => '' }) as Response | Promise<Response>;
  // Probes of the connection keep succeeding and only the page and store requests fail, which is
  // why the listener hears of no outage.
  probe.mockImplementation(async (address) => (/page|store/.test(String(address)) ? answer() : ({} as Response)));
  window.dispatchEvent(new Event('online'));
  await pass(0);
  const tries: number[] = [];
  const ask = () => fetchWhileConnected('API_BFF_URL/page').catch(() => undefined);
  const stopListening = addReadyListener((wasOffline) => {
    expect(wasOffline).toBe(false);
    tries.push(Math.round((Date.now() - start) / 1000));
    void ask();
  });
  const start = Date.now();
  await ask();
  await pass(3_600_000);
  // The waits double from 5 s and stop growing at 300 s: 5, 10, 20, 40, 80, 160, 300, 300. Added
  // up they give these moments, as in 155 + 160 = 315 and 315 + 300 = 615.
  expect(tries.slice(0, 8)).toEqual([5, 15, 35, 75, 155, 315, 615, 915]);

  answer = () => ({ status: 200, text: async () => '' }) as Response;
  await pass(600_000);
  tries.length = 0;
  answer = () => ({ status: 503, text: async () => '' }) as Response;
  // A request marked as resent causes no further tries, even though it gets a 503.
  await fetchWhileConnected('store', undefined, { isResent: true });
  await pass(600_000);
  expect(tries).toEqual([]);
  answer = () => Promise.reject(new TypeError('Failed to fetch'));
  tries.length = 0;
  await ask();
  // The wait is back at 5 s after the good spell, instead of going on from 300 s.
  await pass(5_000);
  expect(tries).toHaveLength(1);
  stopListening();
});
