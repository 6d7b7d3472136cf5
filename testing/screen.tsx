import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { sessionStorage } from '@/platform/storage/sessionStorage';

// The stack measures itself with it, which the test browser can't.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

type Routes = { Below: undefined; Shown: object | undefined; Above: undefined };

const Stack = createStackNavigator<Routes>();
const frame = { x: 0, y: 0, width: 390, height: 844 };
const noInsets = { top: 0, left: 0, right: 0, bottom: 0 };

/** For tests: puts content on a screen between two others, and somebody before it. */
export function testScreen(link = ApolloLink.empty()) {
  sessionStorage.setItem('login', 'first');
  const navigation = createNavigationContainerRef<Routes>();
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const TestScreen = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>
      <SafeAreaProvider initialMetrics={{ frame, insets: noInsets }}>
        <NavigationContainer ref={navigation} initialState={{ index: 1, routes: [{ name: 'Below' }, { name: 'Shown' }] }}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen name="Below">{() => null}</Stack.Screen>
            <Stack.Screen name="Shown">{() => children}</Stack.Screen>
            <Stack.Screen name="Above">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </ApolloProvider>
  );
  return { navigation, client, TestScreen };
}
