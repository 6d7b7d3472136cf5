import { useFetchPolicy } from '@/platform/api/fetchPolicy';
import { useCurrentUserQuery } from '@/platform/api/operations';
import { storeUserSession } from './userSession';

/** The signed-in user. Whatever arrives of the user also reaches the session. */
export function useCurrentUser() {
  const { data, loading, error, refetch } = useCurrentUserQuery({
    fetchPolicy: useFetchPolicy(),
    errorPolicy: 'all',
    // Several parts of a screen ask at the same time.
    context: { queryDeduplication: true },
    onCompleted: ({ currentUser }) => currentUser && storeUserSession(currentUser),
    onError: (failure) => console.warn(JSON.stringify(failure)),
  });
  return { currentUser: data?.currentUser, loading, error, refetch };
}
