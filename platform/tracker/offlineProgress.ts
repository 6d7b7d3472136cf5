import type { ApolloClient } from '@apollo/client';
import { PROGRESS_OFFLINE } from '@/platform/api/clientOnly';

/** A step in a lesson that the record store has not heard of yet */
export type OfflineRecord = {
  verbId: string;
  bundle: string;
  uuid: string;
  progress: number | null;
  brands?: string | null;
  platform?: string | null;
};

type OfflineProgress = { progress: { email: string; items: OfflineRecord[] } };

/** What the person learned offline, as far as it still waits to be sent */
export const readOfflineProgress = (client: ApolloClient, email: string): OfflineProgress | null =>
  client.readQuery<OfflineProgress>({ query: PROGRESS_OFFLINE, variables: { email } });
