import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { CurrentUserDocument, useCurrentUserQuery } from '@/platform/api/operations';
import { storeUserSession } from './userSession';

// Several parts of the app may miss the user at the same time.
const context = { queryDeduplication: true };

/** The signed-in user: one record for the whole app. Each login and renewal brings it up to date, `refetch` does at any time. */
export function useCurrentUser() {
  const { data, loading, error, refetch } = useCurrentUserQuery({
    fetchPolicy: 'cache-first',
    nextFetchPolicy: 'cache-first',
    context,
    onError: (failure) => console.warn(JSON.stringify(failure)),
  });
  return { currentUser: data?.currentUser, loading, error, refetch };
}

/** The same record for what runs outside of a screen. Only where it is missing, the backend is asked. */
export const readCurrentUser = (client: ApolloClient) => client.query({ query: CurrentUserDocument, fetchPolicy: 'cache-first', context });

/** Whatever changes the record, the session follows. */
export function useUserSession(): void {
  const { currentUser } = useCurrentUser();
  useEffect(() => {
    if (currentUser) storeUserSession(currentUser);
  }, [currentUser]);
}
