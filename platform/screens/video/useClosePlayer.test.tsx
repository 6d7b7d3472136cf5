/*
 * Checks that closing the player twice goes back by one screen only, even when the second call
 * comes long after the first.
 */
import { act, render } from '@testing-library/react';
import { testScreen } from '@/testing/screen';
import { useClosePlayer } from './useClosePlayer';

test('a player closes once, however late the second press comes', () => {
  jest.useFakeTimers();
  const { TestScreen, navigation } = testScreen();
  const onClose = jest.fn();
  let close = () => undefined as void;
  const Player = () => {
    close = useClosePlayer({ onClose } as unknown as Parameters<typeof useClosePlayer>[0]);
    return null;
  };
  render(
    <TestScreen>
      <Player />
    </TestScreen>,
  );
  // Two screens lie beneath the player, so a second step back would show as `Below` instead of
  // `Above`.
  act(() => navigation.reset({ index: 2, routes: [{ name: 'Below' }, { name: 'Above' }, { name: 'Shown' }] }));
  act(close);
  act(() => jest.advanceTimersByTime(10_000));
  act(close);
  expect(navigation.getCurrentRoute()?.name).toBe('Above');
  jest.useRealTimers();
});
