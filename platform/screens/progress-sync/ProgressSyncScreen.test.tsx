/*
 * Tests when the sync screen leaves, how it leaves and what then remains in the offline queue.
 * Each test opens the screen with one queued record and a fake tracker, and may swap the tracker
 * later to play a changing connection. Timers are fake, so the delay before leaving can be stepped
 * through exactly. Navigation is a mock that only counts, so the screen stays mounted after an
 * exit and can be pressed again.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { hasUntriedRecords, offlineProgress } from '@/platform/tracker/offlineProgress';
import { TrackerVerbIds } from '@/platform/tracker/vocabulary';
import { createTestClient } from '@/testing/client';
import { ProgressSyncScreen } from './ProgressSyncScreen';
import { enterAs } from '@/testing/session';

const mockNavigation = { isFocused: () => true, canGoBack: () => true, goBack: jest.fn(), reset: jest.fn() };
const mockRoute: { params?: { overlay?: boolean; deeplink?: string } } = {};
/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". This one is read at each call, so a test can replace the tracker
 * between renders.
 */
let mockTracker: object;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => mockRoute,
}));
jest.mock('@/platform/tracker/TrackerContext', () => ({ useTracker: () => mockTracker }));
// Only the children are kept, so the tests need nothing that the real login form depends on.
jest.mock('@/platform/screens/auth/card/LoginForm', () => ({ LoginForm: ({ children }: { children: ReactNode }) => children }));
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const email = 'mia@example.com';
const record = {
  id: '1',
  verbId: TrackerVerbIds.ViewedId,
  bundle: 'article',
  uuid: 'a',
  progress: null,
  brands: null,
  platform: null,
} as const;
const offline = { isInitialized: true, isOnlineTracker: false };
const online = (trackView: () => Promise<unknown>) => ({ ...offline, isOnlineTracker: true, lrsTracker: { trackView } });
const press = (testID: string) => fireEvent.click(screen.getByTestId(testID));
/**
 * Exits as a pair, goBack first and reset second: [1, 0] is one step back, [0, 1] one reset to the
 * dashboard.
 */
const exits = () => [mockNavigation.goBack.mock.calls.length, mockNavigation.reset.mock.calls.length];
/**
 * The async variant also lets promises settle between timers, so even pass(0) moves pending work
 * forward.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/**
 * The record goes into the queue before the render, so the screen finds it on its first look.
 */
async function open(tracker: object, params?: typeof mockRoute.params) {
  mockTracker = tracker;
  mockRoute.params = params;
  const { wrapper } = await createTestClient({});
  await offlineProgress.put(email, record);
  const { rerender } = render(<ProgressSyncScreen />, { wrapper });
  await pass(0);
  return {
    queue: async () => (await offlineProgress.read(email)).length,
    change: async (next: object) => {
      mockTracker = next;
      rerender(<ProgressSyncScreen />);
      await pass(0);
    },
  };
}

beforeEach(() => {
  // Clears the counted calls, which exits() relies on, but keeps the implementations of the mocks.
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  enterAs(email);
});
afterEach(() => jest.useRealTimers());

test.each([
  [{ overlay: true }, [1, 0]],
  [undefined, [0, 1]],
])('opened with %p, it leaves once everything is sent, and once only', async (params, expected) => {
  await open(
    online(async () => undefined),
    params,
  );
  // Everything is sent, and 1900 is still short of the 2000 that the screen waits before it
  // leaves.
  await pass(1900);
  expect(exits()).toEqual([0, 0]);
  press('progress-sync-skip');
  press('progress-sync-dialog-leave-button');
  await pass(0);
  expect(exits()).toEqual(expected);
  // Runs well past the moment when the first timer was due; a second exit would show here if
  // leaving early hadn't cancelled it.
  await pass(5000);
  expect(exits()).toEqual(expected);
});

test('nobody waits for a silent store, is asked to wait again, or loses the link that opened the app', async () => {
  // Stays unresolved until the test says so, like a store that accepts a request and doesn't
  // answer.
  const answer = Promise.withResolvers<void>();
  const { queue } = await open(
    online(() => answer.promise),
    { deeplink: '/products/5' },
  );
  press('progress-sync-continue');
  expect(mockNavigation.reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'Dashboard', params: { deeplink: '/products/5' } }] });
  // The record is still queued, as no answer has come, but it no longer counts as untried.
  expect([await queue(), await hasUntriedRecords(email)]).toEqual([1, false]);
  answer.resolve();
  await pass(0);
  expect(await queue()).toBe(0);
});

test('what is refused stays until it is sent or the user gives it up', async () => {
  const trackView = jest.fn().mockRejectedValue(new Error('Busy'));
  const { queue, change } = await open(offline, { overlay: true });
  screen.getByTestId('progress-sync-error');
  screen.getByText('Syncing your progress…');
  press('progress-sync-try-again');
  // The internet is back, and the store not known yet.
  await change({ ...offline });
  expect(screen.queryByTestId('progress-sync-error')).toBeNull();

  await change(online(trackView));
  screen.getByText(/couldn’t be synced/);
  press('progress-sync-try-again');
  await pass(5000);
  // One attempt when the tracker came online and one for the button. The 5000 that passed brought
  // neither a third attempt nor an exit.
  expect(trackView).toHaveBeenCalledTimes(2);
  expect(exits()).toEqual([0, 0]);

  press('progress-sync-continue');
  press('progress-sync-skip');
  press('progress-sync-dialog-return-button');
  // Continue left once and kept the record; opening the dialog and returning from it changed
  // neither number.
  expect([await queue(), exits()]).toEqual([1, [1, 0]]);
  press('progress-sync-skip');
  press('progress-sync-dialog-leave-button');
  await pass(0);
  // Confirming the skip empties the queue and leaves a second time.
  expect([await queue(), exits()]).toEqual([0, [2, 0]]);
});
