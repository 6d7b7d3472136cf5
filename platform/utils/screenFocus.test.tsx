/*
 * Drives the screen hooks through navigation and a simulated connection, and records which
 * callbacks run. Each test mounts a small screen that calls the hooks, then switches screens, lets
 * time pass or takes the line down and up again. The steps within a test build on one another: the
 * reload hooks remember in refs what is still due, so an expected count depends on the moves
 * before it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, render } from '@testing-library/react';
import { setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { useFocusedScreen, useReloadAfterOutage, useReloadOnReturn, useTimeoutFocusedScreen } from './screenFocus';

// Puts the module that `setOnline` comes from in place of the device's. Jest lifts this call above
// the imports, so the factory needs its own `require`.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

// The tabs measure themselves with it, which the test browser can't.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

test('a screen hears each time that it comes to the front and leaves it', () => {
  jest.useFakeTimers();
  const heard: string[] = [];
  function Home() {
    useFocusedScreen(
      () => heard.push('focus'),
      () => heard.push('blur'),
    );
    useTimeoutFocusedScreen(500, () => heard.push('stayed'));
    return null;
  }
  const Tab = createBottomTabNavigator<{ Home: undefined; More: undefined }>();
  const navigation = createNavigationContainerRef<{ Home: undefined; More: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator tabBar={() => null}>
        <Tab.Screen name="Home" component={Home} />
        <Tab.Screen name="More">{() => null}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  );
  const go = (name: 'Home' | 'More') => act(() => navigation.navigate(name));
  go('More');
  // Leaving Home has cleared its timer, so this half second adds nothing; a timer left running
  // would put 'stayed' before the second 'focus'.
  act(() => jest.advanceTimersByTime(500));
  go('Home');
  act(() => jest.advanceTimersByTime(500));
  expect(heard).toEqual(['focus', 'blur', 'focus', 'stayed']);
});

test('what lies behind another screen loads anew once for all outages, when somebody returns to it', () => {
  const reload = jest.fn();
  const { navigation, TestScreen } = testScreen();
  function List() {
    useReloadAfterOutage(reload);
    return null;
  }
  render(<List />, { wrapper: TestScreen });
  const loseLine = () => [false, true].forEach((isOnline) => act(() => setOnline(isOnline)));
  loseLine();
  expect(reload).toHaveBeenCalledTimes(1);
  act(() => navigation.navigate('Above'));
  loseLine();
  loseLine();
  // Behind another screen, both outages only set the same flag. The return then loads once and
  // clears it, so the next return loads nothing.
  expect(reload).toHaveBeenCalledTimes(1);
  act(() => navigation.goBack());
  expect(reload).toHaveBeenCalledTimes(2);
  act(() => navigation.navigate('Above'));
  act(() => navigation.goBack());
  expect(reload).toHaveBeenCalledTimes(2);
});

test('whoever comes back or gets the internet back finds what is new, but looking at a badge over the page loads nothing', async () => {
  const reload = jest.fn(async () => undefined);
  let finish = () => {};
  const open = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  function Profile() {
    useReloadOnReturn(reload);
    useReloadOnReturn(open, true);
    return null;
  }
  // The page sits in a navigator of its own, so it must notice losing focus although it stays the
  // selected tab there.
  const Inner = createBottomTabNavigator();
  const Root = createBottomTabNavigator<{ Tabs: undefined; More: undefined; 'Achievement details': undefined }>();
  const navigation = createNavigationContainerRef<{ Tabs: undefined; More: undefined; 'Achievement details': undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator tabBar={() => null}>
        <Root.Screen name="Tabs">
          {() => (
            <Inner.Navigator tabBar={() => null}>
              <Inner.Screen name="Profile" component={Profile} />
            </Inner.Navigator>
          )}
        </Root.Screen>
        <Root.Screen name="More">{() => null}</Root.Screen>
        <Root.Screen name="Achievement details">{() => null}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  const counts = () => [reload, open].map(({ mock }) => mock.calls.length);
  const visit = (name: 'More' | 'Achievement details') => {
    act(() => navigation.navigate(name));
    act(() => navigation.navigate('Tabs'));
    return counts();
  };
  expect(counts()).toEqual([0, 1]);
  expect(visit('Achievement details')).toEqual([0, 1]);
  // Who leaves while it loads doesn't wait from the start, yet finds what they have done meanwhile.
  expect(visit('More')).toEqual([1, 1]);
  // The visit to More came while `open` was still running, so it was only marked as outdated.
  // Ending that call starts the second one, whose resolver is now in `finish`.
  await act(async () => finish());
  expect(counts()).toEqual([1, 2]);
  await act(async () => finish());
  expect(visit('More')).toEqual([2, 3]);
  await act(async () => finish());
  expect(visit('Achievement details')).toEqual([2, 3]);
  // An outage makes both reloads due even after a badge visit, and they run without a focus
  // change, as the page is in front.
  [false, true].forEach((isOnline) => act(() => setOnline(isOnline)));
  expect(counts()).toEqual([3, 4]);
});
