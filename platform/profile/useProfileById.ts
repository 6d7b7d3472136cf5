import { useUserByIdQuery } from '@/platform/api/operations';

/** Somebody else's record */
export function useProfileById(id: string) {
  const { data, loading, error, refetch } = useUserByIdQuery({
    variables: { id },
    onError: (failure) => console.warn('Error while finding profile by id', failure),
  });
  return { user: data?.userById, loading, error, refetch };
}
