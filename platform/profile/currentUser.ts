import { useEffect } from 'react';
import { useCurrentUserQuery } from '@/platform/api/operations';
import { storeUserSession } from './userSession';

/** The signed-in user: one record for the whole app. Each login and renewal brings it up to date, `refetch` does at any time. */
export function useCurrentUser() {
  const { data, loading, error, refetch } = useCurrentUserQuery({
    fetchPolicy: 'cache-first',
    nextFetchPolicy: 'cache-first',
    errorPolicy: 'all',
    // Several parts of a screen may miss it at the same time.
    context: { queryDeduplication: true },
    onError: (failure) => console.warn(JSON.stringify(failure)),
  });
  return { currentUser: data?.currentUser, loading, error, refetch };
}

/** Whatever changes the record, the session follows. */
export function useUserSession(): void {
  const { currentUser } = useCurrentUser();
  useEffect(() => {
    if (currentUser) storeUserSession(currentUser);
  }, [currentUser]);
}
