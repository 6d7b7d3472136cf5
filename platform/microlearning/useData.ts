import { useApolloClient } from '@apollo/client/react';
import { MicrolearningsDocument, useMicrolearningsQuery } from '@/platform/api/operations';
import type { RouteParams } from '@/platform/constants/routeParams';

export type Microlearning = RouteParams['Microlearning'];

/** The short lessons that the backend has for the user today; none where it can't say */
export function useData() {
  const client = useApolloClient();

  async function loadAllMicrolearnings(): Promise<Microlearning[]> {
    try {
      const { data } = await client.query({ query: MicrolearningsDocument, fetchPolicy: 'no-cache' });
      return (data?.microlearnings?.items ?? []).map((item) => ({ ...item, label: item.name ?? '' }));
    } catch (error) {
      console.warn('Short lessons are not offered', error);
      return [];
    }
  }
  return { loadAllMicrolearnings };
}

/** The same lessons as options of a list that a brand composes */
export function useMicrolearningsListData() {
  const { data } = useMicrolearningsQuery();
  return { data: (data?.microlearnings?.items ?? []).map(({ id, uuid, name, points }) => ({ id, label: name ?? '', uuid, points })) };
}
