import type { ApolloClient } from '@apollo/client';
import { LogoutDocument } from '@/platform/api/operations';
import { within } from '@/platform/utils/within';
import { logoutInProgressVar } from './session';

/** Whoever signs out wants to walk away. */
const PATIENCE = 2_500;

/** Tells the backend that the session is over, and says whether it agrees. */
export async function logoutMutate(client: ApolloClient): Promise<boolean | null | undefined> {
  logoutInProgressVar(true);
  const { data } = await within(PATIENCE, client.mutate({ mutation: LogoutDocument }));
  if (data && !data.logout) throw new Error('No word about the logout');
  return data?.logout?.success;
}
