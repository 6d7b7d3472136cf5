// An app that shows one text, with the libraries that every start of the real app needs.
import 'react-native-gesture-handler';
import 'expo';
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/**
 * No screen here sends a query, so what this adds to a start is loading the library and building
 * the link and cache.
 */
const client = new ApolloClient({ link: new HttpLink({ uri: '/graphql' }), cache: new InMemoryCache() });
const Stack = createStackNavigator();

/**
 * The benchmarks wait for the test ID "text" to have a height; under another ID the empty app
 * would never count as shown.
 */
const First = () => (
  <Animated.View>
    <Text testID="text">Hello</Text>
  </Animated.View>
);

/**
 * GestureHandlerRootView needs flex: 1, as without it the root would take only the height of its
 * content and the navigator would collapse.
 */
const Application = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <ApolloProvider client={client}>
      <KeyboardProvider>
        <SafeAreaProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="First" component={First} />
            </Stack.Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
      </KeyboardProvider>
    </ApolloProvider>
  </GestureHandlerRootView>
);

AppRegistry.registerComponent('Empty', () => Application);
// On the web nothing starts a registered app by itself, so it is mounted here into the page's root
// element.
AppRegistry.runApplication('Empty', { initialProps: {}, rootTag: document.getElementById('root') as never });
