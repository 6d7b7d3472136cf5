/*
 * Checks the scroll hooks and the containers built around them. The hooks run on their own and are
 * fed made-up scroll events, the refresh is called on a bare `ScrollViewForm` instance, and the
 * list and the floating header are rendered inside a test screen. Each test reads its outcome only
 * after the state changes have been applied, so the order of events, rerenders and timer steps
 * matters.
 */
import '@/testing/brand';
import { act, render, renderHook, screen } from '@testing-library/react';
import { testScreen } from '@/testing/screen';
import { Form } from './containers';
import { ScrollViewForm } from './ScrollViewForm';
import { type ScrollEvent, useScrollDirection, useScrollDirectionChange } from './useScrollDirection';

const at = (y: number, height = 1000) =>
  ({ nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: 500 } } }) as ScrollEvent;

test('the end is reported once, and not before anybody listens', () => {
  const onEndReached = jest.fn();
  const { result, rerender } = renderHook((listener: { onEndReached?: () => void }) => useScrollDirection(listener), { initialProps: {} });
  // This arrival has no listener, so it must not use up the single report that the listener of the
  // next render is due.
  result.current(at(500));
  rerender({ onEndReached });
  // With 500 in view, 479 leaves 21 of 1000 below and 480 leaves 20, which counts as the end. The
  // last event reaches the end of content that has grown to 1500, and still adds no call.
  const calls = [at(479), at(480), at(0), at(500), at(1000, 1500)].map((event) => {
    result.current(event);
    return onEndReached.mock.calls.length;
  });
  expect(calls).toEqual([0, 1, 1, 1, 1]);
});

test('lists take up a new threshold for their floating header', () => {
  const { result, rerender } = renderHook(({ threshold }) => useScrollDirectionChange(true, threshold), {
    initialProps: { threshold: 300 },
  });
  const isShownAt = (offset: number) => {
    act(() => result.current.onScroll(at(offset)));
    return result.current.active;
  };
  expect([isShownAt(300), isShownAt(301)]).toEqual([false, true]);
  rerender({ threshold: 400 });
  expect([isShownAt(301), isShownAt(401)]).toEqual([false, true]);
});

test('a refresh that fails ends quietly and hands nothing on', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const refreshScreenData = jest.fn();
  const form = new ScrollViewForm({ refetchData: () => Promise.reject(new Error('No answer')), refreshScreenData });
  // The wait itself is part of the check: a rejection passed on by `onRefreshData` would fail the
  // test here.
  await form.onRefreshData();
  expect(refreshScreenData).not.toHaveBeenCalled();
  expect(warn).toHaveBeenCalled();
});

test('a list container draws its children beside the list', () => {
  const { TestScreen } = testScreen();
  render(
    <TestScreen>
      <Form.FlatList items={['Lesson']} renderItem={({ item }) => <p>{item}</p>} noContentComponent={<p>Nothing</p>}>
        <p>Help</p>
      </Form.FlatList>
    </TestScreen>,
  );
  expect(['Lesson', 'Help', 'Nothing'].map((text) => Boolean(screen.queryByText(text)))).toEqual([true, true, false]);
});

test('a floating header that returns while it fades out keeps its content', () => {
  jest.useFakeTimers();
  const { TestScreen } = testScreen();
  const form = (isShown: boolean) => (
    <TestScreen>
      <Form.ScrollView showFloatingHeader={isShown} renderFloatingHeader={() => <button>Filter</button>} />
    </TestScreen>
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const isInReach = () => Boolean(screen.queryByRole('button', { name: 'Filter' }));

  const { rerender } = render(form(true));
  rerender(form(false));
  pass(100);
  rerender(form(true));
  // Long enough for whatever the interrupted fade had scheduled to run, which must not take the
  // returned content away.
  pass(1000);
  expect(isInReach()).toBe(true);
  rerender(form(false));
  pass(1000);
  expect(isInReach()).toBe(false);
});
