import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, render } from '@testing-library/react';
import { useFocusedScreen, useTimeoutFocusedScreen } from './screenFocus';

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
  act(() => jest.advanceTimersByTime(500));
  go('Home');
  act(() => jest.advanceTimersByTime(500));
  expect(heard).toEqual(['focus', 'blur', 'focus', 'stayed']);
});
