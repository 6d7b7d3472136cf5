/*
 * Draws a component as a screen inside a small navigator of its own, framed and captioned by
 * Example. The stack starts with two routes, an empty one below and the shown one on top, and the
 * children are rendered by the upper one. What they query goes to the given backend, or to a
 * shared client that leaves requests pending.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { NEVER } from 'rxjs';
import { Text } from '@/platform/components';
import { colors } from '@/platform/config/assets';
import { Example } from './Example';

/**
 * NEVER neither emits nor completes, so a query sent here stays in its loading state without an
 * error.
 */
const client = new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(() => NEVER) });
/**
 * Made once, outside the component: a new navigator on each render would be a new component type,
 * and React would remount the screens and lose their state.
 */
const Stack = createStackNavigator();

export const LONG_TITLE = 'How to recommend the right night cream to somebody with dry skin';

type ScreenProps = {
  name: string;
  height?: number;
  /** Parameters of the screen's route */
  params?: object;
  /** Client that answers what the screen asks; without one, its data stay on their way */
  backend?: ApolloClient;
  children: ReactNode;
};

/** A screen of its own with another one below it, so that there is a way back */
export function Screen({ name, height, params, backend = client, children }: ScreenProps) {
  // Without a height the frame follows the window up to 700: a window of 600 gives 600, one of 900
  // gives 700.
  const window = useWindowDimensions();
  // The independent tree allows a navigation container inside another one. Index 1 picks Shown as
  // the current route and leaves Below under it to go back to. The initial state counts at mount
  // alone, so params changed later do not reach the route. Document titles are off, or the inner
  // screens would rename the browser page.
  return (
    <Example name={name}>
      <View style={{ height: height ?? Math.min(window.height, 700), borderWidth: 1, borderColor: colors.borderDark }}>
        <NavigationIndependentTree>
          <ApolloProvider client={backend}>
            <NavigationContainer
              documentTitle={{ enabled: false }}
              initialState={{ index: 1, routes: [{ name: 'Below' }, { name: 'Shown', params }] }}
            >
              <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
                <Stack.Screen name="Below">{() => null}</Stack.Screen>
                <Stack.Screen name="Shown">{() => children}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </ApolloProvider>
        </NavigationIndependentTree>
      </View>
    </Example>
  );
}

/** Enough text to scroll */
export const Paragraphs = ({ count = 30 }: { count?: number }) => (
  <View style={{ padding: 24, gap: 24 }}>
    {Array.from({ length: count }, (_, index) => (
      <Text key={index} type="body">{`${index + 1}. Cleanse, tone, and leave a minute before the cream.`}</Text>
    ))}
  </View>
);
