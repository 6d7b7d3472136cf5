import '@/testing/brand';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { interruptionVar } from '@/platform/auth/interruption';
import { refusalListeners } from '@/platform/auth/renewal';
import { enterAs } from '@/testing/session';
import { useReturnToLogin } from './useReturnToLogin';

globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

const Root = createStackNavigator<ParamListBase>();
const Tabs = createBottomTabNavigator<ParamListBase>();
const Search = createStackNavigator<ParamListBase>();
const Page = () => null;

const SearchTab = () => (
  <Search.Navigator>
    <Search.Screen name="Products list" component={Page} />
    <Search.Screen name="Search results" component={Page} />
  </Search.Navigator>
);
function Dashboard() {
  useReturnToLogin();
  return (
    <Tabs.Navigator>
      <Tabs.Screen name="Home" component={Page} />
      <Tabs.Screen name="Search" component={SearchTab} />
    </Tabs.Navigator>
  );
}

test('whoever is signed out by the backend finds the page again that their tab was opened with', () => {
  enterAs('mia@example.com');
  const ref = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={ref}>
      <Root.Navigator>
        <Root.Screen name="Dashboard" component={Dashboard} />
        <Root.Screen name="Login" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const results = { name: 'Search results', params: { text: 'red' } };
  act(() => ref.navigate('Search', { screen: results.name, params: results.params }));
  expect(ref.getCurrentRoute()).toMatchObject(results);
  act(() => refusalListeners.notify());
  expect(ref.getCurrentRoute()?.name).toBe('Login');
  act(() => ref.reset(interruptionVar()?.pages as never));
  expect(ref.getCurrentRoute()).toMatchObject(results);
});
