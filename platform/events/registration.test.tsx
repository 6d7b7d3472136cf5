import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { notificationEvents } from '@/platform/notifications/events';
import { createTestClient } from '@/testing/client';
import { noteClosedDialog } from './doubleTap';
import { clearSubscribedEvents, hearRegistrations, subscribedEventsVar, withRegistration } from './eventsSubscribed';
import { useToggleRegister } from './useToggleRegister';

beforeEach(clearSubscribedEvents);

test.each([
  [true, { 7: true }, ['You’re registered']],
  [false, {}, []],
])('a registration that the backend answers with %s', async (success, known, toasts) => {
  const { sent, wrapper } = await createTestClient({ subscribeEvent: () => ({ subscribeEvent: { __typename: 'Result', success } }) });
  const shown: unknown[] = [];
  const stop = notificationEvents.addListener('show', ({ header }) => shown.push(header));
  const refetch = jest.fn();
  const { result } = renderHook(() => useToggleRegister({ id: '7', subscribed: false }, refetch, false), { wrapper });
  await act(async () => expect(await result.current.toggleRegister()).toBe(success));
  await waitFor(() => expect(refetch).toHaveBeenCalledTimes(1));
  expect([subscribedEventsVar(), shown]).toEqual([known, toasts]);
  stop();
  // The second half of a double tap
  await act(async () => void (await result.current.toggleRegister()));
  expect(sent).toHaveLength(success ? 1 : 2);
});

test('a double tap that closes a dialog changes no registration below it', async () => {
  const { sent, wrapper } = await createTestClient({ subscribeEvent: () => null });
  const { result } = renderHook(() => useToggleRegister({ id: '7', subscribed: true }, jest.fn(), false), { wrapper });
  const now = jest.spyOn(performance, 'now').mockReturnValue(0);
  noteClosedDialog();
  await act(async () => expect(await result.current.toggleRegister()).toBe(false));
  expect(sent).toEqual([]);
  now.mockRestore();
});

test.each([true, false])('a registration whose answer was lost is told as what the event says: %s', async (subscribed) => {
  const alert = jest.spyOn(window, 'alert').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const { wrapper } = await createTestClient({
    subscribeEvent: () => null,
    Event: () => ({ event: { __typename: 'EventDetailsDTO', id: '7', subscribed } }),
  });
  const { result } = renderHook(() => useToggleRegister({ id: '7', subscribed: false }, jest.fn(), false), { wrapper });
  await act(async () => expect(await result.current.toggleRegister()).toBe(subscribed));
  await act(() => new Promise((done) => setTimeout(done)));
  expect(alert).toHaveBeenCalledTimes(subscribed ? 0 : 1);
});

test('a registration that can’t be looked up is not taken back, whatever was known of it before', async () => {
  jest.spyOn(window, 'alert').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  let isDown = false;
  const { wrapper } = await createTestClient({
    subscribeEvent: () => null,
    Event: () => (isDown ? null : { event: { __typename: 'EventDetailsDTO', id: '7', subscribed: false } }),
  });
  const { result, rerender } = renderHook(({ subscribed }) => useToggleRegister({ id: '7', subscribed }, jest.fn(), false), {
    wrapper,
    initialProps: { subscribed: false },
  });
  await act(async () => expect(await result.current.toggleRegister()).toBe(false));
  isDown = true;
  rerender({ subscribed: true });
  await act(async () => expect(await result.current.toggleRegister()).toBe(false));
});

test('a change shows in lists from before it, until the backend says otherwise', () => {
  const before = { id: '7', subscribed: false };
  const isShownRegistered = () => withRegistration(before, subscribedEventsVar()).subscribed;
  hearRegistrations([before]);
  subscribedEventsVar({ 7: true });
  hearRegistrations([before, { id: '8', subscribed: true }]);
  expect([isShownRegistered(), subscribedEventsVar()]).toEqual([true, { 7: true }]);
  // What failed to load says nothing.
  hearRegistrations([{ id: '7' }]);
  expect(isShownRegistered()).toBe(true);
  hearRegistrations([{ id: '7', subscribed: false }]);
  expect(isShownRegistered()).toBe(false);
});
