/*
 * Tests the guard against double taps and the event bus, the former on fake timers so that its
 * wait passes at once.
 */
import { act, renderHook } from '@testing-library/react';
import { createEventBus } from './eventBus';
import { useThrottledCall } from './useThrottledCall';

test('a second tap is dropped, and a later one does what the last render says', () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const { result, rerender } = renderHook(({ name }) => useThrottledCall((tap: number) => calls.push(name + tap)), {
    initialProps: { name: 'old' },
  });
  act(() => result.current(1));
  rerender({ name: 'new' });
  jest.advanceTimersByTime(500);
  act(() => result.current(2));
  // This brings the clock to 2100 ms, past the default wait of 2000 that began with the first tap.
  // With `untilQuiet`, the dropped tap at 500 would have extended it to 2500.
  jest.advanceTimersByTime(1600);
  act(() => result.current(3));
  expect(calls).toEqual(['old1', 'new3']);
  jest.useRealTimers();
});

test('a listener hears its own events until it is removed', () => {
  const bus = createEventBus<{ show: number; clear: undefined }>();
  const heard: number[] = [];
  const remove = bus.addListener('show', (data) => heard.push(data));
  bus.emit('show', 1);
  bus.emit('clear');
  remove();
  bus.emit('show', 2);
  expect(heard).toEqual([1]);
});
