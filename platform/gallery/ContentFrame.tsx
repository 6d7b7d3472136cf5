/*
 * Lets components that query or navigate render without a server or a real navigator. Children sit
 * inside an Apollo client whose link replies at once from the query itself, then a stub navigation
 * object, a fixed route and the orientation context. The client and its cache are made once for
 * the module, so the frames share them.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { of } from 'rxjs';
import { OrientationContextProvider } from '@/platform/utils/responsive/OrientationContext';

const flagStatus = { __typename: 'FlagStatus', uuid: '1', count: 12, flagged: true };
/** Whatever is asked for is a flag, several of them under names of their own. */
const link = new ApolloLink(({ query }) => {
  // A result is read by response key, so the alias wins: `saved: flag` must come back under
  // `saved`. A selection without both keys, such as a fragment spread, adds nothing.
  const fields = getMainDefinition(query).selectionSet.selections.flatMap((field) =>
    'name' in field && 'alias' in field ? (field.alias ?? field.name).value : [],
  );
  return of({ data: Object.fromEntries(fields.map((name) => [name, flagStatus])) });
});
const client = new ApolloClient({ cache: new InMemoryCache(), link });

const navigation = {
  getState: () => ({ routeNames: [] }),
  getParent: () => undefined,
  isFocused: () => true,
  // Subscribing hands back a function, because callers run it to unsubscribe when their effects
  // clean up.
  addListener: () => () => undefined,
} as unknown as ComponentProps<typeof NavigationContext>['value'];

/** A screen that leads nowhere, around what asks the backend and opens pages */
export const ContentFrame = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={{ key: 'gallery', name: 'Gallery' }}>
        <OrientationContextProvider>{children}</OrientationContextProvider>
      </NavigationRouteContext>
    </NavigationContext>
  </ApolloProvider>
);
