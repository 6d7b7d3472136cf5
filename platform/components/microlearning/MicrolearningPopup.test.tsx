/*
 * Checks that the popup leads to the lesson only from the home page, even if the lessons arrive
 * while another page is open. Two nested tab navigators stand in for the app, and the data hook is
 * mocked with a promise that the test resolves itself, which fixes the moment of arrival.
 */
import '@/testing/brand';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { platformConfigStore } from '@/platform/config/store';
import { MicrolearningPopup } from './MicrolearningPopup';

// The tabs measure themselves with it, which the test browser can't.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

/**
 * Does nothing until the lessons are requested; then it becomes the resolver of that promise. Jest
 * lets the mock factory use an outer variable only if its name begins with "mock".
 */
let mockArrive = (_: object[]) => {};
jest.mock('@/platform/microlearning/useData', () => ({
  useData: () => ({ loadAllMicrolearnings: () => new Promise((resolve) => (mockArrive = resolve)) }),
}));
jest.mock('@/platform/profile/currentUser', () => ({ useCurrentUser: () => ({}) }));

type Pages = Record<string, object | undefined>;
const Inner = createBottomTabNavigator<Pages>();
const Root = createBottomTabNavigator<Pages>();

/**
 * The popup stands beside the inner navigator, so it stays mounted whichever inner page is shown.
 */
const Dashboard = () => (
  <>
    <Inner.Navigator tabBar={() => null}>
      <Inner.Screen name="Home screen">{() => null}</Inner.Screen>
      <Inner.Screen name="Search results">{() => null}</Inner.Screen>
    </Inner.Navigator>
    <MicrolearningPopup />
  </>
);

test('whoever has gone on to a search sees what it found, and is offered the lesson of the day back at home', async () => {
  platformConfigStore.featureToggle.showMicrolearningPopup = true;
  const navigation = createNavigationContainerRef<Pages>();
  render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator tabBar={() => null}>
        <Root.Screen name="Dashboard" component={Dashboard} />
        <Root.Screen name="Search overlay">{() => null}</Root.Screen>
        <Root.Screen name="Microlearning">{() => null}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  const goTo = (name: string, params?: object) => {
    act(() => navigation.navigate(name, params));
    return navigation.getCurrentRoute()?.name;
  };
  // The dashboard, being the first tab, is already mounted and remains so behind the overlay.
  goTo('Search overlay');
  // The asynchronous act lets the promise's callbacks and the updates they cause finish before the
  // next step.
  await act(async () => mockArrive([{ id: '1', label: 'One minute' }]));
  expect(goTo('Dashboard', { screen: 'Search results' })).toBe('Search results');
  // The lesson held back during the search opens on the way home, within the same navigation step.
  expect(goTo('Dashboard', { screen: 'Home screen' })).toBe('Microlearning');
  // The second visit stays at home, since the lesson is offered only once.
  expect(goTo('Dashboard', { screen: 'Home screen' })).toBe('Home screen');
});
