/*
 * Checks who answers the phone's back key and how often a tap leaves the screen. A list of
 * listeners stands in for the device's back key, and a real navigator shows where the user ends
 * up.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { testScreen } from '@/testing/screen';
import { BackButton } from './BackButton';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockListeners: (() => boolean)[] = [];
jest.mock('@/platform/device/backKey', () => ({
  addBackKeyListener: (listener: () => boolean) => {
    mockListeners.push(listener);
    return () => mockListeners.splice(mockListeners.indexOf(listener), 1);
  },
}));

/** The latest listener is asked first, and the first that deals with the press ends it. */
const pressBackKey = () => [...mockListeners].reverse().some((listener) => listener());

test('two headers and a covered screen answer the back key once, or not at all', () => {
  const { TestScreen, navigation } = testScreen();
  const onPress = jest.fn();
  render(
    <TestScreen>
      <BackButton onPress={onPress} />
      <BackButton onPress={onPress} />
      <BackButton hide onPress={onPress} />
    </TestScreen>,
  );
  expect(pressBackKey()).toBe(true);
  expect(onPress).toHaveBeenCalledTimes(1);

  // The buttons stay mounted beneath the new screen, yet must leave the key to others.
  act(() => navigation.navigate('Above'));
  expect(pressBackKey()).toBe(false);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a double tap goes back one screen', () => {
  const { TestScreen, navigation } = testScreen();
  render(
    <TestScreen>
      <BackButton testID="back" />
    </TestScreen>,
  );
  const goBack = jest.fn();
  // The navigator emits this event for every action, so a second step back would be counted too.
  navigation.addListener('__unsafe_action__' as never, goBack as never);
  const button = screen.getByTestId('back');
  fireEvent.click(button);
  fireEvent.click(button);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()?.name).toBe('Below');
});
